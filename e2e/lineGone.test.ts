import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page, Route } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { openAuction, openNegotiation } from './support/auctions';
import { fillInPickUp } from './support/booking';
import {
  balanceBecomes,
  balanceOf,
  dialogButton,
  figureOf,
  readResult,
  showListings,
} from './support/listings';
import { askForPhotos } from './support/photography';
import { allDrawn, until } from './support/waiting';

// A lift, or a car park: the back end does the work, and then the line is gone for a moment, with the answer.

const { open, control, requests, asked } = useApp();

const DEALER = 'dealer@sandbox.example';
const DETAILS = '/dealer/v2/get-user-informations/';

/** Takes the line away once the back end has done what it is asked for at this path. */
async function loseLineAfter(page: Page, path: string) {
  let tellGone = () => {};
  const isGone = new Promise<void>(resolve => (tellGone = resolve));
  await page.route(
    new RegExp(path),
    async route => {
      if (route.request().method() === 'GET') return route.fallback();
      await route.fetch();
      await page.context().setOffline(true);
      await route.abort('connectionreset');
      tellGone();
    },
    { times: 1 },
  );
  return { comesBack: () => isGone.then(() => page.context().setOffline(false)) };
}

const sent = async (path: string) => (await requests(path)).filter(({ method }) => method !== 'GET').length;

test('photographers are paid once, told as booked, and the next slot books nobody', async () => {
  const BOOKING = '/dealer/v2/photography-booking/';
  const page = await open({ as: DEALER, prepare: each => each.clock.install() });
  const before = await balanceOf(page);
  await askForPhotos(page);
  const submit = byId(page, 'ops-detail-sheet-apply-btn');
  const cost = await figureOf(byId(page, 'ops-detail-required-credits'));

  const line = await loseLineAfter(page, BOOKING);
  await submit.click();
  await page.getByText(/^No answer yet/).waitFor();
  await byId(page, 'bottomsheet-close-btn').click();
  await byId(page, 'preferred-time-1').click();
  await byId(page, 'spin-photography-continue-btn').click();
  await submit.click();
  await page.getByText(/^Nothing was sent now/).waitFor();
  await line.comesBack();
  await byId(page, 'bottomsheet-close-btn').click();
  await byId(page, 'spin-photography-continue-btn').click();
  await submit.click();
  await page.getByText('Thank you for requesting photography').waitFor();
  await page.getByText('Your first try went through').waitFor();
  await submit.getByText('Done').click();
  assert.equal(await sent(BOOKING), 1);
  await byId(page, 'tab-overview').click();
  await until(async () => (await balanceOf(page)) === before - cost);

  // A minute after the lost answer the credits are loaded once more, whatever has been done since.
  await allDrawn(page);
  const loads = (await requests(DETAILS)).length;
  await page.clock.runFor(60_000);
  await asked(DETAILS, loads + 1);
});

test('a premium that was paid is told as soon as the line is back, and shown', async () => {
  const PREMIUM = '/dealer/vas/v1/premium/';
  const page = await open({ as: DEALER });
  const { row, select } = await showListings(page);
  const before = await balanceOf(page);
  await select(1);
  await byId(page, 'ad-bottomsheet-premium-btn').click();
  const cost = await figureOf(byId(page, 'ops-detail-required-credits'));

  const line = await loseLineAfter(page, PREMIUM);
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await line.comesBack();
  await readResult(page, 'You have successfully marked');
  await (await row(1)).getByText('Premium').waitFor();
  await until(async () => (await balanceOf(page)) === before - cost);
  assert.equal(await sent(PREMIUM), 1);
});

test('a premium that is made after its answer was lost shows a minute later, without a word', async () => {
  const page = await open({ as: DEALER, prepare: each => each.clock.install() });
  const { row, select } = await showListings(page);
  const before = await balanceOf(page);
  await select(1);
  await byId(page, 'ad-bottomsheet-premium-btn').click();
  const cost = await figureOf(byId(page, 'ops-detail-required-credits'));

  let finishWork!: () => Promise<unknown>;
  const loseAnswer = (route: Route) => {
    finishWork = () => page.request.fetch(route.request());
    return route.abort('connectionreset');
  };
  await page.route('**/dealer/vas/v1/premium/', loseAnswer, { times: 1 });
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await readResult(page, /^No answer yet/);
  await finishWork();
  await byId(page, 'ad-bottomsheet-cancel-btn').click();
  await allDrawn(page);
  assert.equal(await balanceOf(page), before);
  await page.clock.runFor(60_000);
  await (await row(1)).getByText('Premium').waitFor();
  await balanceBecomes(page, before - cost);
  assert.equal(await page.locator('[aria-modal]').or(byId(page, 'general-toast')).count(), 0);
});

test('a day that was paid is told as booked, and can no longer be chosen', async () => {
  const page = await open({ as: 'credits@sandbox.example' });
  const { cars, openMenu } = await showListings(page);
  const BOOKING = `/dealer/v1/listing/${cars[2]!.id}/book-cotd-slot/`;
  const freeDays = page.getByTestId(/^cotd-booking-\d/);
  await openMenu(2);
  await byId(page, 'listing-detail-cotd-btn').click();
  await freeDays.nth(0).click();
  const days = await freeDays.count();

  const line = await loseLineAfter(page, BOOKING);
  await byId(page, 'user-next-action-btn').click();
  await dialogButton(page, 'confirm').click();
  await line.comesBack();
  await readResult(page, /successfully scheduled/);
  assert.equal(await sent(BOOKING), 1);
  await byId(page, 'more-btn-dpv').click();
  await byId(page, 'listing-detail-cotd-btn').click();
  await until(async () => (await freeDays.count()) === days - 1);
});

test('a bid, an acceptance and a booking are made once each, and show', async () => {
  const page = await open({ as: 'bidder@sandbox.example' });
  const confirm = byId(page, 'auction-sheet-confirm');
  await byId(page, 'auction-card-90401').click();
  await shown(page, 'offer-card-live').getByTestId('place-bid').click();
  let line = await loseLineAfter(page, '/api/auction/offers');
  await confirm.click();
  await confirm.waitFor({ state: 'detached' });
  await line.comesBack();
  await shown(page, 'offer-card-live').getByTestId('price-leading').getByText('AED 42,500').waitFor();

  await openNegotiation(page, 73012);
  await byId(page, 'negotiation-accept').click();
  line = await loseLineAfter(page, '/api/auction/negotiations/73012');
  await confirm.click();
  await confirm.waitFor({ state: 'detached' });
  await line.comesBack();
  await page.getByText('Awaiting seller’s acknowledgement').waitFor();

  await openAuction(page, 90413);
  await fillInPickUp(page);
  line = await loseLineAfter(page, '/api/auction/bookings');
  await byId(page, 'booking-proceed').click();
  await line.comesBack();
  await page.getByText('Your Car is Booked').waitFor();
  for (const path of ['offers', 'negotiations/73012', 'bookings'])
    assert.equal(await sent(`/api/auction/${path}`), 1);
});

test('what was taken is not told as refused when the phone repeats it: a bid, a counter-offer, an acceptance', async () => {
  const page = await open({ as: 'bidder@sandbox.example' });
  const confirm = byId(page, 'auction-sheet-confirm');
  /** The live line suffers from the change of network too, and is dead for a while. */
  const sendTwice = async (path: string, proof: Locator) => {
    const body = { error: 'Refused, since it is there already' };
    await control('faults', { path: `/api/auction/${path}`, done: true, status: 422, body });
    await control('disconnect', { silentForMs: 600_000 });
    await confirm.click();
    await proof.waitFor();
    assert.equal(await byId(page, 'auction-toast-error').count(), 0);
  };
  await byId(page, 'auction-card-90401').click();
  await shown(page, 'offer-card-live').getByTestId('place-bid').click();
  await sendTwice('offers', byId(page, 'auction-toast').getByText('Your bid is the highest'));

  await openNegotiation(page, 73012);
  await byId(page, 'negotiation-counter').click();
  await sendTwice('negotiation_offers', byId(page, 'offer-mine').getByText('AED 88,500'));

  await control('auction', { id: 90408, sellerOffer: 91_000 });
  await byId(page, 'negotiation-accept').click();
  await sendTwice('negotiations/73012', page.getByText('Awaiting seller’s acknowledgement'));
});
