import { RESPONSES, SOCIAL_PLATFORMS, socialLogins, type SocialPlatform } from '#/core/client';
import * as apple from '#/core/services/appleSignIn';
import * as facebook from '#/core/services/facebookSignIn';
import * as google from '#/core/services/googleSignIn';
import type { TextKey } from '#/core/texts';

/**
 * Asks a provider who the user is and signs in with its proof. Calls exactly one of the two; `onError` without a failure
 * when the user cancelled or this device has no such sign-in. Rejects with failures that the user learns nothing of.
 */
export type SocialSignIn = (onError: (failure?: unknown) => void, onSuccess: () => void) => Promise<void>;

export const handleFacebookLogin: SocialSignIn = async (onError, onSuccess) => {
  const accessToken = await facebook.logIn();
  if (!accessToken) return onError();

  const email = await facebook.fetchEmail(accessToken);
  if (!email) return onError({ noEmail: true });
  await openSession('FACEBOOK', { email, accessToken }, onError, onSuccess);
};

export const handleGoogleLogin: SocialSignIn = async (onError, onSuccess) => {
  try {
    const proof = await google.signIn();
    if (!proof) return onError();
    await openSession('GOOGLE', proof, onError, onSuccess);
  } catch (failure) {
    if (isCancellation(failure)) onError();
    else onError(failure);
  }
};

export const handleAppleLogin: SocialSignIn = async (onError, onSuccess) => {
  let proof;
  try {
    proof = await apple.signIn();
  } catch (failure) {
    return onError(failure);
  }
  if (!proof || !(await apple.isAuthorized(proof))) return onError();
  await openSession('APPLE', proof, onError, onSuccess);
};

async function openSession(
  provider: keyof typeof SOCIAL_PLATFORMS,
  { email, accessToken }: google.SocialProof,
  onError: (failure: unknown) => void,
  onSuccess: () => void,
) {
  const platform: SocialPlatform = SOCIAL_PLATFORMS[provider];
  try {
    await socialLogins({ email, accessToken, platform });
  } catch (failure) {
    return onError(failure);
  }
  onSuccess();
}

/** All that a failure says: errors keep their message out of their JSON, answers of the back end are nothing but JSON. */
const wordsOf = (failure: unknown) => `${Object(failure).message} ${JSON.stringify(failure)}`;

export function isCancellation(failure: unknown) {
  const words = wordsOf(failure);
  return [RESPONSES.USER_CANCELLED_MESSAGE, RESPONSES.SIGN_IN_ACTION_CANCELLED].some(text =>
    words.includes(text),
  );
}

export const socialFailureText = (failure: unknown): TextKey =>
  wordsOf(failure).includes('User not found')
    ? 'login_screen.deleted_account_user.description'
    : 'generic_error';
