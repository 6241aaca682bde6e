import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, stayAway, useApp } from './support/app';
import { openNegotiation } from './support/auctions';
import { pull, putFingerOn, tapInARow } from './support/finger';
import { showListings } from './support/listings';
import { allDrawn, becomes, until } from './support/waiting';

const { open, control, whileUnanswered } = useApp();

const DEALER = 'dealer@sandbox.example';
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
  const page = await open({ as: 'bidder@sandbox.example' });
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
