import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { goBack, listeners } from './support/auctions';
import { eventsNamed } from './support/services';
import { becomes, until } from './support/waiting';

const { open, asked } = useApp();

/** Notes what the app hands to the system, in place of opening it. */
const noteOpened = (page: Page) =>
  page.addInitScript(`window.opened = []; window.open = address => void opened.push(address)`);
const opened = (page: Page) => page.evaluate<string[]>('opened');

test('a dealer reads the profile, reaches the manager and the terms, and returns to the dealer side', async () => {
  const page = await open({ as: 'dealer@sandbox.example', prepare: noteOpened });
  await byId(page, 'auction-banner').click();
  await byId(page, 'auction-bar-more').click();
  await byId(page, 'auction-more').getByText('dealer@sandbox.example').waitFor();
  assert.equal(await page.getByRole('button', { name: 'Change the picture' }).count(), 0);

  await byId(page, 'more-profile').click();
  await byId(page, 'profile-groups').getByText('Gold Dealers').click();
  await page.getByText('Dubai', { exact: true }).waitFor();
  await byId(page, 'auction-sheet-close').click();
  await byId(page, 'auction-tab-Dre').click();
  await byId(page, 'user-info').getByText('mariam@auctions.example').waitFor();
  await byId(page, 'manager-chat').click();
  for (const name of ['view_package_groups', 'view_dre_info', 'view_dre_whatsapp'])
    await becomes(async () => (await eventsNamed(page, name)).length, 1);
  await goBack(page);

  await byId(page, 'more-terms').click();
  await until(async () => (await opened(page)).length === 2);
  const [chat, terms] = await opened(page);
  assert.equal(chat, 'https://api.whatsapp.com/send?phone=971559876543');
  assert.match(await (await page.request.get(terms!)).text(), /Vehicle auction terms/);

  await until(async () => (await listeners(page)).length > 0);
  await byId(page, 'more-switch-to-dealer').click();
  await byId(page, 'tab-listings').waitFor();
  await until(async () => (await listeners(page)).length === 0);
});

test('a bidder who is no dealer gets no way there; in Arabic the terms are Arabic', async () => {
  const page = await open({ as: 'bidder@sandbox.example', language: 'ar', prepare: noteOpened });
  await byId(page, 'auction-bar-more').click();
  await byId(page, 'auction-more').getByText('bidder@sandbox.example').waitFor();
  assert.equal(await byId(page, 'more-switch-to-dealer').count(), 0);
  await byId(page, 'more-terms').click();
  await until(async () => (await opened(page))[0]?.endsWith('/ar/vehicle-auction-terms/'));

  await byId(page, 'auction-bar-alerts').click();
  await page.getByText('Mariam will look after your account.').click();
  await byId(page, 'auction-profile').waitFor();
  await asked('/api/notifications/33');
});
