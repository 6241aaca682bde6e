import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, useApp } from './support/app';

const { open, control, requests } = useApp();

test('a first start leads from the language through the login to the listings, and a restart keeps both', async () => {
  const page = await open({ language: null });
  await byId(page, 'lang-selection-ar').click();
  await byId(page, 'login-btn').click();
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
  await control('expire-tokens');
  await byId(page, 'tab-listings').click();
  await page.getByText('Land Cruiser').first().waitFor();
  assert.equal((await requests('/en/auth/refresh_token/')).length, 1);
});
