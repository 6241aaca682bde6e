/*
 * Tests both screens against a faked back office: which payments are asked for and shown, and
 * which addresses the web screen lets in.
 */
import { screen } from '@testing-library/react-native';
import { fakeBackOffice } from '../../../test/fakeBackOffice';
import { bidder, renderInAuctions } from '../../../test/renderInAuctions';
import { ConfigManager } from '../../Config/ConfigManager';
import type { WEBVIEW } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { InvoiceScreen } from './InvoiceScreen';
import { WebViewScreen } from './WebViewScreen';

jest.mock('../../Client/networkState', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
jest.mock('../../Navigation/params');

// The addresses in the table below are judged against this one.
beforeEach(() => {
  ConfigManager.GEARLOFT_API_URL = 'https://office.example/';
});

test('a phone number with "+" finds its receipts, however little they hold', async () => {
  fakeBackOffice({
    'api/crm/': ({ path }) => {
      // URLSearchParams reads a bare "+" as a space. A number sent unencoded would arrive as "
      // 971501234567", match nothing and leave the list empty.
      const phone = new URLSearchParams(path.split('?')[1]).get('f[crm_lead.client.phone]');
      return {
        body: { payments: phone === '+971501234567' ? [{ id: 8, uuid: null, inventory: null }] : [] },
      };
    },
  });
  renderInAuctions(<InvoiceScreen />, { user: { ...bidder, phone: '+971501234567' } });
  // The payment has no amount, hence the zero, and no uuid, hence the disabled button.
  await screen.findByText('AED 0');
  expect(screen.getByRole('button', { name: 'View Receipt' })).toBeDisabled();
});

test('without a phone number nobody’s receipts are asked for', async () => {
  const { requests } = fakeBackOffice({});
  renderInAuctions(<InvoiceScreen />);
  await screen.findByText(/no payment receipts/);
  expect(requests).toEqual([]);
});

// The second address only begins with the office's name, and in the third that name stands before
// the "@", where it is no host.
test.each([
  ['https://office.example/invoices/5b0e', true],
  ['https://office.example.evil.example/invoices/5b0e', false],
  ['https://office.example@evil.example/', false],
  ['http://office.example/invoices/5b0e', false],
  ['javascript:alert(1)//https://office.example/', false],
])('the web screen loads %s, at once or by a link: %s', (url, isLoaded) => {
  // Finds the web view by a prop it is given; undefined means that none was drawn.
  const frameOf = (address: string) => {
    jest.mocked(useParams<typeof WEBVIEW>).mockReturnValue({ url: address });
    return renderInAuctions(<WebViewScreen />).UNSAFE_queryAllByProps({ startInLoadingState: true })[0];
  };
  expect(frameOf(url) !== undefined).toBe(isLoaded);
  expect(frameOf('https://office.example/')!.props.onShouldStartLoadWithRequest({ url })).toBe(isLoaded);
});
