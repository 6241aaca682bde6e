import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderWithProviders } from '#test/renderWithProviders';
import { TermsOfUseScreen } from '.';

jest.mock('#/core/settings', () => ({
  ...jest.requireActual('#/core/settings'),
  MARKETPLACE_HOST: 'dubai.sellvane.com',
}));

test.each([
  ['https://dubai.sellvane.com/en/terms?isWebview=true', 'stays'],
  ['https://regulator.example/rules', 'leaves'],
  ['https://dubai.sellvane.com.example/', 'leaves'],
  ['https://dubai.sellvane.com@evil.example/', 'leaves'],
  ['intent://scan/#Intent;end', 'is refused'],
  ['javascript:alert(1)', 'is refused'],
])('%s %s', async (url, fate) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  renderWithProviders(<TermsOfUseScreen />);
  const { onShouldStartLoadWithRequest } = screen.UNSAFE_getByProps({ overScrollMode: 'never' }).props;
  expect(onShouldStartLoadWithRequest({ url, isTopFrame: true })).toBe(fate === 'stays');
  expect(openURL.mock.calls).toEqual(fate === 'leaves' ? [[url]] : []);
});
