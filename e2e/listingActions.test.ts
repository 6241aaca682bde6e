import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, useApp } from './support/app';
import { swipe } from './support/finger';
import { dialogButton, readResult, showListings, tapTwice } from './support/listings';
import { readToast, until } from './support/waiting';

const { open, control, requests, whileUnanswered } = useApp();

const CREDITS = 'credits@sandbox.example';

/** What the back end was asked to do, and to which listings. */
async function actions() {
  const seen = await requests('/api/v2/used-cars/listings/');
  return seen.map(({ path, body }) => [path.split('/').at(-2), body?.ids]);
}

test('an ad is paused for a reason and brought back by a swipe, another is deleted from its menu', async () => {
  const page = await open({ as: CREDITS });
  const { cars, row, openMenu } = await showListings(page);
  const locked = dialogButton(page, 'deactivate-confirm-disabled');
  await swipe(page, await row(1), 120);
  await byId(page, 'deactivate-action').click();
  await page.getByText('Select reason').click();
  await page.getByRole('menuitem', { name: 'Other' }).click();
  // While it fades, the menu keeps the focus.
  await page.getByRole('menu').waitFor({ state: 'detached' });
  const reason = page.getByPlaceholder('Please specify your reason');
  await reason.fill('Sold');
  await dialogButton(page, 'confirm').waitFor();
  await reason.fill('');
  assert.ok(await locked.isDisabled());
  await reason.fill('Sold');
  await tapTwice(dialogButton(page, 'confirm'));
  await readResult(page, /Your listing is now inactive/);
  await (await row(1)).getByText('Inactive').waitFor();

  await byId(page, 'activate-action').click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, 'Your listing is now active on sellvane.');
  await (await row(1)).getByText('Inactive').waitFor({ state: 'detached' });

  await openMenu(2);
  await byId(page, 'listing-detail-delete-btn').click();
  await dialogButton(page, 'cancel').click();
  await byId(page, 'more-btn-dpv').click();
  await byId(page, 'listing-detail-delete-btn').click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, 'Your listing has been deleted.');
  await page.getByText('All (56)').waitFor();
  assert.equal(await byId(page, `listings-ad-item-${cars[2]!.legacy_id}`).count(), 0);

  const [paused, deleted] = [[cars[1]!.legacy_id], [cars[2]!.legacy_id]];
  assert.deepEqual(await actions(), [
    ['pause', paused],
    ['unpause', paused],
    ['delete', deleted],
  ]);
  const events = await page.evaluate(() => window.__sellvane!.events);
  assert.deepEqual(
    events
      .filter(({ params }) => params.listing_position && params.status)
      .map(({ name, params }) => `${name} ${params.status} ${params.pagetype} ${params.listing_position}`),
    [
      'deactivate_listing confirm listings_page 1',
      'activate_listing confirm listings_page 1',
      'delete_listing cancel listings_detail 0',
      'delete_listing confirm listings_detail 0',
    ],
  );
});

test('in Arabic the swipe that deletes goes to the right', async () => {
  const page = await open({ as: CREDITS, language: 'ar' });
  const { cars, row } = await showListings(page);
  const second = await row(1);
  await swipe(page, second, 120);
  await byId(page, 'delete-action').click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, 'تم حذف إعلانك.');
  await second.waitFor({ state: 'detached' });
  assert.deepEqual(await actions(), [['delete', [cars[1]!.legacy_id]]]);
});

test('several ads are refreshed at once; a product without credits for all, or for a paused ad, is grey', async () => {
  await control('credits', { email: CREDITS, bucket: 'featured-ad-credits', left: 2 });
  await control('credits', { email: CREDITS, bucket: 'daily-credits', left: 3 });
  const page = await open({ as: CREDITS });
  const { cars, row, select } = await showListings(page);
  const refresh = byId(page, 'ad-bottomsheet-refresh-btn');
  const featured = byId(page, 'ad-bottomsheet-featured-btn');
  await select(12, 13);
  await refresh.click();
  await readToast(page, /Grayed out buttons/);
  await (await row(12)).click();
  await (await row(15)).click();
  assert.ok(await featured.isEnabled());
  await (await row(16)).click();
  assert.ok(await featured.isDisabled());

  await refresh.click();
  await page.getByText('3 credit(s) would be deducted from your balance.').waitFor();
  const figures = page.waitForResponse(/get-user-informations/);
  await whileUnanswered({ path: '/api/v2/used-cars/listings/refresh/' }, async () => {
    await dialogButton(page, 'confirm').click();
    await page.getByRole('dialog').getByRole('progressbar').waitFor();
    assert.equal(await dialogButton(page, 'cancel').count(), 0);
  });
  await readResult(page, 'You have successfully refreshed your listing(s).');
  await page.getByText('3 Listing(s) Selected').waitFor();
  await until(() => refresh.isDisabled());
  assert.deepEqual(await actions(), [['refresh', [13, 15, 16].map(place => cars[place]!.legacy_id)]]);
  const buckets: { slug: string; used: number; total: number }[] = (await (await figures).json()).agent_info
    .credits;
  const daily = buckets.find(({ slug }) => slug === 'daily-credits')!;
  assert.equal(daily.total - daily.used, 0);
});

test('an employee who may only look can press nothing', async () => {
  const page = await open({ as: 'employee@sandbox.example' });
  await byId(page, 'account=selection-2').click();
  await byId(page, 'account-selection-btn').click();
  const { row, openMenu } = await showListings(page);
  assert.equal(await byId(page, 'add-listings').count(), 0);
  await swipe(page, await row(1), -120);
  for (const action of ['edit', 'delete', 'deactivate']) {
    assert.ok(await byId(page, `${action}-action`).isDisabled(), action);
  }
  await openMenu(2);
  const entries = page.getByTestId(/^listing-detail-.*-btn$/);
  await entries.first().waitFor();
  for (const entry of await entries.all()) assert.ok(await entry.isDisabled());
});

test('an employee who may activate an ad, but buy nothing for it, cannot make it renew itself', async () => {
  const page = await open({ as: 'omar@sandbox.example' });
  await byId(page, 'account-selection-btn').click();
  const { row, select, openMenu } = await showListings(page);
  await swipe(page, await row(3), 120);
  await byId(page, 'activate-action').click();
  await byId(page, 'ops-detail-sheet-apply-btn').getByText('Publish for').waitFor();
  assert.equal(await byId(page, 'ops-detail-vas-switch').count(), 0);
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await readResult(page, 'Your listing is now active on sellvane.');

  // Nor is the back end asked for a day of such a car: it would refuse.
  await select(1);
  await byId(page, 'ad-bottomsheet-premium-btn').waitFor();
  await byId(page, 'ad-bottomsheet-cancel-btn').click();
  await openMenu(2);
  assert.ok(!(await requests('/dealer/v1/listing/')).some(({ path }) => path.includes('can-be-cotd')));
});

test('in a wide window the panel of a selection is as wide as the list', async () => {
  const page = await open({ as: CREDITS, desk: true });
  const { row } = await showListings(page);
  const first = await row(0);
  await first.click({ delay: 700 });
  const panel = (await byId(page, 'select-mode-panel').boundingBox())!;
  // Two stand side by side there.
  assert.equal(panel.width, 2 * (await first.boundingBox())!.width);
});
