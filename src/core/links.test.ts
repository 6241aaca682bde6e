import { Linking } from 'react-native';
import { ExceptionContexts } from '#/core/reporting';
import { contactSellvane, openOutside } from './links';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
beforeEach(() => open.mockClear());

test.each([
  ['https://sellvane.com/terms', true],
  ['HTTP://sellvane.com', true],
  ['mailto:help@sellvane.com', true],
  ['tel:+97140000000', true],
  ['javascript:alert(1)', false],
  ['file:///data/user/0/files', false],
  ['intent://scan/#Intent;end', false],
  [' javascript:alert(1)//https:', false],
  ['', false],
])('%s opens: %s', async (address, opens) => {
  await openOutside(address, ExceptionContexts.AUCTION_AGREEMENT_LINK);
  expect(open.mock.calls).toEqual(opens ? [[address]] : []);
});

test('the support number is dialled without its spaces, and a phone that cannot dial does nothing', async () => {
  open.mockRejectedValueOnce(new Error('no dialer'));
  await contactSellvane();
  expect(open.mock.calls[0]![0]).toMatch(/^tel:\/\/\+?\d+$/);
});
