import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Route } from 'playwright-core';
import { chooseAgency } from './support/agencies';
import { byId, shown, useApp } from './support/app';
import { goBackFrom, openAuction } from './support/auctions';
import { fillInPickUp, pickFromGallery, picture } from './support/booking';
import { logIn } from './support/session';
import { until } from './support/waiting';

const { open, control, requests } = useApp();

/** Keeps the request that `send` sets off on its way, until the journey answers it. */
async function holdBack(page: Page, address: RegExp, send: () => Promise<void>) {
  const held: Route[] = [];
  await page.route(address, route => void held.push(route));
  await send();
  await until(async () => held.length);
  const route = held[0]!;
  return (answer: Parameters<Route['fulfill']>[0]) =>
    Promise.all([
      page.waitForEvent('requestfinished', request => request === route.request()),
      route.fulfill(answer),
    ]);
}

test('a booking that waits for a proof ends with the session: the next user sends neither', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'auction-banner').click();
  await byId(page, 'auction-card-90401').waitFor();
  await openAuction(page, 90463);
  await fillInPickUp(page);
  const answerLate = await holdBack(page, /presigned_url/, () =>
    pickFromGallery(page, 'payment-proof', picture('black')),
  );
  await byId(page, 'booking-proceed').click();

  // The next call of the dealer side ends the session, with the booking still in the stack.
  await control('expire-tokens', { refresh: true, temporary: true });
  await control('push', { gcm_webUrl: 'ziredoded://creditsconsumption' });
  await logIn(page, 'bidder@sandbox.example');
  await byId(page, 'auction-card-90401').waitFor();

  await answerLate({ json: { id: 1, url: new URL('/storage/late', page.url()).href } });
  await byId(page, 'auction-bar-bookings').click();
  await byId(page, 'booking-card-18055').waitFor();
  assert.deepEqual(await requests('/storage/late'), []);
  assert.ok((await requests('/api/auction/bookings')).every(({ method }) => method !== 'POST'));
  assert.equal(await byId(page, 'auction-toast-error').count(), 0);
});

test('at a desk, an agency without auctions keeps nothing of the former one and its booking', async () => {
  const page = await open({ as: 'employee@sandbox.example', desk: true });
  const hasAuctionSession = () => page.evaluate(() => 'AuctionUser' in localStorage);

  await chooseAgency(page, 'Palm Deira');
  await byId(page, 'auction-banner').click();
  await byId(page, 'auction-card-90401').click();
  await shown(page, 'offer-card-live').getByTestId('place-bid').click();
  await byId(page, 'auction-sheet-confirm').click();
  await shown(page, 'offer-card-live').getByTestId('price-leading').waitFor();
  await control('auction', { id: 90401, endInSeconds: 0, settle: 'won' });
  await fillInPickUp(page);
  const answerLate = await holdBack(page, /auction\/bookings$/, () => byId(page, 'booking-proceed').click());
  await until(hasAuctionSession);

  const steps = ['car-booking', 'car-booking', 'car-booking'];
  for (const screen of [...steps, 'auction-detail', 'auctions-home']) await goBackFrom(page, screen);
  await byId(page, 'tab-account').click();
  await byId(page, 'account-info-manage-users').click();
  await chooseAgency(page, 'Liwa');
  await until(async () => !(await hasAuctionSession()));

  await answerLate({ status: 422, json: { error: 'Palm Deira owes fees' } });
  await shown(page, 'tab-account').click();
  await page.getByText('Liwa Four by Four').filter({ visible: true }).first().waitFor();
  assert.equal(await page.getByText('Palm Deira owes fees').count(), 0);
});
