import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { byId, useApp } from './support/app';
import { goBack, listeners, titled } from './support/auctions';
import { scrollTo, scrollUntil } from './support/finger';
import { reachRoute } from './support/services';
import { atRest, becomes, comesInSight, until } from './support/waiting';

const { open, control, requests, asked } = useApp();

const BIDDER = 'bidder@sandbox.example';
const ALERTS = '/api/notifications/my_notifications';

const card = (page: Page, id: number) => byId(page, `auction-card-${id}`);

test('the lists follow the auction house, and stop listening when the dealer leaves', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'auction-banner').click();
  for (const title of ['Live (34)', 'Upcoming (13)', 'Negotiations (15)']) await titled(page, title);
  assert.ok(
    !(await listeners(page)).includes('negotiations'),
    'Nobody listens to the amounts of all bidders',
  );

  await control('auction', { id: 90401, rivalBid: 45_000 });
  await card(page, 90401).getByTestId('price-neutral').getByText('AED 45,000').waitFor();

  // With the banner, four taps make a bid.
  await card(page, 90401).click();
  await byId(page, 'place-bid').first().click();
  await byId(page, 'auction-sheet-confirm').click();
  await byId(page, 'auction-sheet-confirm').waitFor({ state: 'detached' });
  await goBack(page);
  await card(page, 90401).getByTestId('price-leading').getByText('AED 45,500').waitFor();

  await card(page, 90452).getByTestId('price-leading').waitFor();
  await control('auction', { id: 90452, rivalBid: 60_000 });
  await card(page, 90452).getByTestId('price-outbid').getByText('AED 60,000').waitFor();

  await control('auction', { id: 90421, endInSeconds: 1 });
  await titled(page, 'Live (33)');
  await control('auction', { id: 90404, startInSeconds: 0 });
  await titled(page, 'Upcoming (12)');
  await card(page, 90404).getByTestId('price-neutral').waitFor();

  // Whoever reads further down is not moved on.
  const inSight = card(page, 90505);
  await scrollUntil(page, () => inSight.isVisible());
  await scrollTo(page, inSight);
  await atRest(page);
  const { y } = (await inSight.boundingBox())!;
  await control('auction', { id: 90402, endInSeconds: 1 });
  await titled(page, 'Live (33)');
  assert.equal((await inSight.boundingBox())!.y, y);

  await byId(page, 'auction-tab-Negotiations').click();
  const pending = byId(page, 'negotiation-card-73062');
  await scrollUntil(page, () => pending.getByText('Pending').isVisible());
  await control('auction', { id: 90458, settle: 'rejected' });
  await pending.getByText('Rejected').click();
  await reachRoute(page, 'AUCTION/OfferDetail');
  await goBack(page);

  await byId(page, 'auction-back').click();
  await byId(page, 'tab-listings').waitFor();
  await until(async () => (await listeners(page)).length === 0);
});

for (const language of ['en', 'ar'] as const)
  test(`the list of a later page lies within all its parents, or Android would not scroll it (${language})`, async () => {
    const page = await open({ as: BIDDER, language });
    await byId(page, 'auction-tab-Negotiations').click();
    const list = byId(page, 'auction-list-negotiations');
    await comesInSight(list);
    const elsewhere = await list.locator('xpath=ancestor::*').evaluateAll(parents =>
      parents
        .filter(parent => {
          const { left, right, width } = parent.getBoundingClientRect();
          return width > 0 && (right < innerWidth / 2 || left > innerWidth / 2);
        })
        .map(({ outerHTML }) => outerHTML.slice(0, 200)),
    );
    assert.deepEqual(elsewhere, []);
  });

test('at a desk two cards stand in a row, and a wheel beside them scrolls the list, and the car', async () => {
  const page = await open({ as: BIDDER, desk: true });
  const [first, second] = [card(page, 90401), card(page, 90402)];
  await second.waitFor();
  const top = async (of = first) => (await of.boundingBox())!.y;
  const before = await top();
  assert.equal(await top(second), before);
  await page.mouse.move(20, 450);
  await page.mouse.wheel(0, 50);
  await until(async () => (await top()) === before - 50);

  const fifth = card(page, 90452);
  await page.mouse.wheel(0, (await top(fifth)) - before);
  await until(async () => (await top(fifth)) === before);
  // The app hears a moment later where the list has come to rest. Nothing on the page shows that it has.
  await page.waitForTimeout(200);
  for (const width of [1024, 1440]) {
    await page.setViewportSize({ width, height: 900 });
    await becomes(async () => (await fifth.boundingBox())?.y, before);
  }
  await page.mouse.wheel(0, -2000);
  await until(async () => (await top()) === before);

  await second.click();
  const pictures = byId(page, 'auction-carousel');
  await pictures.waitFor();
  await page.mouse.move(20, 450);
  await page.mouse.wheel(0, 50);
  await until(async () => (await top(pictures)) === -50);
});

test('an alert that was left waiting opens once, and a bidder who is no dealer leaves to the accounts', async () => {
  const page = await open({ as: BIDDER });
  await card(page, 90401).waitFor();
  await page.evaluate(() =>
    localStorage.setItem('NOTIFICATION_DATA', JSON.stringify({ notification_id: 33_001, auction_id: 90403 })),
  );
  await page.reload();
  await reachRoute(page, 'AUCTION/OfferDetail');
  await until(() => page.evaluate(() => localStorage.getItem('NOTIFICATION_DATA') === 'null'));

  await page.reload();
  await card(page, 90401).waitFor();
  await byId(page, 'auction-back').click();
  await byId(page, 'select-account-btn').waitFor();
});

test('after a bad minute the sign-on, the database and the currency come back without a restart', async () => {
  const SIGN_ON = '**/external/auction/auth';
  const TENANT = '**/current/public_details';
  const DATABASE_SIGN_IN = '/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword';
  const down = (route: Route) => route.fulfill({ status: 502, body: '<html>' });
  const page = await open({
    as: 'dealer@sandbox.example',
    prepare: async tab => {
      await tab.route(SIGN_ON, down);
      await tab.route(TENANT, down);
    },
  });
  await byId(page, 'auction-banner').click();
  const retry = byId(page, 'auction-list-live').getByTestId('auction-retry');
  await retry.waitFor();
  await page.getByRole('tab', { name: 'Live', exact: true }).waitFor();

  await page.unroute(SIGN_ON);
  await control('faults', {
    path: DATABASE_SIGN_IN,
    status: 400,
    body: { error: { code: 400, message: 'INVALID_PASSWORD' } },
  });
  await retry.click();
  await asked(DATABASE_SIGN_IN);
  await retry.click();
  await card(page, 90401).waitFor();
  assert.doesNotMatch(await card(page, 90401).innerText(), /AED/);

  await page.unroute(TENANT);
  await card(page, 90401).click();
  await byId(page, 'auto-bid').first().waitFor();
  await goBack(page);
  await card(page, 90401).getByText('AED').first().waitFor();
});

test('alerts page on after a failure, and each kind opens what it is about', async () => {
  const page = await open({ as: BIDDER });
  const alerts = byId(page, 'auction-alerts');
  await control('faults', { path: ALERTS, status: 502, text: '<html>' });
  await byId(page, 'auction-bar-alerts').click();
  await alerts.getByTestId('auction-retry').click();

  const alert = (heading: string) =>
    alerts
      .getByTestId(/^auction-alert-/)
      .filter({ hasText: heading })
      .first();
  // It is near the top: a list drops the rows that it has been scrolled away from.
  await alert('Auction withdrawn').click();
  await byId(page, 'view-live-auctions').click();
  await card(page, 90401).waitFor();
  await byId(page, 'auction-bar-alerts').click();

  const kinds = [
    ['You have been outbid', 'AUCTION/OfferDetail'],
    ['Relationship manager assigned', 'ProfileDetailScreen'],
    ['Negotiation started', 'NEGOTIATIONS_DETATL_SCREEN'],
  ] as const;
  for (const [heading, screen] of kinds) {
    await alert(heading).getByTestId('unread-dot').waitFor();
    await alert(heading).click();
    await reachRoute(page, screen);
    await goBack(page);
    await alert(heading).getByTestId('unread-dot').waitFor({ state: 'detached' });
  }

  await control('faults', { path: `${ALERTS}?page=2`, body: { success: false, message: 'Come back later' } });
  await scrollUntil(page, () => alerts.getByTestId('auction-retry').isVisible());
  await alerts.getByTestId('auction-retry').click();
  await scrollUntil(page, async () => (await requests(`${ALERTS}?page=3`)).length);
  const pages = (await requests(ALERTS)).map(({ query }) => query.page);
  assert.deepEqual(pages.slice(0, 5), ['1', '1', '2', '2', '3']);
});
