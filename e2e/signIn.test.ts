/*
 * Tests the ways into the app: first start, login, sign-up, social sign-in and the hidden switch
 * of environments. Each journey works on the visible form, while `control` makes the sandbox
 * refuse, fail or hold back answers. Toasts and field messages show what the user learns;
 * `requests`, the local storage and the cookies show what was really sent and kept. Faults must be
 * set before the tap that triggers the request.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { eventsNamed } from './support/services';
import { logIn } from './support/session';
import { becomes, readToast, until } from './support/waiting';

const { open, control, requests, asked } = useApp();

const REGISTER = '/users/apps/register/';
const SOCIAL = '/auth/social_auth/login/';
const GENERIC = /Oops, something went wrong/;
/**
 * Kept apart from the general message: a sign-up without a clear answer may have succeeded all the
 * same.
 */
const UNANSWERED = /No answer yet/;
const INCORRECT = /email address or password you’ve entered is incorrect/;

/**
 * The test ID sits on the wrapper of a field; typing and reading need the input inside it.
 */
const field = (page: Page, testID: string) => byId(page, testID).locator('input');

async function openLogin(page: Page) {
  await byId(page, 'login-btn').click();
  await byId(page, 'login-email-field').first().waitFor();
}

test('a first start asks for the language and shows in Arabic what the app is for; the flag hides the sign-up', async () => {
  // Set before the app is opened, so that it finds the flag at its start.
  await control('flags', { da_sign_up_feature: 'disabled' });
  const page = await open({ language: null });
  await page.getByText('Select Language').waitFor();
  assert.equal(await byId(page, 'onboarding-carousel').count(), 0);
  await byId(page, 'lang-selection-ar').click();

  // The swipe below runs 100 pixels under the upper edge of the carousel, wherever the layout has
  // put it.
  const slides = await byId(page, 'onboarding-carousel').boundingBox();
  const y = slides!.y + 100;
  const isShown = (text: string) =>
    page.waitForFunction(title => {
      // This runs in the browser, where `page` is the heading and not Playwright's page. A slide
      // can be in the document while it lies beside the window, so its position decides and not
      // its presence.
      const page = Array.from(document.querySelectorAll('[role=heading]')).find(
        each => each.textContent === title,
      );
      const { left, right } = page!.getBoundingClientRect();
      return left >= 0 && right <= innerWidth;
    }, text);
  await isShown('أدِر حسابك');
  // The next page of an Arabic book lies to the left.
  await page.mouse.move(60, y);
  await page.mouse.down();
  // Pulls 320 - 60 = 260 pixels to the right, in eight moves so that the carousel sees a drag and
  // not a jump.
  await page.mouse.move(320, y, { steps: 8 });
  await page.mouse.up();
  await isShown('تابع أداءك');
  await until(async () => (await eventsNamed(page, 'swipe_screen')).length > 1);

  await byId(page, 'signup-btn').waitFor({ state: 'detached' });
  await openLogin(page);
  const locale = await page.evaluate(() => localStorage.getItem('locale'));
  assert.equal(JSON.parse(locale!).locale, 'ar');
});

test('a refused login says why and keeps what was typed; a forgotten password is reset on the web, the right one gets in', async () => {
  const page = await open();
  await openLogin(page);
  const email = field(page, 'login-email-field');
  const password = field(page, 'login-password-field');

  // Account, password and the reason that the toast has to give. An empty password is treated like
  // a wrong one.
  const refusals: [string, string, RegExp][] = [
    ['dealer@sandbox.example', 'wrong', INCORRECT],
    ['dealer@sandbox.example', '', INCORRECT],
    ['nobody@sandbox.example', 'sandbox', /not registered with us/],
    ['refused@sandbox.example', 'sandbox', /not registered with us/],
    ['hibernated@sandbox.example', 'sandbox', /has been hibernated/],
  ];
  // All attempts use the same form, so each also shows that a refusal leaves it usable.
  for (const [who, secret, reason] of refusals) {
    await email.fill(who);
    await password.fill(secret);
    await password.press('Enter');
    await readToast(page, reason);
    assert.deepEqual([await email.inputValue(), await password.inputValue()], [who, secret]);
    assert.equal(await email.getAttribute('aria-invalid'), 'true');
  }

  // The popup is awaited together with the click, as it may open before a later wait would begin.
  const [reset] = await Promise.all([
    page.waitForEvent('popup'),
    byId(page, 'login-forget-pass-link').click(),
  ]);
  await reset.getByRole('heading', { name: 'Reset your password' }).waitFor();
  await reset.close();

  await email.fill(' dealer@sandbox.example ');
  await page.context().setOffline(true);
  await password.press('Enter');
  await readToast(page, GENERIC);
  // A login that failed offline must not leave a token behind, or the next start would take the
  // user for signed in.
  const stored = await page.evaluate(() => Object.keys(localStorage).filter(key => key.includes('token')));
  assert.deepEqual(stored, []);

  await page.context().setOffline(false);
  // A login calls this path twice. `skip: 1` lets the first call pass and fails the second, so the
  // app is left half-way in and has to recover on the next try.
  await control('faults', { path: '/en/auth/login/', skip: 1, status: 503, body: { detail: 'Busy' } });
  await password.press('Enter');
  await byId(page, 'general-toast').filter({ hasText: GENERIC }).waitFor();
  // The start screen below has a button with the same ID, so the last one is that of the form.
  await byId(page, 'login-btn').last().click();
  await byId(page, 'tab-overview').waitFor();
  // The spaces typed around the address are gone from what is sent.
  assert.equal((await requests('/en/auth/login/')).at(-1)!.body!.username, 'dealer@sandbox.example');
});

test('a login that was left signs nobody in, not even on the web pages', async () => {
  const page = await open({ desk: true });
  // Holds the second of the two calls of a login. The journey waits until both have arrived, so
  // that it leaves at exactly that point.
  await control('faults', { path: '/en/auth/login/', skip: 1, held: true });
  await logIn(page, 'dealer@sandbox.example');
  await asked('/en/auth/login/', 2);
  // Leaving the form has to abort the held request. The wait begins before the tap on the back
  // button, so that the failure is not missed.
  const ended = page.waitForEvent('requestfailed', { timeout: 15_000 });
  await byId(page, 'page-back-btn').click();
  await ended;
  await logIn(page, 'credits@sandbox.example');
  await byId(page, 'tab-overview').waitFor();
  // The middle part of the cookie's value, between the dots, is Base64 and names the account. It
  // must be the second one, not the login that was left.
  const [cookie] = await page.context().cookies();
  assert.match(atob(cookie!.value.split('.')[1]!), /credits@/);
});

test('a sign-up says at each field what is wrong, survives refusals and silence, and ends on the verification', async () => {
  const page = await open();
  await byId(page, 'signup-btn').click();
  const button = page.getByRole('button', { name: 'Continue' });
  // `again` repeats the password unless a journey wants the two to differ.
  const type = async (name: string, email: string, password: string, again = password) => {
    await page.getByLabel('Full Name').fill(name);
    await page.getByLabel('Email Address').fill(email);
    await field(page, 'signup-password-field').fill(password);
    await field(page, 'signup-confirm-password-field').fill(again);
  };

  await type('Omar  Ali', 'omar@example', 'secret', '');
  assert.ok(await button.isDisabled());
  // Breaks each rule at once: a double space in the name, a domain without an ending, six
  // characters instead of seven, and a different repetition.
  await type('Omar  Ali', 'omar@example', 'secret', 'secret7');
  await button.click();
  for (const text of ['Enter a valid full name', 'Enter a valid email address', 'Passwords must match']) {
    await page.getByText(text).waitFor();
  }
  await page.getByText('Password must be at least 7 characters long').waitFor();
  assert.deepEqual(await requests(REGISTER), []);
  // Now both passwords read "secret7", and the message has to go without another tap on the
  // button.
  await field(page, 'signup-password-field').fill('secret7');
  await page.getByText('Passwords must match').waitFor({ state: 'detached' });

  await type('Omar Ali', 'dealer@sandbox.example', 'secret77');
  await button.click();
  // The title and the text of the toast are read as one string, hence no space after "Error".
  await readToast(page, /ErrorThis email is already registered/);
  await type('Omar Ali', 'omar@blocked.example', 'secret77');
  await button.click();
  await readToast(page, /ErrorEnter a valid email address/);

  await type('Omar Ali', 'omar@example.com', 'secret77');
  for (const status of [500, 429]) {
    await control('faults', { path: REGISTER, status, body: { detail: 'Busy' } });
    await button.click();
    await readToast(page, UNANSWERED);
  }
  // It goes through, and the next try finds the address taken.
  await control('faults', { path: REGISTER, done: true, held: true });
  // Installed before the tap, so that the app's timeout runs on this clock. The 21 seconds further
  // down then pass without real waiting.
  await page.clock.install();
  await Promise.all([page.waitForRequest(request => request.url().includes(REGISTER)), button.click()]);
  // What is put right now would not be sent.
  await page.getByLabel('Email Address').and(page.locator(':read-only')).waitFor();
  await page.clock.runFor(21_000);
  await byId(page, 'general-toast').filter({ hasText: UNANSWERED }).waitFor({ state: 'attached' });

  // The password is split off to compare the rest as a whole: a further field in the request, such
  // as the repeated password, would fail here.
  const { password, ...account } = (await requests(REGISTER)).at(-1)!.body!;
  assert.deepEqual([account, password], [{ first_name: 'Omar Ali', email: 'omar@example.com' }, 'secret77']);
  // The account exists since the unanswered try, with "secret77". Another password must not seem
  // to be accepted, so the app points to the one chosen then.
  await type('Omar Ali', 'omar@example.com', 'secret88');
  await button.click();
  await page.getByText(/sign in with the password that you had chosen then/).waitFor();
  await page.getByText('Verify your email').waitFor();

  await byId(page, 'verify-email-login-btn').click();
  await byId(page, 'page-back-btn').click();
  await byId(page, 'signup-btn').waitFor();
});

test('a social sign-in can be cancelled without a word, be refused, and succeed', async () => {
  const page = await open();
  // Answers are matched by a part of the button's name, so "dealer@" is enough to pick the
  // account.
  const choose = async (provider: string, answer: string) => {
    await page.getByRole('button', { name: provider }).click();
    await page.getByRole('dialog').getByRole('button', { name: answer }).click();
  };
  for (const provider of ['facebook', 'google', 'apple']) await choose(provider, 'Cancel');
  assert.deepEqual(await requests(SOCIAL), []);
  assert.equal(await byId(page, 'general-toast').count(), 0);

  await control('faults', { path: SOCIAL, status: 400, body: { errors: ['User not found'] } });
  await choose('google', 'dealer@');
  await byId(page, 'general-toast').filter({ hasText: 'This account has been deleted by you' }).waitFor();

  await choose('apple', 'dealer@');
  await byId(page, 'tab-overview').waitFor();
  assert.equal(await byId(page, 'general-toast').count(), 0);
  // This sign-in sends an empty address and succeeds all the same, so the app must not insist on
  // one.
  const { path, body } = (await requests(SOCIAL)).at(-1)!;
  assert.deepEqual([path, body!.email], [`${SOCIAL}apple-id/`, '']);
});

test('a long press on the login title leads the makers, and only them, to a test copy', async () => {
  const page = await open();
  await openLogin(page);
  const title = page.getByRole('heading', { name: 'Login to your Sellvane account' });
  // A press of 300 ms has to do nothing, one of 1100 ms opens the password field. The first check
  // guards ordinary taps on the title.
  await title.click({ delay: 300 });
  assert.equal(await byId(page, 'envlock-password-field').count(), 0);
  await title.click({ delay: 1100 });

  const password = field(page, 'envlock-password-field');
  await password.press('Enter');
  await page.getByText('The password you have provided is incorrect').waitFor();
  await password.fill('sandbox');
  await password.press('Enter');

  await byId(page, 'filters-env-nav-btn').click();
  await page.getByText('.red').click();
  await byId(page, 'options-apply-btn').click();
  // Nobody chose this value: picking ".red" has to bring the matching back office along.
  await becomes(() => byId(page, 'back-office-env').innerText(), '.staging');

  const alert = page.waitForEvent('dialog');
  // Not awaited here, because the click cannot finish while the alert is open. It is awaited after
  // the alert has been accepted.
  const applied = byId(page, 'apply-change-env-btn').click();
  const said = (await alert).message();
  await (await alert).accept();
  await applied;
  assert.match(said, /"\.red" environment\s+and "\.staging" gearsloft/);
  await byId(page, 'environment-banner').getByText('SLV: .red').waitFor();
  await title.waitFor();
  await byId(page, 'page-back-btn').click();
  await byId(page, 'signup-btn').waitFor();
});
