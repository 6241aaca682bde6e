import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { pull, scrollUntil } from './support/finger';
import { eventsNamed, reachRoute } from './support/services';
import { stored } from './support/session';
import { becomes, readToast } from './support/waiting';

const { open, changeUser, control, requests, asked, whileUnanswered } = useApp();

const DEALER = 'dealer@sandbox.example';
const INBOX = '/svc/notification-scheduler/api/v1/notifications/';
const PREFERENCES = '/svc/notification-scheduler/api/v1/notification/preferences/';
const ERROR = /went wrong/i;

/** The notifications by their place in the inbox: three unread ones, then four seen ones. */
const row = (page: Page, place: number) => byId(page, `notification-${880_200 - place}`);

test('the bell counts, the inbox pages, and a tapped notification is read and leads on', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'notification-count').getByText('3').waitFor();
  await control('faults', { path: `${INBOX}count/`, status: 200, body: { unread_count: 150 } });
  await pull(page);
  await byId(page, 'notification-count').getByText('99+').waitFor();

  await byId(page, 'notification-btn').dblclick();
  await row(page, 6).getByTestId('new-dot').waitFor();
  await becomes(() => byId(page, 'new-dot').count(), 4);
  await row(page, 6).click();
  await row(page, 6).getByTestId('new-dot').waitFor({ state: 'detached' });
  await scrollUntil(page, () => row(page, 26).isVisible());
  const pages = (await requests(`${INBOX}?`)).map(({ query }) => query.page);
  assert.deepEqual(pages, ['1', '2', '3']);

  await byId(page, 'page-back-btn').click();
  await byId(page, 'notification-btn').waitFor();
  await byId(page, 'notification-count').waitFor({ state: 'detached' });
  await byId(page, 'notification-btn').click();
  await row(page, 2).getByTestId('new-dot').waitFor();
  assert.equal(await row(page, 6).getByTestId('new-dot').count(), 0);

  await page.context().route('https://sellvane.example/**', route => route.fulfill({ body: 'News' }));
  const [newsletter] = await Promise.all([page.context().waitForEvent('page'), row(page, 5).click()]);
  await newsletter.close();
  await row(page, 2).click();
  await asked(`${INBOX}mark-as-read/`, 3);
  await reachRoute(page, 'Listing Details');
  await byId(page, 'page-back-btn').click();
  await page
    .getByTestId(/^listings-ad-item-/)
    .first()
    .waitFor();

  const read = (await requests(`${INBOX}mark-as-read/`)).map(({ body }) => body?.notification_ids);
  assert.deepEqual(read, [[880_194], [880_195], [880_198]]);
  assert.equal((await eventsNamed(page, 'open_notification'))[0]?.status, 'unread');
});

test('the inbox on a bad day', async () => {
  const page = await open({ as: DEALER });
  await control('faults', { path: `${INBOX}mark-as-seen/`, status: 502, text: '<html>' });
  await byId(page, 'notification-btn').click();
  await asked(`${INBOX}mark-as-seen/`);
  await row(page, 0).waitFor();
  // A browser asks again by itself, on each connection that it has kept open.
  await control('faults', { path: `${INBOX}?page=1`, drop: true, times: 100 });
  await pull(page);
  await readToast(page, ERROR);
  assert.equal(await row(page, 0).count(), 1);

  const results = [
    null,
    { id: 1, attributes: null },
    { id: 2, status: 'seen', attributes: { link: 'javascript:alert(1)' } },
  ];
  await control('reset');
  await control('faults', { path: `${INBOX}?page=1`, status: 200, body: { results } });
  await byId(page, 'load-again-btn').click();
  await byId(page, 'notification-2').click();
  await asked(`${INBOX}mark-as-read/`);
  assert.equal(page.context().pages().length, 1);
  assert.doesNotMatch(await byId(page, 'notifications-list').innerText(), /null|undefined/);
});

const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const updates = async () =>
  (await requests(PREFERENCES))
    .filter(({ method }) => method === 'POST')
    .map(({ body }) => ({
      on: body?.notification_groups_to_enable,
      off: body?.notification_groups_to_disable,
    }));

async function inSystemSettings(page: Page, isAllowed: boolean) {
  await page.getByLabel('Allow notifications').setChecked(isAllowed);
  await page.getByText('Back to the app').click();
}

test('preferences are saved, survive failures, and follow the permission', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-account').click();
  await control('faults', { path: PREFERENCES, status: 500, body: { detail: 'Down' } });
  await byId(page, 'notification-banner').click();
  await readToast(page, ERROR);
  await byId(page, 'page-back-btn').click();
  await byId(page, 'notification-preferences-nav-btn').click();

  await toggle(page, 'Offers').click();
  await control('faults', { path: PREFERENCES, method: 'POST', status: 200, body: { success: false } });
  await byId(page, 'update-preferences-btn').click();
  await readToast(page, 'Oops, something went wrong');
  await whileUnanswered({ path: PREFERENCES, method: 'POST' }, () =>
    byId(page, 'update-preferences-btn').dblclick(),
  );
  await readToast(page, 'Saved Successfully');
  assert.deepEqual((await updates()).slice(1), [{ on: [1, 12, 13, 2], off: [11] }]);

  await page.reload();
  await byId(page, 'tab-account').click();
  await byId(page, 'notification-preferences-nav-btn').waitFor();
  assert.equal(await byId(page, 'notification-banner').count(), 0);
  await byId(page, 'notification-preferences-nav-btn').click();
  assert.equal(await toggle(page, 'Offers').isChecked(), true);

  for (const isAllowed of [false, true]) {
    await toggle(page, 'Turn on notifications?').click();
    await byId(page, 'go-to-setting-btn').click();
    await inSystemSettings(page, isAllowed);
    await toggle(page, 'Lead insights')
      .and(page.locator(isAllowed ? ':checked:enabled' : ':not(:checked):disabled'))
      .waitFor();
  }
  const all = [1, 11, 12, 13, 2];
  await becomes(
    async () => (await updates()).slice(2),
    [
      { on: [], off: all },
      { on: all, off: [] },
    ],
  );
});

test('preferences that are opened again before they are saved show what was chosen, or what holds', async () => {
  const page = await open({ as: DEALER, prepare: page => page.clock.install() });
  const openAgain = async () => {
    await byId(page, 'page-back-btn').click();
    await byId(page, 'notification-preferences-nav-btn').click();
    // For so long any request would wait for the one before it.
    await page.clock.fastForward(3000);
  };
  await byId(page, 'tab-account').click();
  await byId(page, 'notification-preferences-nav-btn').click();

  for (const fault of [{}, { status: 403, body: { detail: 'Not allowed' } }]) {
    await toggle(page, 'Offers').click();
    await whileUnanswered({ path: PREFERENCES, method: 'POST', ...fault }, async () => {
      await byId(page, 'update-preferences-btn').click();
      await openAgain();
    });
    await readToast(page, fault.status ? 'Oops, something went wrong' : 'Saved Successfully');
    await toggle(page, 'Offers').and(page.locator(':checked')).waitFor();
  }
});

test('a permission that has changed in the time of another user leaves the settings alone', async () => {
  const page = await open({ as: DEALER });
  const openPreferences = async () => {
    await byId(page, 'tab-account').click();
    await byId(page, 'notification-preferences-nav-btn').click();
    await toggle(page, 'Offers').waitFor();
  };
  await page.evaluate(() => localStorage.setItem('system-denies-notifications', 'yes'));
  await openPreferences();
  // The device keeps what it knows of the permission, which is granted again.
  await changeUser(page, 'credits@sandbox.example');
  await openPreferences();
  assert.equal(await toggle(page, 'Turn on notifications?').isChecked(), true);
  assert.deepEqual(await updates(), []);
});

test('a device is asked about notifications once', async () => {
  const page = await open({ as: DEALER, isNewDevice: true });
  await page.getByText('Go to preferences').click();
  await toggle(page, 'Offers').waitFor();
  assert.deepEqual(await updates(), []);

  await page.evaluate(wasAsked => {
    localStorage.removeItem(wasAsked);
    localStorage.setItem('system-denies-notifications', 'yes');
  }, stored('notification-permission'));
  await page.reload();
  await page.getByText('Enable notifications').click();
  await inSystemSettings(page, false);
  await page.getByText('You can turn on notifications later').waitFor();

  await page.reload();
  await byId(page, 'notification-btn').click();
  await row(page, 0).waitFor();
  assert.equal(await byId(page, 'notification-modal-close').count(), 0);
});
