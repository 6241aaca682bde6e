import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { byId, shown, stayAway, useApp } from './support/app';
import { openAuction, openNegotiation } from './support/auctions';
import { fillInPickUp } from './support/booking';
import { allTappable, doubleTap, pull, putFingerOn, tapInARow, touch } from './support/finger';
import { showListings } from './support/listings';
import { allDrawn, becomes, until } from './support/waiting';

const { open, control, requests, whileUnanswered } = useApp();

const DEALER = 'dealer@sandbox.example';
const BIDDER = 'bidder@sandbox.example';
const LISTINGS = '/dealer/v2/listing/?';

test('a tab opens however long it is held, at home and in the auctions', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-account').click({ delay: 700 });
  await byId(page, 'account-screen').waitFor();
  await byId(page, 'tab-overview').click();
  await byId(page, 'auction-banner').click();
  await byId(page, 'auction-bar-alerts').click({ delay: 700 });
  await byId(page, 'auction-alerts').waitFor();
});

test('a tap counts when the code of something else arrives in the middle of it', async () => {
  let letChartCome!: () => void;
  const mayCome = new Promise<void>(resolve => (letChartCome = resolve));
  const page = await open({
    as: DEALER,
    prepare: each => each.route(/AreaChart/, route => mayCome.then(() => route.continue())),
  });
  await page.getByText('Click conversion').waitFor();
  const finger = await putFingerOn(page, byId(page, 'tab-account'));
  letChartCome();
  await byId(page, 'performance-chart').waitFor();
  await finger.end();
  await byId(page, 'account-screen').waitFor();
});

test('the second tap of a double one leaves the sheet open that the first has opened, however long it lasts', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-LeadsScreen').click();
  await allDrawn(page);
  const sort = byId(page, 'sort-lead-chip');
  await sort.click({ trial: true });
  const { x, y } = (await sort.boundingBox())!;
  const fingers = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchEnd') =>
    fingers.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: x + 10, y: y + 10 }],
    });
  // Sent at once, so that the second comes right after the first however slow the page is.
  await Promise.all([send('touchStart'), send('touchEnd'), send('touchStart')]);
  await page.waitForTimeout(500);
  await send('touchEnd');
  await page.getByText('Oldest to newest').click();
});

/** What a finger on this spot would press, as soon as something else is there, or has gone. */
async function pressedUnder(target: Locator, testID: string, isThere = true) {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const struck = target
    .page()
    .waitForFunction(
      ([name, there, left, top]) =>
        Boolean(document.querySelector(`[data-testid="${name}"]`)) === there &&
        (document.elementFromPoint(left, top)?.getAttribute('data-testid') ?? 'something'),
      [testID, isThere, x + width / 2, y + height / 2] as const,
    );
  return { name: () => struck.then(each => each.jsonValue()) };
}

test('a second tap presses nothing that the first has brought up: a price, the end of a form, the list behind a panel', async () => {
  const phone = await open({ as: DEALER });
  await byId(phone, 'performance-overview-export-btn').first().click();
  const submit = byId(phone, 'performance-overview-export-submit-btn');
  const done = await pressedUnder(submit, 'performance-overview-export-done-btn');
  await submit.click();
  assert.equal(await done.name(), 'finger-guard');
  await byId(phone, 'performance-overview-export-done-btn').click();

  const { row } = await showListings(phone);
  await (await row(1)).click();
  const refresh = byId(phone, 'onepackage-refresh-vas-action-card');
  const price = await pressedUnder(refresh, 'ops-detail-sheet-apply-btn');
  await whileUnanswered({ path: '/dealer/v2/credits-required/' }, async () => {
    await refresh.click();
    await byId(phone, 'finger-guard').first().waitFor();
    await allTappable(phone);
  });
  assert.equal(await price.name(), 'finger-guard');

  const desk = await open({ as: DEALER, desk: true });
  for (const button of ['tab-listings', 'lpv-filter-btn']) await byId(desk, button).click();
  const show = byId(desk, 'filters-show-results-btn');
  const list = await pressedUnder(show, 'filters-show-results-btn', false);
  await show.click();
  assert.equal(await list.name(), 'finger-guard');
});

/** A real tap, whose place it tells. */
async function tap(target: Locator) {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const [left, top] = [x + width / 2, y + height / 2];
  await target.page().touchscreen.tap(left, top);
  return [left, top] as const;
}

test('a third of a second after a tap its spot takes the next touch, be it a flick or "Back" once more', async () => {
  const page = await open({ as: BIDDER, prepare: each => each.clock.install() });
  // However slow the machine is, so much time has passed on the page.
  const wait = () => page.clock.runFor(300);
  const [x, y] = await tap(byId(page, 'auction-card-90401'));
  await byId(page, 'auction-page').waitFor();
  await wait();
  const finger = await touch(page, x, y);
  await finger.to(y - 150);
  await finger.end();
  await until(() => byId(page, 'auction-page').evaluate(({ scrollTop }) => scrollTop));

  await openAuction(page, 90413);
  await fillInPickUp(page);
  const spot = await tap(shown(page, 'auction-back'));
  await byId(page, 'booking-page-2').waitFor();
  await wait();
  await page.touchscreen.tap(...spot);
  await byId(page, 'booking-page-1').waitFor();
});

test('nothing is answered unread by quick taps: neither what a seller asks, nor what a user may do', async () => {
  // Here the button that accepts lies where the one was that has opened the sheet.
  const bidder = await open({ as: BIDDER, context: { viewport: { width: 360, height: 640 } } });
  await byId(bidder, 'auction-card-90401').waitFor();
  await openNegotiation(bidder, 73012);
  await until(() => byId(bidder, 'negotiation-accept').isEnabled());
  await doubleTap(byId(bidder, 'negotiation-accept'), { apart: 600 });
  await byId(bidder, 'auction-sheet-confirm').click({ trial: true });

  const dealer = await open({ as: DEALER });
  for (const button of ['tab-account', 'manage-users-btn']) await byId(dealer, button).click();
  await byId(dealer, 'edit-user-btn').first().click();
  await doubleTap(byId(dealer, 'user-next-action-btn'), { apart: 600 });
  await byId(dealer, 'user-next-action-btn').getByText('Confirm').click({ trial: true });

  const answers = [
    ...(await requests('/api/auction/negotiations/')),
    ...(await requests('/dealer/v1/accounts/')),
  ];
  assert.deepEqual(
    answers.filter(({ method }) => method !== 'GET'),
    [],
  );
});

const ticked = (page: Page) =>
  page
    .getByTestId(/^listings-ad-item-/)
    .evaluateAll(cars =>
      cars.flatMap((car, place) => (car.getAttribute('aria-pressed') === 'true' ? place : [])),
    );

test('whoever ticks two cars in a row never ticks another, nor buys for the first', async () => {
  const page = await open({ as: DEALER });
  await showListings(page);
  await byId(page, 'listings-header-active-bulk-selection').click();
  const car = (place: number) => page.getByTestId(/^listings-ad-item-/).nth(place);
  // The panel with the products comes up over the lower one.
  await tapInARow(car(0), car(2));
  await becomes(() => ticked(page), [0]);
  await tapInARow(car(1), car(0));
  await becomes(() => ticked(page), [1]);
  assert.equal(await page.locator('[aria-modal]').count(), 0);
});

for (const [cause, begin] of [
  ['a pull', pull],
  ['a long absence', (page: Page) => stayAway(page, '02:00:00')],
] as const)
  test(`cars stand still while they are selected: what ${cause} has asked for comes afterwards`, async () => {
    let isSold = false;
    const page = await open({
      as: DEALER,
      prepare: async each => {
        await each.clock.install();
        await each.route(/\/dealer\/v2\/listing\/\?/, async route => {
          const answer = await route.fetch();
          const { listings, ...others } = await answer.json();
          return route.fulfill({
            response: answer,
            json: { ...others, listings: listings.slice(Number(isSold)) },
          });
        });
      },
    });
    await showListings(page);
    await allDrawn(page);
    const first = (await page
      .getByTestId(/^listings-ad-item-/)
      .first()
      .getAttribute('data-testid'))!;

    isSold = true;
    await whileUnanswered({ path: LISTINGS }, async () => {
      await begin(page);
      await byId(page, 'listings-header-active-bulk-selection').click();
    });
    await allDrawn(page);
    await byId(page, first).click();
    assert.deepEqual(await ticked(page), [0]);
    await byId(page, 'ad-bottomsheet-cancel-btn').click();
    await byId(page, first).waitFor({ state: 'detached' });
  });

test('who was deleted has left when the answer is there, and the next one is not taken for another', async () => {
  const page = await open({ as: DEALER });
  for (const button of ['tab-account', 'manage-users-btn']) await byId(page, button).click();
  const names = () => page.getByTestId(/^user-row-/).evaluateAll(rows => rows.map(row => row.textContent));
  const bin = byId(page, 'delete-user-btn').first();
  await bin.click();
  const [first, ...others] = await names();
  await page.getByRole('dialog').getByText(first!.slice(0, 4)).waitFor();
  await whileUnanswered({ path: '/dealer/v1/accounts/employee_list/' }, async () => {
    await byId(page, 'dialog-delete-confirm-employee-btn-btn').click();
    await page.getByText('User account deleted successfully.').waitFor();
    assert.deepEqual(await names(), others);
  });
});

test('what the seller says takes no tap that was meant for the sheet in front of it', async () => {
  const page = await open({ as: BIDDER });
  await byId(page, 'auction-card-90401').waitFor();
  await openNegotiation(page, 73012);
  await until(() => byId(page, 'negotiation-accept').isEnabled());
  await byId(page, 'negotiation-counter').click();
  const confirm = byId(page, 'auction-sheet-confirm');
  await confirm.click({ trial: true });
  const { x, y, width, height } = (await confirm.boundingBox())!;
  // What lies there as soon as the sheet has gone.
  const struck = page.waitForFunction(
    ([left, top]) =>
      !document.querySelector('[data-testid=auction-sheet-confirm]') &&
      document.elementFromPoint(left!, top!)?.getAttribute('data-testid'),
    [x + width / 2, y + height / 2],
  );
  await control('auction', { id: 90408, sellerOffer: 92_000 });
  assert.equal(await (await struck).jsonValue(), 'finger-guard');
});
