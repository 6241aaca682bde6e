import { hasNativeModule } from './native';

type Facebook = typeof import('react-native-fbsdk-next');

/** Whether this build has a Facebook sign-in. */
export const isAvailable = () => hasNativeModule('FBLoginManager');

const load = () => require('react-native-fbsdk-next') as Facebook;

/** The access token. Null when the user cancelled. */
export async function logIn(): Promise<string | null> {
  const { AccessToken, LoginManager, Settings } = load();
  // Not at the app's start: Facebook hears only of the dealers who choose it.
  Settings.initializeSDK();
  // Its kit keeps the last account for 60 days, and refuses any other as long as it does.
  LoginManager.logOut();
  const { isCancelled } = await LoginManager.logInWithPermissions(['email', 'public_profile']);
  if (isCancelled) return null;
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw new Error('Facebook gave no access token');
  return token.accessToken;
}

/** Null when the account has no e-mail address, or Facebook does not tell. */
export async function fetchEmail(accessToken: string): Promise<string | null> {
  const { GraphRequest, GraphRequestManager } = load();
  return new Promise(resolve => {
    const request = new GraphRequest(
      '/me',
      { accessToken, parameters: { fields: { string: 'email' } } },
      (error, result) => resolve(error || typeof result?.email !== 'string' ? null : result.email),
    );
    new GraphRequestManager().addRequest(request).start();
  });
}
