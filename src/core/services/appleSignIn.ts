import { APPLE_SERVICE_ID, MARKETPLACE_HOST } from '#/core/settings';
import type { SocialProof } from './googleSignIn';
import { hasNativeModule } from './native';

export interface AppleProof extends SocialProof {
  /** Apple's own id of the user, where its sign-in belongs to the system. */
  user?: string;
}

const load = () =>
  (
    require('@invertase/react-native-apple-authentication') as typeof import('@invertase/react-native-apple-authentication')
  ).appleAuthAndroid;

/** Whether this build has an Apple sign-in, and this device can show its page. @public */
export const isAvailable = () =>
  Boolean(APPLE_SERVICE_ID) && hasNativeModule('RNAppleAuthModuleAndroid') && load().isSupported;

/** Android shows Apple's web page. Null when the user closed it. */
export async function signIn(): Promise<AppleProof | null> {
  const apple = load();
  apple.configure({
    clientId: APPLE_SERVICE_ID,
    redirectUri: `https://${MARKETPLACE_HOST}`,
    responseType: apple.ResponseType.ALL,
    scope: apple.Scope.ALL,
  });
  try {
    const { id_token: accessToken = '' } = await apple.signIn();
    return { email: '', accessToken };
  } catch (failure) {
    if (String(failure).includes('E_SIGNIN_CANCELLED_ERROR')) return null;
    throw failure;
  }
}

/** The page has just asked. */
export const isAuthorized = async (_proof: AppleProof) => true;
