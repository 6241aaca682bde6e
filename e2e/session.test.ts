import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { scrollTo } from './support/finger';
import { logOut, traces } from './support/session';
import { allDrawn, readToast, until } from './support/waiting';

const { open, control, requests, asked } = useApp();

const DEALER = 'dealer@sandbox.example';
const REFRESH = '/en/auth/refresh_token/';
const LOGIN = '/en/auth/login/';
const DEALER_INFORMATION = '/dealer/v2/get-user-informations/';
const LISTINGS = '/dealer/v2/listing/?limit=10&sort';
const LEADS = '/dealer/v1/leads/lpv/';

const showListings = async (page: Page) => {
  await byId(page, 'tab-listings').click();
  await page.getByText('Land Cruiser').first().waitFor();
};

test('a refused refresh falls back to the temporary token, and the dealer notices nothing', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-listings').waitFor();
  await control('expire-tokens', { refresh: true });
  await showListings(page);
  // Home may have had other requests under way, which refresh the new session in their turn.
  assert.equal((await requests(REFRESH))[0]?.status, 401);
  const { body, status } = (await requests(LOGIN)).at(-1)!;
  assert.equal(status, 200);
  assert.deepEqual(Object.keys(body!), ['tesrak_token']);
});

test('a session that the back end no longer knows at all ends, and leaves nothing behind', async () => {
  const page = await open({ as: DEALER });
  await showListings(page);
  await control('expire-tokens', { refresh: true, temporary: true });
  await page.reload();
  await byId(page, 'onboarding-carousel').waitFor();
  assert.deepEqual(await traces(page), []);
});

test('a right that is missing for one thing signs nobody out', async () => {
  const refuse = (path: string, method?: string) =>
    control('faults', { path, method, status: 403, body: { error_code: 40002 } });
  const page = await open({ as: 'deposit@sandbox.example' });
  await byId(page, 'tab-LeadsScreen').click();
  const lead = page.getByTestId(/^lead-card-/).first();
  await lead.waitFor();
  // Home asks for the listings too.
  await allDrawn(page);
  await refuse('/dealer/v2/listing/');
  await lead.click();
  await byId(page, 'load-again-btn').waitFor();
  await page.getByText('Lead History').waitFor();
  await byId(page, 'page-back-btn').click();

  await refuse('/dealer/v2/leads/calltrackings/');
  await byId(page, 'goto-call-tracking').click();
  await byId(page, 'load-again-btn').waitFor();
  await byId(page, 'page-back-btn').click();

  await byId(page, 'tab-overview').click();
  await byId(page, 'auction-banner').click();
  await byId(page, 'complete-payment-btn').click();
  await refuse('/dealer/v1/auction_profile/', 'PUT');
  await byId(page, 'auction-package-container').first().click();
  await readToast(page, 'something went wrong');
  await byId(page, 'auction-package-container').first().click();
  await page.frameLocator('iframe').getByText('Pay', { exact: true }).waitFor();
});

test('a session that ends above a page for everybody leads to the login, not back to that page', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'account-switcher-profile-icon').click();
  await byId(page, 'privacy-policy-link').click();
  await page.getByText('Privacy Policy').first().waitFor();
  await control('expire-tokens', { refresh: true, temporary: true });
  await control('push', { gcm_webUrl: 'ziredoded://creditsconsumption' });
  await byId(page, 'login-btn').waitFor();
});

test('logging out forgets the session also while the back end is away', async () => {
  const page = await open({ as: DEALER });
  await showListings(page);
  await page.context().addCookies([{ name: 'session', value: 'theirs', url: page.url() }]);
  await control('faults', { path: '/', times: 100, drop: true });
  await logOut(page);
  assert.deepEqual(await traces(page), []);
  assert.deepEqual(await page.context().cookies(), []);
});

test('silence for 20 seconds ends on an error screen in the place of what was asked, and another try asks for the same', async () => {
  await control('faults', { path: DEALER_INFORMATION, held: true });
  const page = await open({ as: DEALER, prepare: page => page.clock.install() });
  await asked(DEALER_INFORMATION);
  await page.clock.runFor(21_000);
  await byId(page, 'error-try-again-btn').click();
  await byId(page, 'tab-overview').waitFor();

  await control('faults', { path: LISTINGS, held: true });
  await byId(page, 'tab-listings').click();
  await asked(LISTINGS);
  await page.clock.runFor(21_000);
  await byId(page, 'error-try-again-btn').click();
  await page.getByText('Land Cruiser').first().waitFor();

  // Who has gone elsewhere meanwhile is not called back by the failure, and finds the leads on return.
  await control('faults', { path: LEADS, held: true });
  await byId(page, 'tab-LeadsScreen').click();
  await asked(LEADS);
  await byId(page, 'tab-account').click();
  await page.clock.runFor(21_000);
  await byId(page, 'tab-LeadsScreen').click();
  await page.getByText('Omar').first().waitFor();

  for (const [tab, kind, path] of [
    ['tab-listings', 'rating-type-low-btn', '/dealer/v2/listing/?'],
    ['tab-LeadsScreen', 'lead-type-whatsapp-btn', LEADS],
  ] as const) {
    await byId(page, tab).click();
    await byId(page, kind).click();
    await allDrawn(page);
    const times = (await requests(path)).length;
    await control('faults', { path, times: 2, held: true });
    // The second one needs no button, though the error still stands there.
    for (const [place, text] of ['nobody', 'toyota'].entries()) {
      await shown(page, 'header-search').fill(text);
      await shown(page, 'header-search').press('Enter');
      await asked(path, times + place + 1);
      await page.clock.runFor(21_000);
      await byId(page, 'error-try-again-btn').waitFor();
    }
    await byId(page, 'error-try-again-btn').click();
    await asked(path, times + 3);
    const [failed, next] = (await requests(path)).slice(times + 1);
    assert.deepEqual(next!.query, failed!.query);
    assert.equal(await shown(page, 'header-search').inputValue(), 'toyota');
  }
});

test('a screen that fails is reported, and its crash screen lets the dealer log out', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-listings').waitFor();
  // The listings' code does not arrive.
  await page.route(/\.(js|bundle)\b/, async route => {
    const response = await route.fetch();
    await ((await response.text()).includes('listings-ad-item-')
      ? route.abort()
      : route.fulfill({ response }));
  });
  await byId(page, 'tab-listings').click();
  await byId(page, 'error-logout-btn').waitFor();
  const reports = await page.evaluate(() => globalThis.__sellvane?.reports.map(({ message }) => message));
  assert.match(reports!.join(), /Loading module|Failed to fetch/);

  // A phone on its side has no room for the whole of it.
  await page.setViewportSize({ width: 740, height: 360 });
  await scrollTo(page, byId(page, 'error-logout-btn'));
  const restart = page.waitForEvent('framenavigated');
  await byId(page, 'error-logout-btn').click();
  await restart;
  await byId(page, 'onboarding-carousel').waitFor();
  assert.deepEqual(await traces(page), []);
});

test('of two tabs that renew the session at once none is signed out, although the temporary token has expired', async () => {
  const page = await open({ as: DEALER });
  const other = await page.context().newPage();
  await other.goto(page.url());
  for (const tab of [page, other]) await byId(tab, 'performance-chart').waitFor();
  await until(async () => (await requests()).every(({ status }) => status));
  await control('expire-tokens', { temporary: true });

  // The first is renewed at once, but hears of it last.
  await control('faults', { path: REFRESH, done: true, held: true });
  await byId(page, 'tab-listings').click();
  await asked(REFRESH);
  await byId(other, 'tab-listings').click();
  const isWaiting = () => other.evaluate(async () => (await navigator.locks.query()).pending!.length > 0);
  await until(async () => (await isWaiting()) || (await requests(REFRESH)).length > 1);
  await control('release');
  for (const tab of [page, other]) await tab.getByText('Land Cruiser').first().waitFor();
});
