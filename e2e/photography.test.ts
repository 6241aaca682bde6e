import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { pick } from './support/pickers';
import { allDrawn, comesInSight, readToast } from './support/waiting';

const { open, control, requests, asked, whileUnanswered } = useApp();

const DEALER = 'dealer@sandbox.example';
const BOOKING = '/dealer/v2/photography-booking/';

const sent = async (method: string) => (await requests(BOOKING)).filter(request => request.method === method);
const next = (page: Page) => byId(page, 'spin-photography-continue-btn');
const submit = (page: Page) => byId(page, 'ops-detail-sheet-apply-btn');
const count = (page: Page, kind: string) => page.getByRole('textbox').and(byId(page, kind));

async function openForm(page: Page, staticCars: string) {
  await byId(page, 'tab-account').click();
  await byId(page, 'spin-photograpphy-nav').click();
  await count(page, 'staticCars-field').fill(staticCars);
}

async function chooseFirstSlot(page: Page) {
  await byId(page, 'preferred-date-0').click();
  await byId(page, 'preferred-time-0').click();
}

test('at the showroom: a new place drops the slot, and the booking is sent and paid once', async () => {
  await control('credits', { email: DEALER, left: 1120 });
  const page = await open({ as: DEALER });
  await openForm(page, '3');
  await count(page, 'spin-cars-count-field').fill('20');

  await control('faults', { path: BOOKING, status: 500, body: {} });
  await pick(page, 'select-sellvane-branch-btn', 'Sharjah');
  await byId(page, 'load-again-btn').waitFor();
  // Whoever wants another city may have gone back up for it.
  await count(page, 'staticCars-field').scrollIntoViewIfNeeded();
  await pick(page, 'select-sellvane-branch-btn', 'Dubai');
  await comesInSight(byId(page, 'select-area-btn').getByText('Select Area'));
  await pick(page, 'select-area-btn', 'Al Awir');
  await comesInSight(byId(page, 'preferred-date-0'));
  await byId(page, 'preferred-date-0').click();
  await comesInSight(byId(page, 'preferred-time-0'));
  await byId(page, 'preferred-time-0').click();
  await pick(page, 'select-area-btn', 'Deira');
  assert.ok(await next(page).isDisabled());
  await chooseFirstSlot(page);
  assert.deepEqual(
    (await sent('GET')).map(({ query }) => query.city),
    ['sharjah', 'dubai'],
  );

  await next(page).click();
  await page.getByText('Maximum 15 cars allowed').waitFor();
  await count(page, 'spin-cars-count-field').fill('2');
  await next(page).click();
  await byId(page, 'ops-detail-required-credits').getByText('120').waitFor();

  await whileUnanswered({ path: BOOKING, method: 'POST' }, async () => {
    await submit(page).dblclick();
    await byId(page, 'bottomsheet-close-btn').waitFor({ state: 'detached' });
    await page.keyboard.press('Escape');
    await page.mouse.click(200, 100);
  });
  // A tablet is turned. A form that stayed could be paid again.
  await page.setViewportSize({ width: 1366, height: 1024 });
  // The app hears of it a moment later. This title, and the button below, are the large layout's own.
  await page.getByText('Request Submitted').waitFor();
  await submit(page).getByText('Done').click();
  await next(page).waitFor({ state: 'detached' });
  const viewHistory = byId(page, 'select-credit-consumption-history-btn');
  await viewHistory.waitFor();
  await page.setViewportSize({ width: 390, height: 844 });
  await viewHistory.waitFor({ state: 'detached' });

  const [booking, ...more] = await sent('POST');
  assert.deepEqual(more, []);
  assert.deepEqual(booking!.body, {
    static_photography_count: '3',
    view360_photography_count: '2',
    timeslot: String(booking!.body!.timeslot).replace(/T.*/, 'T05:00:00.000Z'),
    email: DEALER,
    phone_number: '+971502214300',
    city: 'dubai',
    location: 'Deira, Dubai',
  });

  await byId(page, 'credits-consumption-nav').click();
  await byId(page, 'credits-consumption-item').first().getByText('requested for 3 car(s)').waitFor();
  await byId(page, 'page-back-btn').click();
  await byId(page, 'tab-overview').click();
  await byId(page, 'credits-strip').getByText('1,000').waitFor();
});

test('at the branch: refused, then booked without an answer, which takes the slot; then the credits do not reach', async () => {
  await control('credits', { email: DEALER, left: 40 });
  await control('faults', { path: BOOKING, method: 'POST', status: 200, body: { success: false } });
  const page = await open({ as: DEALER, desk: true });
  const chooseBranch = () => byId(page, 'spin-photography-sellvane-branch-tab').click();
  await openForm(page, '');
  await page.setViewportSize({ width: 1440, height: 500 });
  const cars = count(page, 'staticCars-field');
  // The days come while the dealer has gone back up, and types.
  const place = await whileUnanswered({ path: BOOKING, method: 'GET' }, async () => {
    await chooseBranch();
    await cars.fill('2');
    return cars.boundingBox();
  });
  await byId(page, 'preferred-date-0').waitFor();
  await allDrawn(page);
  assert.deepEqual(await cars.boundingBox(), place);
  await page.setViewportSize({ width: 1440, height: 900 });
  await chooseFirstSlot(page);
  await next(page).click();
  await submit(page).click();
  await page.getByText('Oops, something went wrong!').waitFor();
  await byId(page, 'modal-close-btn').click();

  // It is booked, and only the answer gets lost.
  await control('faults', { path: BOOKING, method: 'POST', done: true, status: 502, text: '<html>' });
  await next(page).click();
  await submit(page).click();
  await page.getByText('Request Submitted').waitFor();
  await submit(page).click();
  await byId(page, 'detail-modal').waitFor({ state: 'detached' });
  await asked('/dealer/v2/get-user-informations/', 2);
  const { view360_photography_count, city, location } = (await sent('POST'))[1]!.body!;
  assert.deepEqual([view360_photography_count, city, location], [0, 'dubai', 'Al Quoz Industrial Area 3']);

  await openForm(page, '2');
  await chooseBranch();
  await chooseFirstSlot(page);
  await byId(page, 'preferred-time-0').getByText('11:30 AM').waitFor();
  await next(page).click();
  await page.getByText('Insufficent Credits!').waitFor();
  assert.equal(await submit(page).count(), 0);
});

test('who may not apply products cannot book', async () => {
  const page = await open({ as: 'employee@sandbox.example' });
  await page.getByText('Sharjah City Cars').click();
  await byId(page, 'account-selection-btn').click();
  await byId(page, 'tab-account').click();
  await byId(page, 'spin-photograpphy-nav').click();
  await readToast(page, 'You dont have permissions');
  assert.deepEqual(await requests('/dealer/v2/photography-booking'), []);
});
