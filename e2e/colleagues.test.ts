/*
 * Sets two parties on the same account against each other and checks that the page tells the
 * outcome as it is. The other party is either a second browser window, opened by windows, or a
 * plain request made by send. In each journey the page first loads a state, the other party then
 * changes it, and only after that does the page act on what it still believes. Moving the change
 * before the load would leave nothing to test.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { openAuction } from './support/auctions';
import { fillInPickUp } from './support/booking';
import { dialogButton, readResult, showListings } from './support/listings';
import { askForPhotos } from './support/photography';
import { signIn, stored } from './support/session';
import { readToast, until } from './support/waiting';

// Two windows of one account. What the other one has done must never be told as one's own.

const { open, control, requests, origin, whileUnanswered } = useApp();

/** What a colleague does elsewhere. */
async function send(email: string, path: string, body: object) {
  // Signs in for every call, so it neither uses nor disturbs the session of an open page.
  const session = await signIn(origin(), email);
  const answer = await fetch(origin() + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-access-token': session[stored('access_token')]! },
    body: JSON.stringify(body),
  });
  // The path is the message, so that a failed preparation is not taken for a fault of the page.
  assert.ok(answer.ok, path);
}

const windows = (email: string) => Promise.all([open({ as: email }), open({ as: email })]);

test('a won car is booked by one of two colleagues; the other is told so, and nothing is lost', async () => {
  const BOOKINGS = '/api/auction/bookings';
  const [first, second] = await windows('bidder@sandbox.example');
  await Promise.all([first, second].map(page => byId(page, 'auction-card-90401').waitFor()));
  // It opens in both.
  await openAuction(first, 90413);
  // Both forms are filled in before either is sent, and they differ in the phone number given
  // here.
  await Promise.all([fillInPickUp(first, '00971501234567'), fillInPickUp(second, '00971507654321')]);

  // Its answer is lost, and the papers of the booking tell whose it is.
  await control('faults', { path: BOOKINGS, method: 'POST', done: true, status: 502, text: '<html>' });
  await byId(first, 'booking-proceed').click();
  await first.getByText('Your Car is Booked').waitFor();

  await byId(second, 'booking-proceed').click();
  await byId(second, 'auction-toast-error').getByText('This car is already booked').waitFor();
  // The error alone would not do: a success shown beside it would claim the colleague's booking.
  assert.equal(await second.getByText('Your Car is Booked').count(), 0);
  await byId(second, 'payment-proof-stored').waitFor();
});

test('photographers for as many cars are no proof of the own booking', async () => {
  const BOOKING = '/dealer/v2/photography-booking/';
  const submit = (page: Page) => byId(page, 'ops-detail-sheet-apply-btn');
  const [first, second] = await windows('dealer@sandbox.example');
  await Promise.all([askForPhotos(first), askForPhotos(second)]);
  await submit(first).click();
  // Waiting for the first success settles who gets the slot before the second window asks for it.
  await first.getByText('Thank you for requesting photography').waitFor();

  // The slot is taken.
  await submit(second).click();
  await second.getByText('Oops, something went wrong!').waitFor();
  assert.equal(await second.getByText('Thank you for requesting photography').count(), 0);
  // Two requests in all: the second was really sent and refused, and neither was repeated by
  // itself.
  assert.equal((await requests(BOOKING)).filter(({ method }) => method === 'POST').length, 2);
});

test('a car that a colleague has just deactivated is not refreshed, and shows as it is', async () => {
  const email = 'credits@sandbox.example';
  const page = await open({ as: email });
  const { cars, select, row } = await showListings(page);
  await select(13);
  // The question is opened while the listing is still active. The pause comes between it and the
  // confirmation, so the refusal has to come from the back end.
  await byId(page, 'ad-bottomsheet-refresh-btn').click();

  await send(email, '/api/v2/used-cars/listings/pause/', { ids: [cars[13]!.legacy_id] });
  await dialogButton(page, 'confirm').click();
  await readResult(page, 'This listing cannot have this product now.');
  // The row takes on the new state without a reload.
  await (await row(13)).getByText('Inactive').waitFor();
});

test('a deposit that is paid after the dealer has left the checkout is not asked for again', async () => {
  const page = await open({ as: 'deposit@sandbox.example' });
  await byId(page, 'account-switcher-profile-icon').click();
  await byId(page, 'auction-account-btn').click();
  await byId(page, 'complete-payment-btn').click();
  const silver = byId(page, 'auction-package-container').filter({ hasText: 'Silver' });
  await silver.click();
  const pay = page.frameLocator('iframe').getByText('Pay', { exact: true });
  await pay.waitFor();

  // The answer to the payment is held back while the block runs, so the dealer is out of the
  // checkout before the page can hear of it.
  await whileUnanswered({ path: '/en/motors/api/auction-checkout/', method: 'POST' }, async () => {
    await pay.click();
    await byId(page, 'page-back-btn').last().click();
    await silver.waitFor();
  });
  // Asks the back end through a session of its own, so waiting for the payment does not make the
  // page learn of it.
  const status = async () => {
    const session = await signIn(origin(), 'deposit@sandbox.example');
    const answer = await fetch(`${origin()}/dealer/v2/get-user-informations/`, {
      headers: { 'x-access-token': session[stored('access_token')]! },
    });
    return ((await answer.json()) as { accounts: { auction_profile: { status: string } } }).accounts
      .auction_profile.status;
  };
  // The package may be pressed again only after the payment has been booked; before that the page
  // would rightly see an unpaid deposit.
  await until(async () => (await status()) === 'verification_pending');
  await silver.click();
  await page.getByText('We have successfully received your payment.').waitFor();
  assert.equal(
    (await requests('/dealer/v1/auction_profile/')).filter(({ method }) => method === 'PUT').length,
    1,
  );
});

test('a product that an employee may apply no more turns grey once refused; who was removed is signed out', async () => {
  const STAFF = '/dealer/v1/accounts';
  const [employee, id, VIEW] = ['priya@sandbox.example', 40_213, 21];
  const premium = (page: Page) => byId(page, 'ad-bottomsheet-premium-btn');
  const [first, second] = await windows(employee);
  // Both windows select their listings while the employee still has the right, so the button is
  // enabled in both.
  for (const page of [first, second]) {
    await byId(page, 'account-selection-btn').click();
    const { select } = await showListings(page);
    await select(1, 2);
  }

  // The sheet is open before the right is withdrawn, so it is the applying that gets refused and
  // not the opening.
  await premium(first).click();
  await byId(first, 'ops-detail-sheet-apply-btn').waitFor();
  const change = { id, role: 'Director', employee, active: 1, group: VIEW };
  await send('dealer@sandbox.example', `${STAFF}/update_employee/`, change);
  await byId(first, 'ops-detail-sheet-apply-btn').click();
  await readResult(first, /^There was a technical error/);
  // The button turns grey some time after the refusal is shown, hence the waiting.
  await until(() => premium(first).isDisabled());

  await send('dealer@sandbox.example', `${STAFF}/detach_employee/`, { employee_to_delete: id });
  // For somebody removed from the account the next press ends the session: the reason is told,
  // then the first screen for guests appears.
  await premium(second).click();
  await readToast(second, 'Your permissions have changed');
  await byId(second, 'onboarding-carousel').waitFor();
});

test('rights that a colleague has taken away stay away when only the role is changed', async () => {
  const email = 'dealer@sandbox.example';
  const UPDATE = '/dealer/v1/accounts/update_employee/';
  const [VIEW, MANAGE] = [21, 23];
  const page = await open({ as: email });
  await byId(page, 'tab-account').click();
  await byId(page, 'manage-users-btn').click();
  const omar = page.getByTestId(/^user-row-/).filter({ hasText: 'Omar Khan' });
  // The id is the last part of the test id: user-row-512 gives 512.
  const id = Number((await omar.getAttribute('data-testid'))!.split('-').at(-1));
  const change = { id, role: 'Manager', employee: 'omar@sandbox.example', active: 1 };
  await send(email, UPDATE, { ...change, group: MANAGE });
  // The reload makes the page hold Manage as the current right, which the next change then makes
  // outdated.
  await page.reload();
  await byId(page, 'tab-account').click();
  await byId(page, 'manage-users-btn').click();
  await omar.getByText('Manage', { exact: true }).waitFor();

  await send(email, UPDATE, { ...change, group: VIEW });
  await omar.getByTestId('edit-user-btn').click();
  await page.getByRole('textbox', { name: 'Role' }).fill('Driver');
  const next = byId(page, 'user-next-action-btn').filter({ visible: true });
  await next.click();
  // The form has to show the right as it is now, although the list was loaded with Manage.
  await page.getByRole('radio', { name: 'View', checked: true }).waitFor();
  await next.click();
  await omar.getByText('Driver').waitFor();
  assert.deepEqual(
    (await requests(UPDATE)).map(({ body }) => body!.group),
    [MANAGE, VIEW, VIEW],
  );
});
