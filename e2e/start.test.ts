/*
 * Tests what the app does at its start with the things stored in the browser: language, session
 * and saved data, whether present, expired, damaged or out of reach. The journeys change the
 * storage or the tokens, start or reload the app, and look for the home tabs or the direction of
 * the text, which reveals the language.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, useApp } from './support/app';
import { stored } from './support/session';
import { atRest } from './support/waiting';

const { open, control, requests } = useApp();

test('a first start leads from the language through the login to the listings, and a restart keeps both', async () => {
  const page = await open({ language: null });
  await byId(page, 'lang-selection-ar').click();
  await byId(page, 'login-btn').click();
  // The direction stands for the language: Arabic runs from right to left.
  assert.equal(await page.evaluate(() => document.documentElement.dir), 'rtl');

  await byId(page, 'login-email-field').locator('input').fill(' dealer@sandbox.example ');
  await byId(page, 'login-password-field').locator('input').fill('sandbox');
  await byId(page, 'login-btn').last().click();
  await byId(page, 'tab-listings').click();
  await page.getByText('Land Cruiser').first().waitFor();

  await page.reload();
  await byId(page, 'tab-listings').click();
  await page.getByText('Land Cruiser').first().waitFor();
  assert.equal(await page.evaluate(() => document.documentElement.dir), 'rtl');
});

test('an expired token is refreshed once, unseen', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'tab-listings').waitFor();
  // What is on its way would be refused as well.
  await atRest(page);
  await control('expire-tokens');
  await byId(page, 'tab-listings').click();
  await page.getByText('Land Cruiser').first().waitFor();
  // Several requests may be refused for the same expired token, yet they have to share one
  // refresh.
  assert.equal((await requests('/en/auth/refresh_token/')).length, 1);
});

test('whatever is damaged in the store counts as absent, and the next start finds the dealer at home', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'tab-overview').waitFor();
  // The last two keys are used as they stand, the others get their full name from `stored`.
  const entries = [
    stored('userDetails'),
    stored('current_account_with_permissions'),
    stored('push_notification_payload'),
    stored('rating_popup_info_payload'),
    stored('read_leads'),
    stored('REACT_QUERY_OFFLINE_CACHE'),
    stored('@appSiteExtension'),
    'AuctionUser',
    'locale',
  ];
  for (const entry of entries) {
    // Text that cannot be parsed, valid JSON without an object, and an object whose content is
    // null. With nine entries that makes 27 starts, and the message on failure names the entry and
    // the text.
    for (const text of ['{"broken', 'null', '{"current_account_with_permissions":null}']) {
      await page.evaluate(([key, value]) => localStorage.setItem(key, value), [entry, text] as const);
      await page.reload();
      await byId(page, 'tab-overview')
        .waitFor()
        .catch(() => assert.fail(`${entry} with ${text} keeps the app from starting`));
    }
  }
});

test('a browser that keeps no site data shows the app all the same, in the language that was chosen', async () => {
  // The getter throws at the mere mention of `localStorage`, so even a check whether it exists
  // fails unless the app catches the error.
  const page = await open({
    prepare: page =>
      page.addInitScript({
        content: `Object.defineProperty(window, 'localStorage', {
          configurable: true,
          get() { throw new DOMException('Access is denied', 'SecurityError'); },
        })`,
      }),
  });
  // `open` would store English, but the app cannot read it and has to ask. The choice then lives
  // in memory alone, so the journey does not reload.
  await byId(page, 'lang-selection-ar').click();
  await byId(page, 'login-btn').waitFor();
  assert.equal(await page.evaluate(() => document.documentElement.dir), 'rtl');
});
