import * as Apple from 'expo-apple-authentication';
import type { SocialProof } from './googleSignIn';

/** Null when the user did not grant it or the device has no Apple sign-in. */
export async function signIn(): Promise<SocialProof | null> {
  if (!(await Apple.isAvailableAsync())) return null;
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  const credential = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
  const state = await Apple.getCredentialStateAsync(credential.user);
  if (state !== Apple.AppleAuthenticationCredentialState.AUTHORIZED) return null;
  // Apple tells the address at the first sign-in only.
  return { email: credential.email ?? '', accessToken: credential.identityToken ?? '' };
}
