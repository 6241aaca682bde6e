import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { goBack, titled } from './support/auctions';
import { pull, scrollUntil } from './support/finger';
import { eventsNamed } from './support/services';

const { open, control, requests, asked } = useApp();

const BIDDER = 'bidder@sandbox.example';
const BOOKINGS = '/api/auction/bookings?';
const RECEIPTS = '/api/crm/crm_payments';

const linesOf = async (page: Page) =>
  (await byId(page, 'booking-line').allInnerTexts()).map(line => line.replace('\n', ' '));

const pagesAsked = async (path: string, status?: string) =>
  (await requests(path))
    .filter(({ query }) => !status || query['f[status.slug]'] === status)
    .map(({ query }) => Number(query.page));

test('bookings are listed by their state, and each opens with what it has', async () => {
  const page = await open({ as: BIDDER, context: { permissions: ['clipboard-read', 'clipboard-write'] } });
  await byId(page, 'auction-bar-bookings').click();
  for (const title of ['Pending Payments (1)', 'In Transfer (1)', 'Delivered (10)'])
    await titled(page, title);

  await byId(page, 'booking-card-18055').getByText('2021 Lexus ES 250').click();
  const total = await byId(page, 'booking-amount').innerText();
  assert.deepEqual((await linesOf(page)).slice(0, 2), [
    `Total Booking Amount ${total}`,
    'Highest Offer AED 97,500',
  ]);
  const references = await byId(page, 'booking-references').innerText();
  assert.match(references, /BK-18055[^]*CAR-66132[^]*LD-40055[^]*OF-551300[^]*\d\d:\d\d [AP]m, /);
  assert.doesNotMatch(references, /CRM Payment/);

  await byId(page, 'booking-copy-point').click();
  await byId(page, 'auction-toast').getByText('Copied to clipboard').waitFor();
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), '55.1996,25.1124');
  await page.getByText('BACK IMAGE').click();
  await byId(page, 'auction-gallery').locator('img[src$="emirates-id-back.svg"]').first().waitFor();
  await goBack(page, 'CarBookingDetailPage');
  await goBack(page);

  // This car is picked up, and its payment is verified.
  await byId(page, 'auction-tab-in-transfer').click();
  await byId(page, 'booking-card-18056').click();
  await byId(page, 'booking-references').getByText('PAY-18056').waitFor();
  assert.equal(await byId(page, 'booking-copy-point').count(), 0);
  await goBack(page);

  await control('faults', { path: '/api/auction/bookings/18056', status: 502, text: '<h1>Bad Gateway</h1>' });
  await byId(page, 'booking-card-18056').click();
  await byId(page, 'booking-detail').getByTestId('auction-retry').click();
  await byId(page, 'booking-references').getByText('PAY-18056').waitFor();
  await goBack(page);

  await control('faults', { path: `${BOOKINGS}page=2`, status: 500, body: { error: 'Try later' } });
  await byId(page, 'auction-tab-delivered').click();
  await scrollUntil(page, () => byId(page, 'auction-retry').count());
  await byId(page, 'auction-retry').click();
  await titled(page, 'Delivered (13)');
  // The list starts anew, but is still scrolled to its end: the second page would follow at once.
  await control('faults', { path: `${BOOKINGS}page=2`, held: true });
  await byId(page, 'auction-tab-in-transfer').click();
  await byId(page, 'auction-tab-delivered').click();
  await titled(page, 'Delivered (10)');
  assert.deepEqual((await pagesAsked(BOOKINGS, 'delivered')).slice(0, 5), [1, 1, 2, 2, 1]);
  assert.deepEqual(await pagesAsked(BOOKINGS, 'pending-payment'), [1]);
  assert.equal((await eventsNamed(page, 'qja_pending_payments')).length, 1);
  assert.equal((await eventsNamed(page, 'qja_delivered'))[0]?.button_Action, 'View Delivered');
});

test('receipts come after a failed first load, page by page, and open their page', async () => {
  await control('faults', { path: RECEIPTS, status: 500, body: { error: 'Accounts are closed' } });
  const page = await open({ as: BIDDER });
  await byId(page, 'auction-bar-more').click();
  await byId(page, 'more-invoices').click();
  await byId(page, 'auction-invoices').getByTestId('auction-retry').waitFor();

  await pull(page);
  const newest = byId(page, 'invoice-card-18056');
  const [amount] = /AED [\d,]+/.exec(await newest.innerText())!;
  await newest.getByRole('button', { name: 'View Receipt' }).click();
  const receipt = page.frameLocator('iframe');
  await receipt.getByText('Receipt PAY-18056').waitFor();
  await receipt.locator('tfoot').getByText(amount).waitFor();
  await asked('/invoices/');
  assert.equal((await requests('/invoices/'))[0]!.headers['access-token'], undefined);
  await goBack(page, 'INOVICE_SCREEN');

  await scrollUntil(page, () => byId(page, 'invoice-card-17901').count());
  assert.deepEqual(await pagesAsked(RECEIPTS), [1, 1, 2]);
  assert.equal((await eventsNamed(page, 'view_invoice')).length, 1);
});
