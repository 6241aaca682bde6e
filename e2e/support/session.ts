import type { Page } from 'playwright-core';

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

/** From the first screen of a guest, by hand. */
export async function logIn(page: Page, email: string) {
  await page.getByTestId('login-btn').click();
  await page.getByRole('textbox').first().fill(email);
  await page.locator('input[type=password]').fill('sandbox');
  await page.keyboard.press('Enter');
}

/** From any tab of the dealer side to the first screen of a guest. */
export async function logOut(page: Page) {
  for (const button of ['tab-account', 'logout-btn', 'logoutsheet-logout-action-btn'])
    await page.getByTestId(button).click();
  await page.getByTestId('onboarding-carousel').waitFor();
}

/** What the device still knows of a session. */
export const traces = (page: Page) =>
  page.evaluate(() =>
    Object.keys(localStorage).filter(key =>
      /token|userDetails|current_account|agenttype|REACT_QUERY|\\\d+$/i.test(key),
    ),
  );
