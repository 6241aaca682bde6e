/*
 * Books listings as Car of the Day and follows the credits, the free days and the requests through
 * success, conflict and loss. A journey picks a listing, chooses among the free days, answers the
 * question and reads the result. The first pays from a general balance, the second from a bucket
 * of its own and on a clock moved by hand, the third in a wide window. The sandbox is changed
 * behind the page's back between choosing and confirming, so the order of those steps is what is
 * being tested.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { barriersOn } from './support/barriers';
import {
  balanceBecomes,
  dialogButton,
  figureOf,
  readResult,
  showListings,
  tapTwice,
} from './support/listings';
import { allDrawn, readToast, until } from './support/waiting';

const { open, control, requests, asked, origin } = useApp();

const DEALER = 'dealer@sandbox.example';
const CREDITS = 'credits@sandbox.example';
const DETAILS = '/dealer/v2/get-user-informations/';

/**
 * Looked up anew at each use, so the same index means another day once one has been booked.
 */
const freeDays = (page: Page) => page.getByTestId(/^cotd-booking-\d/);
const book = (page: Page) => byId(page, 'user-next-action-btn');
const callOf = (id: string, call: string) => `/dealer/v1/listing/${id}/${call}/`;

/** As the sandbox counts them: the first, third and fourth day from today are the first free ones. */
const dayIn = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);
/**
 * The dates travel as JSON inside JSON: booking_dates is itself a string.
 */
const datesField = (...dates: string[]) => ({ booking_dates: JSON.stringify({ dates }) });

test('days are booked for the selected car, one of them was taken meanwhile, and the credits set the limit', async () => {
  await control('credits', { email: DEALER, left: 1000 });
  // West of Greenwich a day that is read as a moment slips into the day before.
  const page = await open({ as: DEALER, context: { timezoneId: 'America/Los_Angeles' } });
  const { cars, row, select } = await showListings(page);
  const [first, { id }] = [cars[2]!, cars[4]!];
  // The answer about car 2 is late, so it can arrive when car 4 is already selected. All bookings
  // below must be for car 4.
  await control('faults', { path: callOf(first.id, 'can-be-cotd'), delayMs: 800 });
  await select(2, 2, 4);
  await byId(page, 'ad-bottomsheet-cotd-btn').click();
  const perDay = await figureOf(byId(page, 'ops-detail-required-credits'));
  await byId(page, 'ops-detail-sheet-apply-btn').getByText('Continue').click();

  await freeDays(page).nth(0).click();
  await freeDays(page).nth(1).click();
  // The page's own token is borrowed, so the booking made by hand counts as one of the same
  // agency.
  const [slots] = await requests(callOf(id, 'cotd-slots'));
  await fetch(origin() + callOf(id, 'book-cotd-slot'), {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-access-token': slots!.headers['x-access-token']! },
    body: JSON.stringify(datesField(dayIn(3))),
  });
  await book(page).click();
  await page.getByText(`${2 * perDay} credit(s) would be deducted`).waitFor();
  // Two quick taps must send one booking; the list of bodies at the end would show a second.
  await tapTwice(dialogButton(page, 'confirm'));
  await page.getByText(/another user from your agency/).waitFor();
  // Names the day that was taken, for example 13 and then month and year. A slip of the time zone
  // would show the 12th.
  await readResult(page, new RegExp(`^${dayIn(3).slice(8)} \\w{3} \\d{4}$`));

  // One day was paid by the booking made by hand and one by the page, which got day 1 although day
  // 3 was refused.
  const left = 1000 - 2 * perDay;
  await until(async () => (await figureOf(byId(page, 'ops-detail-total-credits'))) === left);
  await until(async () => (await freeDays(page).count()) === 3);
  assert.ok(await book(page).isDisabled());
  // All the days left cost more than the balance: at 250 a day, 500 remain and three days would
  // take 750. Pressing the second once more leaves day 4 alone to be booked.
  for (const day of await freeDays(page).all()) await day.click();
  await page.getByText('Insufficent Credits!').waitFor();
  await freeDays(page).nth(1).click();
  await book(page).click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, 'You have successfully scheduled your listing as Car of the Day');

  await balanceBecomes(page, left - perDay);
  await (await row(4)).getByText('COTD booked').waitFor();
  assert.deepEqual(
    (await requests(callOf(id, 'book-cotd-slot'))).map(({ body }) => body),
    [datesField(dayIn(3)), datesField(dayIn(1), dayIn(3)), datesField(dayIn(4))],
  );
});

test('with a credit package: days that do not load, a day too many, a lost booking, and credits spent elsewhere', async () => {
  const leave = (left: number) => control('credits', { email: CREDITS, bucket: 'cotd-ad-credits', left });
  await leave(1);
  // The clock is installed before the app loads, since its timers must run on it from the start.
  const page = await open({ as: CREDITS, prepare: page => page.clock.install() });
  const { cars, openMenu } = await showListings(page);
  const { id } = cars[2]!;
  await control('faults', { path: callOf(id, 'cotd-slots'), status: 500, body: {} });
  await openMenu(2);
  await byId(page, 'listing-detail-cotd-btn').click();
  await readToast(page, 'Oops, something went wrong');
  await byId(page, 'load-again-btn').click();
  await freeDays(page).nth(0).click();
  await freeDays(page).nth(1).click();
  await byId(page, 'out-of-credits-modal-close').waitFor();
  assert.deepEqual(await barriersOn(page), []);
  await byId(page, 'out-of-credits-modal-close').click();
  // The day that was one too many is not kept, while the first stays chosen.
  assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 1);

  // Aborted in the browser, so the booking does not reach the sandbox, which the page has no means
  // of knowing.
  await page.route('**/book-cotd-slot/', route => route.abort(), { times: 1 });
  await book(page).click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, /^No answer yet/);
  // The third load: the failed one, the one by hand, and one after the lost booking.
  await asked(callOf(id, 'cotd-slots'), 3);

  const tryAgain = async () => {
    await freeDays(page).nth(0).click();
    await book(page).click();
    await dialogButton(page, 'confirm').click();
  };
  // For all that anybody knows, the back end is still at work on it.
  await leave(2);
  await tryAgain();
  await readResult(page, /^Nothing was sent now/);
  await asked(callOf(id, 'cotd-slots'), 4);
  // What is still on its way would fail in that time.
  await allDrawn(page);
  // Counted before the clock moves, so that the load caused by the minute is not mistaken for an
  // earlier one.
  const loads = (await requests(DETAILS)).length;
  await page.clock.runFor(60_000);
  // What has become of the lost booking is shown by itself.
  await asked(DETAILS, loads + 1);
  await allDrawn(page);

  // A colleague leaves credits for one of the two days.
  const free = await freeDays(page).count();
  await freeDays(page).nth(1).click();
  await leave(1);
  await tryAgain();
  await page.getByText('Oops! It looks like you are out of credits').waitFor();
  await byId(page, 'out-of-credits-modal-close').click();
  // One of the two days was booked and is gone from the list; the other remains free but is no
  // longer chosen.
  await until(async () => (await freeDays(page).count()) === free - 1);
  assert.ok(await book(page).isDisabled());
});

test('in a wide window the booking lies over the listing, and keeps its days under the question', async () => {
  const page = await open({ as: CREDITS, desk: true });
  const { row } = await showListings(page);
  await (await row(2)).click();
  await byId(page, 'cotd-link').click();
  await freeDays(page).first().click();
  await book(page).click();
  await dialogButton(page, 'cancel').click();
  // No day is pressed again after the cancelling, so the button works only if the choice has been
  // kept.
  await book(page).click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, /successfully scheduled/);
  await byId(page, 'detail-modal').waitFor({ state: 'detached' });
  await page.getByText(/has been scheduled as Car of the Day on/).waitFor();
});
