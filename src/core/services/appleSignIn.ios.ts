import * as Apple from 'expo-apple-authentication';
import type { AppleProof } from './appleSignIn';

/** Every version of iOS that this app runs on has it. */
export const isAvailable = () => true;

/** Null when the user cancelled. */
export async function signIn(): Promise<AppleProof | null> {
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  try {
    const credential = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
    return {
      user: credential.user,
      // Apple tells the address at the first sign-in only.
      email: credential.email ?? '',
      accessToken: credential.identityToken ?? '',
    };
  } catch (failure) {
    if ((failure as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null;
    throw failure;
  }
}

export const isAuthorized = async ({ user = '' }: AppleProof) =>
  (await Apple.getCredentialStateAsync(user)) === Apple.AppleAuthenticationCredentialState.AUTHORIZED;
