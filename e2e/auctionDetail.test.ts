import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { goBackFrom, listeners, openAuction } from './support/auctions';
import { touch } from './support/finger';
import { reachRoute } from './support/services';
import { until } from './support/waiting';

const { open, control, asked } = useApp();

const BIDDER = 'bidder@sandbox.example';
const AUCTIONS = '/api/auction/auctions';

const scroll = (page: Page, y: number) =>
  shown(page, 'auction-page').evaluate((node, top) => void (node.scrollTop = top), y);

async function openAsBidder(auctionId: number, visit = {}) {
  const page = await open({ as: BIDDER, ...visit });
  await byId(page, 'auctions-home').waitFor();
  await openAuction(page, auctionId);
  return page;
}

const cards: [id: number, card: string, inline: RegExp, sticky: RegExp][] = [
  [90401, 'live', /Current BidAED 42,000.*Auto BidPlace Bid\*Admin fee AED/, /Current BidAED 42,000/],
  [90402, 'live', /\(My Bid\)AED 47,500.*Max Bid AED 52,000Pause/, /\(My Bid\)AED 47,500.*Pause Auto Bid/],
  [90403, 'live', /AED 61,000My Bid: AED 60,000/, /AED 61,000My Bid: AED 60,000/],
  [90404, 'upcoming', /AED 105,000Auction will go live in.*not live/, /AED 105,000Auction will go live in/],
  [90405, 'completed', /was not the highest.*AED 36,500Auction ended/, /Current BidAED 36,500Auction ended/],
  [90406, 'completed', /was the highest.*AED 71,000/, /\(My Bid\)AED 71,000.*Continue Exploring/s],
  [90407, 'negotiation-opened', /underway\.AED 83,000.*View Detail/, /\(My Bid\)AED 83,000/],
  [90408, 'negotiation-revised', /their expectationAED 92,500/, /Revised ExpectationAED 92,500/],
  [90409, 'negotiation-revised', /Seller’s ResponseAED 90,000We’ve sent/, /Seller’s ResponseAED 90,000/],
  [90410, 'negotiation-accepted', /for approval\.AED 66,000/, /ConfirmationAED 66,000/],
  [
    90411,
    'negotiation-rejected',
    /been rejectedAED [1-9].*View DetailAuction ended[^*]*$/,
    /Rejected OfferAED [1-9]/,
  ],
  [90412, 'negotiation-rejected', /been rejectedAED [1-9]/, /Rejected OfferAED [1-9]/],
  [90413, 'won', /AcceptedAED 74,000You may continue to book your car nowBook Now/, /Accepted BidAED 74,000/],
  [90414, 'booked', /successfully\.AED 97,500View Detail/, /Total AmountAED 97,500/],
  [90417, 'won', /AED 129,500.*View DetailBook Now/, /View DetailBook Now/],
];

test('a push opens each auction with its card, in the page and in the footer', async () => {
  const page = await open({ as: BIDDER });
  await byId(page, 'auctions-home').waitFor();
  for (const [id, card, inline, sticky] of cards) {
    await openAuction(page, id);
    await shown(page, `offer-card-${card}`).filter({ hasText: inline }).waitFor();
    await shown(page, `sticky-card-${card}`).filter({ hasText: sticky }).waitFor();
    await goBackFrom(page, 'auction-detail');
    await byId(page, 'auction-detail').waitFor({ state: 'detached' });
  }
});

test('from a push on the dealer side every way out leads somewhere', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'auction-banner').waitFor();
  const ways: [id: number, params: object, button: string, to: string][] = [
    [90415, { noAuction: true }, 'view-live-auctions', 'AUCTION/Tabs'],
    [90415, {}, 'view-live-auctions', 'AUCTION/Tabs'],
    [90405, {}, 'continue-exploring', 'AUCTION/Tabs'],
    [90401, {}, 'auction-back', 'AUCTION/Tabs'],
    [90458, {}, 'view-detail', 'NEGOTIATIONS_DETATL_SCREEN'],
    [90463, {}, 'book-now', 'AUCTION/CarBooking'],
    [90464, {}, 'view-detail', 'CarBookingDetailPage'],
  ];
  for (const [id, params, button, to] of ways) {
    await openAuction(page, id, params);
    await reachRoute(page, 'AUCTION/OfferDetail');
    await shown(page, 'auction-gone').or(shown(page, 'auction-detail')).getByTestId(button).first().click();
    await reachRoute(page, to);
    await control('push', { gcm_webUrl: 'ziredoded://account' });
    await shown(page, 'account-info-dealer').waitFor();
  }

  await openAuction(page, 90401, { comingFromNotification: 'true', notificationId: '77' });
  await asked('/api/notifications/77/mark_as_read');
  await shown(page, 'offer-card-live').waitFor();
  await shown(page, 'auction-carousel').waitFor();
  await shown(page, 'auction-back').click();
  await shown(page, 'account-info-dealer').waitFor();
  await until(async () => (await listeners(page)).length === 0);
});

test('the tabs follow the report, also after it has grown, and its pictures open', async () => {
  const page = await openAsBidder(90401, { language: 'ar' });
  await byId(page, 'section-carInfo').getByRole('button').click();
  await byId(page, 'report-section').first().click();
  await scroll(page, 1000);
  for (const section of ['carFeatures', 'exteriorCondition', 'carInfo']) {
    await byId(page, `section-tab-${section}`).click();
    await until(async () => Math.round((await byId(page, `section-${section}`).boundingBox())!.y) === 70);
    await page.locator(`[data-testid=section-tab-${section}][aria-selected=true]`).waitFor();
  }
  await byId(page, 'section-tab-comments').click();
  await page.locator('[data-testid=section-tab-comments][aria-selected=true]').waitFor();

  await page.locator('[data-testid=damage-marker]:not([aria-disabled])').first().click();
  await byId(page, 'auction-gallery').locator('img[src*="/pictures/"]').waitFor();
  assert.equal(await byId(page, 'auction-gallery').getByTestId('place-bid').count(), 0);
  const finger = await touch(page, 195, 300);
  await finger.to(600);
  await finger.end();
  await byId(page, 'auction-gallery').waitFor({ state: 'detached' });

  // The pictures of an auction that a push has opened do not take the place of another's.
  await scroll(page, 0);
  await byId(page, 'carousel-picture-1').click();
  await byId(page, 'auction-picture-list').waitFor();
  await openAuction(page, 90403);
  await shown(page, 'carousel-picture-1').click();
  await shown(page, 'auction-picture-list').getByText('61,000').waitFor();
  await shown(page, 'auction-back').click();
  await shown(page, 'auction-price').getByText('61,000').waitFor();
});

test('bidding needs neither the report, nor its outline, nor the pictures and the fee', async () => {
  await control('faults', { path: `${AUCTIONS}/90401/light`, status: 500 });
  await control('faults', {
    path: `${AUCTIONS}/90403/report`,
    status: 502,
    text: '<html>Bad gateway</html>',
  });
  const page = await openAsBidder(90401, {
    prepare: (fresh: Page) => fresh.route('**/inspection-outline.png', route => route.abort()),
  });
  await byId(page, 'auction-carousel').waitFor();
  await byId(page, 'section-exteriorCondition').getByText('Legend').waitFor();
  await scroll(page, 1200);
  await byId(page, 'car-outline').waitFor({ state: 'detached' });
  await byId(page, 'sticky-card-live').getByTestId('place-bid').click();
  await byId(page, 'auction-sheet-confirm').click();
  await byId(page, 'sticky-card-live').getByText('Highest Bid (My Bid)').waitFor();
  assert.equal(await byId(page, 'admin-fee').count(), 0);
  await byId(page, 'auction-header-back').click();

  await openAuction(page, 90403);
  await shown(page, 'offer-card-live').getByTestId('admin-fee').waitFor();
  await until(async () => (await byId(page, 'auction-detail').locator('[aria-busy=true]').count()) === 0);
});

test('the page stays where it was when a sheet gives the focus back to a button that is half in sight', async () => {
  const page = await openAsBidder(90401, { context: { viewport: { width: 390, height: 690 } } });
  await byId(page, 'section-exteriorCondition').waitFor();
  const place = () =>
    shown(page, 'auction-page').evaluate(node => [node.scrollTop, node.getBoundingClientRect().top]);

  for (const [offset, card] of [
    [0, 'offer-card-live'],
    [700, 'sticky-card-live'],
  ] as const) {
    await scroll(page, offset);
    const button = byId(page, card).getByTestId('place-bid');
    // As a finger does, which scrolls nothing. The bar takes it once it is in.
    const hasFocus = () =>
      button.evaluate((node: HTMLElement) => {
        node.focus({ preventScroll: true });
        return node === document.activeElement;
      });
    await until(hasFocus);
    await page.keyboard.press('Enter');
    await byId(page, 'auction-sheet-confirm').waitFor();
    await page.keyboard.press('Escape');
    await button.and(page.locator(':focus')).waitFor();
    assert.deepEqual(await place(), [offset, 0]);
  }
});
