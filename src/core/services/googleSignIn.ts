import { exceptionHandler } from '#/core/reporting';
import { GOOGLE_WEB_CLIENT_ID } from '#/core/settings';
import { hasNativeModule } from './native';

export interface SocialProof {
  email: string;
  /** What the marketplace checks with the provider. */
  accessToken: string;
}

/** Whether this build has a Google sign-in. */
export const isAvailable = () => Boolean(GOOGLE_WEB_CLIENT_ID) && hasNativeModule('RNGoogleSignin');

const load = () => {
  const { GoogleSignin } =
    require('@react-native-google-signin/google-signin') as typeof import('@react-native-google-signin/google-signin');
  // Offline access makes the sign-in return a server authorisation code.
  GoogleSignin.configure({ webClientId: GOOGLE_WEB_CLIENT_ID, offlineAccess: true });
  return GoogleSignin;
};

/** Null when the user cancelled. */
export async function signIn(): Promise<SocialProof | null> {
  const google = load();
  await google.hasPlayServices();
  // Android would take the last account again without asking, also one that the marketplace has just refused.
  await google.signOut().catch(exceptionHandler);
  const { data } = await google.signIn();
  return data && { email: data.user.email, accessToken: data.serverAuthCode ?? '' };
}

export const isSignedIn = () => isAvailable() && load().hasPreviousSignIn();

export async function signOut() {
  if (isAvailable()) await load().signOut();
}
