import { signIn } from './googleSignIn';

/** As on Android: the account that was chosen once is taken again until somebody signs out. */
jest.mock('@react-native-google-signin/google-signin', () => {
  const accounts = ['refused@example.com', 'other@example.com'];
  let current: string | undefined;
  const GoogleSignin = {
    configure: () => {},
    hasPlayServices: async () => true,
    signIn: async () => ({
      data: { user: { email: (current ??= accounts.shift()) }, serverAuthCode: 'proof' },
    }),
    signOut: async () => void (current = undefined),
  };
  return { GoogleSignin };
});

test('after a refusal another account can be chosen', async () => {
  expect((await signIn())?.email).toBe('refused@example.com');
  expect((await signIn())?.email).toBe('other@example.com');
});
