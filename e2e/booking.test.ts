import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { goBack, goBackFrom, openAuction, titled } from './support/auctions';
import {
  chooseCity,
  chooseFromGallery,
  fillReceiver,
  pickFromGallery,
  picture,
  proceedTo,
  startBooking,
} from './support/booking';
import { doubleTap, tapPlaceOf } from './support/finger';
import { eventsNamed } from './support/services';
import { allDrawn, until } from './support/waiting';

const { open, control, requests, origin, whileUnanswered } = useApp();

const BOOKINGS = '/api/auction/bookings';
const AL_BARSHA = { latitude: 25.1124, longitude: 55.1996 };

const openAsBidder = () =>
  open({ as: 'bidder@sandbox.example', context: { geolocation: AL_BARSHA, permissions: ['geolocation'] } });

const totalIs = (page: Page, amount: string) =>
  byId(page, 'booking-total').getByText(`AED ${amount}`).waitFor();
const toastSays = (page: Page, text: string) => byId(page, 'auction-toast-error').getByText(text).waitFor();
const address = (page: Page) => byId(page, 'booking-address').inputValue();
const posts = async () => (await requests(BOOKINGS)).filter(({ method }) => method === 'POST');
const bookingOf = ({ body }: { body: Record<string, unknown> | null }) =>
  body!.booking as Record<string, never>;

async function openMap(page: Page) {
  await byId(page, 'booking-add-pin').click();
  await page.locator('.leaflet-tile-loaded').first().waitFor();
}

/** Keeps the device's position back until `findDevice`. */
const hideDevice = (page: Page) =>
  page.evaluate(() => {
    const { geolocation } = navigator;
    geolocation.getCurrentPosition = (...request) =>
      addEventListener('found', () => {
        Reflect.deleteProperty(geolocation, 'getCurrentPosition');
        geolocation.getCurrentPosition(...request);
      });
  });

async function findDevice(page: Page) {
  await page.evaluate(() => {
    dispatchEvent(new Event('found'));
    return new Promise<unknown>(answer => navigator.geolocation.getCurrentPosition(answer));
  });
  await allDrawn(page);
}

async function leaveMap(page: Page) {
  await byId(page, 'auction-header-menu').click();
  await until(async () => (await address(page)).includes('Al Barsha, Dubai'));
}

test('a won car is booked for delivery to a pin', async () => {
  const page = await openAsBidder();
  await startBooking(page);
  await totalIs(page, '75,700');
  for (const id of [7004, 7005, 7003, 7005]) await byId(page, `booking-service-${id}`).click();
  await totalIs(page, '76,200');
  await proceedTo(page, 2);

  await byId(page, 'booking-door_step_delivery').click();
  await chooseCity(page, 'Fujairah');
  await totalIs(page, '76,750');
  await chooseCity(page, 'Ajman');
  await totalIs(page, '76,650');
  await fillReceiver(page);

  // The map goes to the device; a tap 100 to the right and a drag 100 down are a tenth of a kilometre each.
  await openMap(page);
  await page.locator('.leaflet-overlay-pane path').waitFor();
  await byId(page, 'pin-location').getByTestId('finger-guard').waitFor({ state: 'detached' });
  const marker = byId(page, 'pin-marker');
  const start = (await marker.boundingBox())!;
  await page.mouse.click(start.x + start.width / 2 + 100, start.y + start.height);
  await until(async () => (await marker.boundingBox())!.x > start.x + 90);
  await page.mouse.move(start.x + 116, start.y + 20);
  await page.mouse.down();
  await page.mouse.move(start.x + 116, start.y + 120, { steps: 5 });
  await page.mouse.up();
  await leaveMap(page);
  await byId(page, 'booking-address').fill('Villa 7, Al Barsha');

  // The first PUT is refused, and the second ends while another step is shown.
  await control('faults', { path: '/storage/', method: 'PUT', status: 403 });
  await control('faults', { path: '/storage/', method: 'PUT', held: true });
  await pickFromGallery(page, 'emirates-id-front', picture('red', 'front & #1.webp'));
  await byId(page, 'booking-step-1').click();
  await control('release');
  await proceedTo(page, 2);
  await byId(page, 'emirates-id-front-stored').waitFor();
  assert.ok(await byId(page, 'booking-proceed').isDisabled());
  await pickFromGallery(page, 'emirates-id-back', picture('blue'));
  await proceedTo(page, 3);

  await pickFromGallery(page, 'payment-proof', picture('green', 'slip.webp'), picture('black', 'slip.webp'));
  await byId(page, 'payment-proof-stored').nth(1).waitFor();
  // The car is booked, and the answer lost.
  const lost = { path: BOOKINGS, method: 'POST', done: true, status: 504 };
  await whileUnanswered(lost, () => byId(page, 'booking-proceed').dblclick());
  await byId(page, 'booking-done').click();
  await byId(page, 'offer-card-booked').waitFor();

  const [post, ...repeats] = await posts();
  assert.deepEqual(repeats, []);
  const { latitude, longitude, document_ids, payment_proof_ids, ...booking } = bookingOf(post!);
  assert.deepEqual(booking, {
    receiver_name: 'Omar Haddad',
    receiver_email: 'omar@example.com',
    receiver_phone: '00971501234567',
    receiver_address: 'Villa 7, Al Barsha',
    offer_id: 551299,
    amount: 76_650,
    inventory_id: 66131,
    booking_expense_ids: [7001, 7002, 7004, 7003, 7013],
  });
  assert.deepEqual(
    [latitude, longitude].map(degrees => Number(degrees).toFixed(4)),
    ['25.1114', '55.2007'],
  );

  const stored = [document_ids, payment_proof_ids].flat().map(async id => {
    const answer = await fetch(`${origin()}/storage/${id}`);
    return Buffer.from(await answer.arrayBuffer());
  });
  assert.deepEqual(
    await Promise.all(stored),
    ['red', 'blue', 'green', 'black'].map(colour => picture(colour).buffer),
  );
  assert.deepEqual((await requests('/api/documents/presigned_url')).map(({ query }) => query).slice(0, 3), [
    { key: 'documents', file_name: 'front & #1.webp', label_id: '31' },
    { key: 'documents', file_name: 'blue.webp', label_id: '32' },
    { key: 'payment_proof', file_name: 'slip.webp' },
  ]);

  // Strangers learn neither the session nor the receiver.
  const lookUps = await requests('/geocoding/');
  assert.equal(lookUps.length, 1);
  for (const { headers } of [...lookUps, ...(await requests('/storage/'))]) {
    assert.deepEqual(
      ['access-token', 'client', 'uid', 'cookie'].filter(name => name in headers),
      [],
    );
  }
  const told = JSON.stringify(await eventsNamed(page, 'qja_confirm_booking'));
  assert.match(told, /76650/);
  assert.doesNotMatch(told, /omar|971501234567|Barsha|25\.11/i);
});

test('a pick-up is booked on a bad day, with nothing entered twice', async () => {
  await control('faults', { path: '/api/auction/offers/', status: 502, text: '<h1>Bad gateway</h1>' });
  const page = await openAsBidder();
  await byId(page, 'auction-bar-bookings').click();
  await titled(page, 'Pending Payments (1)');
  await byId(page, 'auction-bar-auctions').click();
  await startBooking(page);
  await byId(page, 'car-booking').getByTestId('auction-retry').click();
  await proceedTo(page, 2);

  await byId(page, 'booking-door_step_delivery').click();
  await chooseCity(page, 'Ajman');
  // Whoever looks around before the device is found stays there.
  await hideDevice(page);
  await openMap(page);
  const place = () => byId(page, 'pin-marker').boundingBox();
  const start = await place();
  await page.mouse.move(100, 300);
  await page.mouse.down();
  await page.mouse.move(200, 350, { steps: 5 });
  await until(async () => (await place())!.x === start!.x + 100);
  await findDevice(page);
  assert.equal((await place())!.x, start!.x + 100);
  await page.mouse.up();
  await byId(page, 'pin-my-location').click();
  await page.locator('.leaflet-overlay-pane path').waitFor();
  await page.getByRole('button', { name: 'Zoom out' }).click();
  await leaveMap(page);
  await byId(page, 'booking-address').clear();
  await openMap(page);
  await leaveMap(page);
  // The pin lies in Dubai, and its address leaves with it.
  await chooseCity(page, 'Dubai');
  assert.match(await address(page), /Al Barsha, Dubai/);
  await chooseCity(page, 'Sharjah');
  await until(async () => !(await address(page)));
  await byId(page, 'booking-pick_up_delivery').click();
  await totalIs(page, '75,700');
  const yard = await byId(page, 'car-booking').getByLabel('Address').inputValue();
  await fillReceiver(page, '0501234567');
  // A push leads away, and the arrow back.
  await openAuction(page, 90401);
  await goBackFrom(page, 'auction-detail');

  await control('faults', { path: '/api/documents/', status: 422, body: { errors: ['Storage is full'] } });
  await pickFromGallery(page, 'emirates-id-front', picture('red'));
  await toastSays(page, 'Storage is full');
  await pickFromGallery(page, 'emirates-id-front', { ...picture('red'), buffer: Buffer.alloc(0) });
  await toastSays(page, 'This file is empty');
  await chooseFromGallery(page, picture('red'));
  await pickFromGallery(page, 'emirates-id-back', picture('blue'));
  // Each press leads to what is wrong.
  for (const _ of [1, 2]) {
    await byId(page, 'booking-proceed').click();
    await page.getByText('Receiver Phone is Invalid').waitFor();
    await byId(page, 'booking-phone').and(page.locator(':focus')).waitFor();
  }
  await fillReceiver(page);
  await byId(page, 'emirates-id-back-stored').waitFor();
  await proceedTo(page, 3);

  await control('faults', { path: '/storage/', method: 'PUT', status: 500 });
  await pickFromGallery(page, 'payment-proof', picture('green'), picture('black'));
  await toastSays(page, 'Error while uploading image');
  await byId(page, 'payment-proof-remove').click();
  assert.ok(await byId(page, 'booking-proceed').isDisabled());
  await pickFromGallery(page, 'payment-proof', picture('white'));
  await byId(page, 'payment-proof-stored').waitFor();

  // A double tap on the way to the last step sends nothing.
  await goBackFrom(page, 'car-booking');
  await byId(page, 'booking-page-2').waitFor();
  await doubleTap(byId(page, 'booking-proceed'));
  await byId(page, 'payment-proof-stored').waitFor();
  assert.deepEqual(await posts(), []);

  const refusal = { path: BOOKINGS, method: 'POST', status: 422, body: { error: 'Try again later' } };
  await whileUnanswered(refusal, async () => {
    await byId(page, 'booking-proceed').click();
    // A further proof would not be in the booking.
    await tapPlaceOf(byId(page, 'payment-proof-pick'));
    assert.equal(await byId(page, 'picture-source-Gallery').count(), 0);
  });
  await toastSays(page, 'Try again later');
  await byId(page, 'booking-proceed').click();
  await byId(page, 'booking-done').click();
  await goBack(page);
  await byId(page, 'auction-bar-bookings').click();
  await titled(page, 'Pending Payments (2)');

  const [refused, accepted] = (await posts()).map(bookingOf);
  assert.deepEqual(accepted, refused);
  const { receiver_address, latitude, longitude, booking_expense_ids } = accepted!;
  assert.deepEqual(
    [String(receiver_address).replace(',', ''), latitude, longitude, booking_expense_ids],
    [yard, '', '', [7001, 7002, 7020]],
  );
});
