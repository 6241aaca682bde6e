import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { openAuction } from './support/auctions';
import { chooseCity, fillInPickUp, proceedTo } from './support/booking';
import { readResult, showListings } from './support/listings';
import { askForPhotos } from './support/photography';
import { readToast } from './support/waiting';

// The back end has done it, answers with an error, and cannot be asked about it for a while. What is tried next, with
// another choice, must neither be done as well nor be told as done.

const { open, requests } = useApp();

const DEALER = 'dealer@sandbox.example';
const BIDDER = 'bidder@sandbox.example';

/** Spoils the answer to the next change at this path, and everything that is asked at the other one from then on. */
async function leaveInTheDark(page: Page, change: string, look: string) {
  let isDark = false;
  let isOver = false;
  const spoil = { status: 502, contentType: 'text/html', body: '<html>' };
  await page.route(new RegExp(`${change}|${look}`), async route => {
    const isChange = route.request().url().includes(change) && route.request().method() !== 'GET';
    if (isChange && !isDark && !isOver) {
      await route.fetch();
      isDark = true;
      return route.fulfill(spoil);
    }
    if (isChange || isOver || !isDark) return route.fallback();
    return route.fulfill(spoil);
  });
  return { ends: () => void (isOver = true) };
}

const sent = async (path: string) => (await requests(path)).filter(({ method }) => method !== 'GET').length;

test('premium that applies itself again, then without: nothing is sent, and the ad says what holds', async () => {
  const PREMIUM = '/dealer/vas/v1/premium/';
  const page = await open({ as: DEALER });
  const { row, select } = await showListings(page);
  await select(1);
  const apply = async () => {
    await byId(page, 'ad-bottomsheet-premium-btn').click();
    await byId(page, 'ops-detail-vas-switch').waitFor();
  };
  await apply();
  await byId(page, 'ops-detail-vas-switch').click();
  const dark = await leaveInTheDark(page, PREMIUM, '/details/');
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await readResult(page, /^No answer yet/);
  await apply();
  dark.ends();
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await readResult(page, /^Your first try went through/);
  assert.equal(await sent(PREMIUM), 1);
  await (await row(1)).click();
  await byId(page, 'onepackage-premium_ads-vas-action-card').getByText('Auto-applies').waitFor();
});

test('an employee with more rights, then with fewer: nobody is added twice, and the list says what holds', async () => {
  const ADD = '/dealer/v1/accounts/attach_employee/';
  const page = await open({ as: DEALER });
  await byId(page, 'tab-account').click();
  await byId(page, 'manage-users-btn').click();
  await byId(page, 'add-user').click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill('new@sandbox.example');
  await page.getByRole('textbox', { name: 'Role' }).fill('Sales');
  const next = byId(page, 'user-next-action-btn').filter({ visible: true });
  await next.click();
  await page.getByRole('radio', { name: 'Manage' }).click();
  const dark = await leaveInTheDark(page, ADD, 'employee_list');
  await next.click();
  await readToast(page, 'No answer yet');
  dark.ends();
  await page.getByRole('radio', { name: 'View' }).click();
  await next.click();
  await readToast(page, 'Oops, something went wrong');
  await byId(page, 'page-back-btn').filter({ visible: true }).click();
  await byId(page, 'page-back-btn').filter({ visible: true }).click();
  await page
    .getByTestId(/^user-row-/)
    .filter({ hasText: 'Lina Barakat' })
    .getByText('Manage')
    .waitFor();
});

test('photographers, and the app is closed: whoever asks for them again books nobody', async () => {
  const BOOKING = '/dealer/v2/photography-booking/';
  const page = await open({ as: DEALER });
  await askForPhotos(page);
  await leaveInTheDark(page, BOOKING, 'credits-consumption');
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await page.getByText(/^No answer yet/).waitFor();
  const address = page.url();
  await page.goto(new URL('/sandbox/flags', address).href);
  await page.unrouteAll({ behavior: 'wait' });
  await page.goto(address);
  await askForPhotos(page);
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await page.getByText('Your first try went through').waitFor();
  assert.equal(await sent(BOOKING), 1);
});

test('a won car to be picked up, then to be delivered: the first holds, and says where the car goes', async () => {
  const BOOKINGS = '/api/auction/bookings';
  const page = await open({ as: BIDDER });
  await byId(page, 'auction-card-90401').waitFor();
  await openAuction(page, 90413);
  await fillInPickUp(page);
  // The realtime database would tell of it.
  const dark = await leaveInTheDark(page, BOOKINGS, 'auctions/90413/light');
  await byId(page, 'booking-proceed').click();
  await shown(page, 'auction-toast-error')
    .getByText(/^No answer yet/)
    .waitFor();
  await shown(page, 'auction-back').click();
  await byId(page, 'booking-door_step_delivery').click();
  await chooseCity(page, 'Ajman');
  await byId(page, 'booking-address').fill('Villa 7');
  await proceedTo(page, 3);
  dark.ends();
  await byId(page, 'booking-proceed').click();
  await page.getByText('Your Car is Booked').waitFor();
  await page
    .getByText(/Your first try went through/)
    .first()
    .waitFor();
});
