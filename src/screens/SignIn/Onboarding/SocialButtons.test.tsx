/*
 * Checks that the sign-in buttons and the line above them follow what the provider services say is
 * available.
 */
import { screen } from '@testing-library/react-native';
import * as facebook from '#/core/services/facebookSignIn';
import * as google from '#/core/services/googleSignIn';
import { renderWithProviders } from '#test/renderWithProviders';
import { SocialButtons } from './SocialButtons';

test.each([
  ['none', [], []],
  ['those of its providers', [facebook, google], ['facebook', 'google']],
])('a build offers %s', (_, available, expected) => {
  // Apple is never switched on here, so the second case also shows that a provider that is not
  // available gets no button.
  available.forEach(service => jest.spyOn(service, 'isAvailable').mockReturnValue(true));
  const nothing = () => {};
  renderWithProviders(
    <SocialButtons onFacebookLogin={nothing} onGoogleLogin={nothing} onAppleLogin={nothing} />,
  );
  expect(screen.queryAllByRole('button').map(button => button.props.accessibilityLabel)).toEqual(expected);
  expect(screen.queryAllByText('Or continue with')).toHaveLength(expected.length ? 1 : 0);
});
