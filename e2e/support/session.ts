/** The name under which a browser keeps a key of the app's store. */
export const stored = (key: string) => `dealer-app-local-keys\\${key}`;

export const NOTIFICATIONS_ASKED = stored('notification-permission');

/** A stored session, as the login screen leaves it behind. */
export async function signIn(origin: string, email: string): Promise<Record<string, string>> {
  const form = new FormData();
  form.append('username', email);
  form.append('password', 'sandbox');
  form.append('token', '');
  const answer = await fetch(`${origin}/en/auth/login/`, { method: 'POST', body: form });
  const { access_token, refresh_token, token } = (await answer.json()) as Record<string, string>;
  if (!access_token || !refresh_token) throw new Error(`${email} could not sign in`);
  return {
    [stored('access_token')]: access_token,
    [stored('refresh_token')]: refresh_token,
    [stored('sellvane_tesrak_token')]: token!,
  };
}
