import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { openAuction, openNegotiation } from './support/auctions';
import { reachRoute } from './support/services';
import { until } from './support/waiting';

const { open, control, requests, asked, whileUnanswered } = useApp();

const NEGOTIATIONS = '/api/auction/negotiations';
const OFFERS = '/api/auction/negotiation_offers';

async function openHome() {
  const page = await open({ as: 'bidder@sandbox.example' });
  await byId(page, 'auction-card-90401').waitFor();
  return page;
}

const says = (page: Page, testID: string, text: string | RegExp) =>
  byId(page, testID).filter({ hasText: text, visible: true }).first().waitFor();
const confirm = (page: Page) => byId(page, 'auction-sheet-confirm');
const sheetGone = (page: Page) => confirm(page).waitFor({ state: 'detached' });

test('bidder and seller haggle until the car can be booked', async () => {
  const page = await openHome();
  await openNegotiation(page, 73012);
  await says(page, 'negotiation-quote', "SELLER'S OFFERAED 92,500");
  await until(() => byId(page, 'negotiation-accept').isEnabled());

  await byId(page, 'negotiation-counter').click();
  await byId(page, 'amount').fill('88,001');
  await confirm(page).click();
  await says(page, 'auction-toast-error', 'Amount must be greater than current offer');
  await sheetGone(page);
  assert.deepEqual(await requests(OFFERS), []);

  await byId(page, 'negotiation-counter').click();
  await byId(page, 'amount').fill('٩٥٬٠٠٠٫٠٠');
  // The second digit is put right.
  for (const key of [...Array<string>(',000.00'.length).fill('ArrowLeft'), 'Backspace', '0']) {
    await byId(page, 'amount').press(key);
  }
  await whileUnanswered({ path: OFFERS }, () => confirm(page).dblclick());
  await says(page, 'offer-mine', 'AED 90,000');
  await sheetGone(page);
  assert.ok(await byId(page, 'negotiation-accept').isDisabled());
  assert.equal(await byId(page, 'negotiation-quote').count(), 0);
  assert.deepEqual(
    (await requests(OFFERS)).map(({ body }) => body?.negotiation_offer),
    [
      {
        owner_id: 4187,
        amount: 90_000,
        negotiation_offer_type: 'Buying',
        negotiation_id: 73012,
        owner_type: 'AuctionUser',
        user_type: 'Bidder',
      },
    ],
  );

  // The seller thinks again while the bidder is about to answer.
  const acceptances = async () => (await requests(`${NEGOTIATIONS}/73012`)).length;
  await control('auction', { id: 90408, sellerOffer: 91_000 });
  for (const [answer, price] of [
    ['counter', 91_500],
    ['accept', 92_000],
  ] as const) {
    await byId(page, `negotiation-${answer}`).click();
    await confirm(page).waitFor();
    await control('auction', { id: 90408, sellerOffer: price });
    await sheetGone(page);
    await says(page, 'negotiation-quote', `AED ${price.toLocaleString('en')}`);
  }

  // The seller asks more while the app makes sure that nothing has changed.
  const looks = (await requests(`${NEGOTIATIONS}?`)).length;
  await whileUnanswered({ path: `${NEGOTIATIONS}?`, done: true }, async () => {
    await byId(page, 'negotiation-accept').click();
    await says(page, 'price-to-accept', 'AED 92,000');
    await confirm(page).click();
    await asked(`${NEGOTIATIONS}?`, looks + 1);
    await control('auction', { id: 90408, sellerOffer: 95_000 });
    await says(page, 'negotiation-quote', 'AED 95,000');
  });
  await says(page, 'auction-toast-error', 'Not sent');
  assert.equal(await acceptances(), 0);

  // The line dies without being closed, and the seller asks more.
  await byId(page, 'negotiation-accept').click();
  await confirm(page).waitFor();
  await control('disconnect', { silentForMs: 600_000 });
  await control('auction', { id: 90408, sellerOffer: 99_000 });
  // On a slow machine the line's death is noticed first: the button is grey until the new price closes the sheet.
  await confirm(page)
    .click({ timeout: 5000 })
    .catch(() => {});
  await sheetGone(page);
  await says(page, 'negotiation-quote', 'AED 99,000');
  assert.equal(await acceptances(), 0);
  await until(() => byId(page, 'negotiation-accept').isEnabled());

  // The line breaks while the bidder makes up his mind.
  await control('faults', { path: `${NEGOTIATIONS}/73012`, body: { success: false, message: 'Not now' } });
  await byId(page, 'negotiation-accept').click();
  await confirm(page).waitFor();
  await control('disconnect', { forMs: 600_000 });
  await until(() => confirm(page).isDisabled());
  await control('disconnect');
  await confirm(page).click();
  await says(page, 'auction-toast-error', 'Not now');
  await sheetGone(page);

  // The acceptance is taken, and its answer lost.
  await byId(page, 'negotiation-accept').click();
  const lost = { path: `${NEGOTIATIONS}/73012`, done: true, status: 504 };
  await whileUnanswered(lost, () => confirm(page).dblclick());
  await says(page, 'negotiation-quote', 'ACCEPTED OFFERAED 99,000');
  await page.getByText('Awaiting seller’s acknowledgement').waitFor();
  assert.equal(await acceptances(), 2);

  await control('auction', { id: 90408, settle: 'won' });
  await says(page, 'offer-sellers', /Accepted.*99,000/);
  await says(page, 'negotiation-next', 'Book Car Now');
  await byId(page, 'negotiation-next').click();
  await reachRoute(page, 'AUCTION/CarBooking');
});

test('a negotiation ends while it is open, and leads back to the live auctions', async () => {
  const page = await openHome();
  await byId(page, 'auction-tab-Negotiations').click();
  const thread = byId(page, 'negotiation-thread').filter({ visible: true });

  await openNegotiation(page, 73013);
  await byId(page, 'negotiation-counter').click();
  await confirm(page).waitFor();
  await control('auction', { id: 90409, settle: 'rejected' });
  await sheetGone(page);
  await thread.getByText('You have rejected the offer').waitFor();
  await says(page, 'offer-mine', /Rejected.*90,000/);
  assert.equal(await thread.getByTestId('admin-fee').count(), 0);

  await openNegotiation(page, 73012);
  await says(page, 'negotiation-quote', 'AED 92,500');
  await control('auction', { id: 90408, settle: 'timeout' });
  await thread.getByText('The negotiation has been timed out').waitFor();
  assert.equal(await thread.getByTestId('negotiation-quote').count(), 0);
  await says(page, 'admin-fee', 'AED');

  await byId(page, 'negotiation-next').filter({ visible: true }).click();
  await page.getByRole('tab', { name: 'Live', selected: true }).waitFor();
  // That held once: the next return finds the page that was left.
  await byId(page, 'auction-tab-Upcoming').click();
  await byId(page, 'auction-bar-alerts').click();
  await byId(page, 'auction-bar-auctions').click();
  await page.getByRole('tab', { name: 'Upcoming', selected: true }).waitFor();
});

test('an auction that a push has left below gives way to the one that is asked for', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'auction-banner').waitFor();
  await openAuction(page, 90402, { item: { id: 90402 } });
  await byId(page, 'auction-price').waitFor();
  await control('push', { gcm_webUrl: 'ziredoded://auctiontabs' });
  await byId(page, 'auction-card-90401').click();
  await says(page, 'auction-price', 'AED 42,000');
});

test('the list opens a thread; one that cannot be loaded shows no amounts', async () => {
  const page = await openHome();
  await byId(page, 'auction-bar-more').click();
  await byId(page, 'more-negotiations').click();
  const rows = byId(page, 'negotiation-list').getByTestId(/^negotiation-card-/);
  const thread = byId(page, 'negotiation-thread').filter({ visible: true });
  await rows.first().waitFor();

  await control('faults', { path: `${NEGOTIATIONS}?`, status: 502, text: '<html>' });
  await rows.first().click();
  await thread.getByTestId('auction-retry').waitFor();
  assert.doesNotMatch(await thread.innerText(), /AED/);
  await thread.getByTestId('auction-retry').click();
  await byId(page, 'offer-mine').first().waitFor();

  await control('realtime', { path: 'auctions/90418/won_offer/booking', value: null });
  await openNegotiation(page, 73022);
  await says(page, 'negotiation-next', 'View Booking Expenses');
  await byId(page, 'negotiation-next').filter({ visible: true }).click();
  await reachRoute(page, 'CarBookingDetailPage');
});
