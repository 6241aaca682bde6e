import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { DAY, displayDate } from '../sandbox/world/dates';
import { byId, useApp } from './support/app';
import { allTappable, swipe } from './support/finger';
import {
  balanceBecomes,
  balanceOf,
  dialogButton,
  figureOf,
  readResult,
  showListings,
  tapTwice,
} from './support/listings';
import { stored } from './support/session';
import { becomes, readToast, until } from './support/waiting';

const { open, control, requests, asked } = useApp();

const DEALER = 'dealer@sandbox.example';
const QUOTE = '/dealer/v2/credits-required/';
const PREMIUM = '/dealer/vas/v1/premium/';
const AUTOMATIC = '/dealer/v2/auto-vas/';

const apply = (page: Page) => byId(page, 'ops-detail-sheet-apply-btn');
/** The place of a car that can have no product. */
const RESERVED = 6;
const price = (page: Page) => figureOf(byId(page, 'ops-detail-required-credits'));
const in30Days = () => Date.now() + 30 * DAY;
const bodies = async (path: string) => (await requests(path)).map(({ body }) => body);

test('premium for seven ads: six get it and only those are paid for; the rating is asked after it', async () => {
  const regular = [
    stored('rating_popup_info_payload'),
    JSON.stringify({ [DEALER]: { mainCounter: 20 } }),
  ] as const;
  const page = await open({ as: DEALER });
  const { cars, row, select } = await showListings(page);
  await page.evaluate(([key, value]) => localStorage.setItem(key, value), regular);
  const before = await balanceOf(page);
  const places = [1, 2, 4, RESERVED, 8, 9, 11];
  await select(...places);

  const quote = page.waitForResponse(new RegExp(QUOTE));
  await byId(page, 'ad-bottomsheet-premium-btn').click();
  const { detailed_credit_summary } = await (await quote).json();
  const refusedPrice = detailed_credit_summary[places.indexOf(RESERVED)]['onepackage-premium_ads'];
  const total = await price(page);
  assert.equal(await figureOf(apply(page)), total);
  await page.getByText('See Listing Breakdown').click();
  await byId(page, 'ops-detail-sheet').getByText('Patrol').waitFor();
  // On a small phone the rest scrolls, and the button stays whole.
  const window = page.viewportSize()!;
  await page.setViewportSize({ width: 320, height: 568 });
  await becomes(
    () => apply(page).evaluate(button => button.getBoundingClientRect().bottom < innerHeight),
    true,
  );
  await byId(page, 'ops-detail-vas-switch').click();
  // The large layout, and back: what was chosen stays chosen.
  await page.setViewportSize({ width: 1440, height: 900 });
  await byId(page, 'ops-detail-sheet-enable-disable-btn').waitFor();
  await page.setViewportSize(window);
  await byId(page, 'ops-detail-sheet-enable-disable-btn').waitFor({ state: 'detached' });
  await tapTwice(apply(page));

  await readResult(page, 'Uh oh! 1/7 listings could not be marked Premium.');
  await byId(page, 'dialog-rating-dialog-not-now-btn-btn').click();
  await balanceBecomes(page, before - total + refusedPrice);
  const ids = places.map(place => `${cars[place]!.legacy_id}`);
  assert.deepEqual(await bodies(PREMIUM), [{ ids, auto_apply: true }]);
  await (await row(8)).getByText('Premium').waitFor();
  assert.equal(await (await row(RESERVED)).getByText('Premium').count(), 0);
  await byId(page, 'select-mode-panel').waitFor({ state: 'detached' });
});

test('a product that the only chosen ad cannot have is refused with the reason', async () => {
  const page = await open({ as: DEALER });
  const { select } = await showListings(page);
  await select(RESERVED);
  await byId(page, 'ad-bottomsheet-premium-btn').click();
  await apply(page).click();
  await readResult(page, 'A reserved car cannot be promoted.');
});

test('what applies itself is switched off and on, and so is the renewal; nothing is paid for that', async () => {
  const page = await open({ as: DEALER });
  const { cars, row } = await showListings(page);
  const before = await balanceOf(page);
  await (await row(0)).click();

  const toggle = async (product: string, button: string, result: string) => {
    await byId(page, `onepackage-${product}-vas-action-card`).click();
    await apply(page).getByText(button).click();
    await readResult(page, `You have successfully ${result}.`);
  };
  const premium = byId(page, 'onepackage-premium_ads-vas-action-card');
  await toggle('premium_ads', 'Disable', 'disabled Auto Apply');
  await premium.getByText('Expires on').waitFor();
  assert.equal((await requests(QUOTE)).length, 0);
  await toggle('premium_ads', 'Enable', 'enabled Auto Apply');
  await premium.getByText('Auto-applies').waitFor();
  await toggle('renew', 'Disable', 'disabled Auto Renew');
  await toggle('renew', 'Enable', 'enabled Auto Renew');

  const target = { listing_id: `${cars[0]!.legacy_id}`, category_id: cars[0]!.object_id.split(':')[2] };
  assert.deepEqual(
    (await requests(AUTOMATIC)).map(({ method, query, body }) => [method, { ...query, ...body }]),
    ['onepackage-premium_ads', 'onepackage-renew'].flatMap(product_slug =>
      ['DELETE', 'POST'].map(method => [method, { ...target, product_slug }]),
    ),
  );
  await byId(page, 'page-back-btn').click();
  assert.equal(await balanceOf(page), before);
});

test('an ad that is paused on its page says there when it will be deleted', async () => {
  const page = await open({ as: DEALER });
  const { openMenu } = await showListings(page);
  await openMenu(1);
  await byId(page, 'listing-detail-deactivate-btn').click();
  await page.getByText('Select reason').click();
  await page.getByRole('menuitem').first().click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, /Your listing is now inactive/);
  const day = new Date(in30Days()).toLocaleDateString('en-GB', { dateStyle: 'long', timeZone: 'Asia/Dubai' });
  await byId(page, 'paused-listing').getByText(day).waitFor();
});

test('a paused ad is published again, once there is a quote and there are credits for it', async () => {
  const page = await open({ as: DEALER });
  const { cars, row } = await showListings(page);
  const activate = byId(page, 'activate-action');
  await swipe(page, await row(3), 120);

  await control('faults', { path: QUOTE, status: 500, body: { unexpectedError: true } });
  await activate.click();
  await readToast(page, 'Oops, something went wrong');
  assert.equal(await byId(page, 'bottomsheet').count(), 0);
  // A covered button would be scrolled about until it is free, and a scroll closes the row.
  await allTappable(page);

  await control('credits', { email: DEALER, left: 0 });
  await activate.click();
  await page.getByText('Insufficent Credits!').waitFor();
  assert.equal(await apply(page).count(), 0);
  await byId(page, 'bottomsheet-close-btn').click();
  await byId(page, 'bottomsheet').waitFor({ state: 'detached' });
  await allTappable(page);

  await control('credits', { email: DEALER, left: 100 });
  await activate.click();
  await apply(page).getByText('Publish for').waitFor();
  const cost = await price(page);
  await byId(page, 'ops-detail-vas-switch').click();
  await apply(page).click();
  await readResult(page, 'Your listing is now active on sellvane.');
  await balanceBecomes(page, 100 - cost);
  await (await row(3)).getByText(`Auto Renews on ${displayDate(in30Days())}`).waitFor();
  assert.deepEqual(await bodies('/api/v2/used-cars/listings/unpause/'), [
    { ids: [cars[3]!.legacy_id], auto_apply: true },
  ]);
});

test('a purchase whose answer is lost is told as done; one that the back end finishes late is not paid again', async () => {
  const page = await open({ as: DEALER, prepare: page => page.clock.install() });
  const { row, select } = await showListings(page);
  const before = await balanceOf(page);
  const buyFor = async (place: number) => {
    await select(place);
    await byId(page, 'ad-bottomsheet-premium-btn').click();
    const cost = await price(page);
    await apply(page).click();
    return cost;
  };

  await control('faults', { path: PREMIUM, done: true, status: 504, body: { message: 'timeout' } });
  const first = await buyFor(1);
  await readResult(page, /^You have successfully marked/);
  await balanceBecomes(page, before - first);
  await (await row(1)).getByText('Premium').waitFor();

  await control('faults', { path: PREMIUM, held: true });
  const second = await buyFor(2);
  await asked(PREMIUM, 2);
  await page.keyboard.press('Escape');
  await page.clock.runFor(5_000);
  assert.ok(await byId(page, 'bottomsheet').isVisible());
  await page.clock.runFor(15_000);
  await readResult(page, /^No answer yet/);
  await control('release');
  await until(async () => (await requests(PREMIUM)).every(({ status }) => status));
  await byId(page, 'ad-bottomsheet-premium-btn').click();
  await apply(page).click();
  await readResult(page, /^Your first try went through/);
  await (await row(2)).getByText('Premium').waitFor();
  await byId(page, 'select-mode-panel').waitFor({ state: 'detached' });
  await balanceBecomes(page, before - first - second);
  assert.equal((await requests(PREMIUM)).length, 2);
});

test('a back end that gives up halfway: who buys for the other ads waits for a minute, and pays for no ad twice', async () => {
  const page = await open({ as: DEALER, prepare: page => page.clock.install() });
  const { row, select } = await showListings(page);
  await page.route(
    `**${PREMIUM}`,
    async route => {
      const { ids, auto_apply } = route.request().postDataJSON();
      await route.fetch({ postData: { ids: ids.slice(0, 3), auto_apply } });
      await route.fulfill({ status: 504, json: { message: 'timeout' } });
    },
    { times: 1 },
  );
  const buy = async () => {
    await byId(page, 'ad-bottomsheet-premium-btn').click();
    await apply(page).click();
  };
  await select(1, 2, 4, 8, 9, 11);
  await buy();
  await readResult(page, /^No answer yet/);
  // They say by now that they are premium.
  for (const place of [1, 2, 4]) await (await row(place)).click();
  await buy();
  await readResult(page, /^Nothing was sent now/);
  await page.clock.runFor(60_000);
  await buy();
  await readResult(page, /^You have successfully marked/);
  const wanted = (await requests(PREMIUM)).map(({ body }) => (body?.ids as string[]).length);
  assert.deepEqual(wanted, [3, 3]);
  await (await row(11)).getByText('Premium').waitFor();
});

test('who rents cars out buys the rental products, and has no car of the day', async () => {
  const page = await open({ as: 'rental@sandbox.example' });
  const { select } = await showListings(page);
  const before = await balanceOf(page);
  await select(1);
  await byId(page, 'ad-bottomsheet-featured-btn').click();
  const cost = await price(page);
  assert.equal(await byId(page, 'ad-bottomsheet-cotd-btn').count(), 0);
  await apply(page).click();
  await readResult(page, 'You have successfully marked your listing(s) as Featured.');
  await balanceBecomes(page, before - cost);
  await asked('/rental/v1/feature/');
  assert.deepEqual((await bodies('/rental/v1/credits-required/'))[0]?.product_slugs, ['rental-featured_ads']);
});
