/*
 * Runs the three provider sign-ins against mocked services and a mocked marketplace login, and
 * checks what each one tells its caller. The defaults set before each test let every provider
 * succeed; a case then breaks one step. told turns the callbacks and a rejection into one list, so
 * that a missing, doubled or wrong call shows up in a single comparison.
 */
import { socialLogins } from '#/core/client';
import * as apple from '#/core/services/appleSignIn';
import * as facebook from '#/core/services/facebookSignIn';
import * as google from '#/core/services/googleSignIn';
import { handleAppleLogin, handleFacebookLogin, handleGoogleLogin, type SocialSignIn } from './socialSignIn';

// Only socialLogins is replaced, because the code under test also takes its platform names and
// cancellation texts from this module.
jest.mock('#/core/client', () => ({ ...jest.requireActual('#/core/client'), socialLogins: jest.fn() }));
jest.mock('#/core/services/appleSignIn');
jest.mock('#/core/services/facebookSignIn');
jest.mock('#/core/services/googleSignIn');

const proof = { email: 'omar@example.com', accessToken: 'proof' };
const broken = new Error('broken');

beforeEach(() => {
  // The reset also forgets earlier calls, without which the check that socialLogins was not called
  // would fail after the first tests.
  jest.mocked(socialLogins).mockReset().mockResolvedValue();
  jest.mocked(facebook.logIn).mockResolvedValue('proof');
  jest.mocked(facebook.fetchEmail).mockResolvedValue(proof.email);
  jest.mocked(google.signIn).mockResolvedValue(proof);
  jest.mocked(apple.signIn).mockResolvedValue(proof);
  jest.mocked(apple.isAuthorized).mockResolvedValue(true);
});

/** What the screen is told, in the order in which it is told. */
async function told(signIn: SocialSignIn) {
  // A failure is recorded as the list of its arguments: [[]] is one onError call without a
  // failure, [[broken]] one call with it. A rejection adds two entries, 'rejected' and the error.
  const calls: unknown[] = [];
  await signIn(
    (...failure) => calls.push(failure),
    () => calls.push('signed in'),
  ).catch(error => calls.push('rejected', error));
  return calls;
}

test.each([
  ['facebook', handleFacebookLogin],
  ['google', handleGoogleLogin],
  ['apple', handleAppleLogin],
])('%s signs in with its proof, or says what the marketplace answered', async (platform, signIn) => {
  expect(await told(signIn)).toEqual(['signed in']);
  expect(socialLogins).toHaveBeenCalledWith({ ...proof, platform });
  const answer = { errors: ['User not found'] };
  // Replaces the success set before the test, so the second run gets its proof but is refused by
  // the marketplace.
  jest.mocked(socialLogins).mockRejectedValue(answer);
  expect(await told(signIn)).toEqual([[answer]]);
});

// The same breakage ends differently by provider. Google's and Apple's sign-in errors reach
// onError, while Facebook's, and Apple's when the authorization check itself fails, reject the
// promise.
test.each<[string, SocialSignIn, () => void, unknown[]]>([
  [
    'Facebook was cancelled',
    handleFacebookLogin,
    () => jest.mocked(facebook.logIn).mockResolvedValue(null),
    [[]],
  ],
  [
    'Facebook tells no address',
    handleFacebookLogin,
    () => jest.mocked(facebook.fetchEmail).mockResolvedValue(null),
    [[{ noEmail: true }]],
  ],
  [
    'Facebook breaks',
    handleFacebookLogin,
    () => jest.mocked(facebook.logIn).mockRejectedValue(broken),
    ['rejected', broken],
  ],
  ['Google was cancelled', handleGoogleLogin, () => jest.mocked(google.signIn).mockResolvedValue(null), [[]]],
  [
    'Google words it as an error',
    handleGoogleLogin,
    () => jest.mocked(google.signIn).mockRejectedValue(new Error('Sign in action cancelled')),
    [[]],
  ],
  [
    'Google breaks',
    handleGoogleLogin,
    () => jest.mocked(google.signIn).mockRejectedValue(broken),
    [[broken]],
  ],
  ['Apple was cancelled', handleAppleLogin, () => jest.mocked(apple.signIn).mockResolvedValue(null), [[]]],
  [
    'Apple has withdrawn its word',
    handleAppleLogin,
    () => jest.mocked(apple.isAuthorized).mockResolvedValue(false),
    [[]],
  ],
  ['Apple breaks', handleAppleLogin, () => jest.mocked(apple.signIn).mockRejectedValue(broken), [[broken]]],
  [
    'Apple cannot say',
    handleAppleLogin,
    () => jest.mocked(apple.isAuthorized).mockRejectedValue(broken),
    ['rejected', broken],
  ],
])('%s: nobody is signed in', async (_, signIn, prepare, expected) => {
  // Runs after beforeEach, so it overrides just one of the working defaults.
  prepare();
  expect(await told(signIn)).toEqual(expected);
  expect(socialLogins).not.toHaveBeenCalled();
});
