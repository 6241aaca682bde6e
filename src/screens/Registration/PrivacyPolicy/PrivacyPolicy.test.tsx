import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { PRIVACY_POLICY_URL } from '#/core/addresses';
import { renderWithProviders } from '#test/renderWithProviders';
import { PrivacyPolicy } from '.';

jest.mock('#/core/settings', () => ({
  ...jest.requireActual('#/core/settings'),
  MARKETPLACE_HOST: 'dubai.sellvane.com',
}));

test.each([
  [PRIVACY_POLICY_URL, 'inside'],
  ['https://dubai.sellvane.com/en/about/', 'outside'],
  ['https://elsewhere.example/?app=sellvane_cars', 'outside'],
  ['mailto:privacy@example.com', 'outside'],
  ['intent://pay#sellvane_cars', 'nowhere'],
])('%s opens %s', (url, where) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  renderWithProviders(<PrivacyPolicy />);
  const { onShouldStartLoadWithRequest } = screen.UNSAFE_getByProps({ overScrollMode: 'never' }).props;
  expect(onShouldStartLoadWithRequest({ url })).toBe(where === 'inside');
  expect(openURL.mock.calls).toEqual(where === 'outside' ? [[url]] : []);
});
