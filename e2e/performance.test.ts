import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { byId, useApp } from './support/app';

const { open, control, requests, asked, whileUnanswered } = useApp();

const DEALER = 'credits@sandbox.example';
const PERFORMANCE = '/dealer/v2/agent/performance/';
const HOUR = 3_600_000;

/** Ten hours behind UTC all year: a day that slipped into another zone would show. */
const openFarWest = () => open({ as: DEALER, context: { timezoneId: 'Pacific/Honolulu' } });
const daysAgo = (days: number) => new Date(Date.now() - (10 + 24 * days) * HOUR).toISOString().slice(0, 10);
const period = (from: number, to = 0) => ({ start_date: daysAgo(from), end_date: daysAgo(to) });

function partsOf(days: number) {
  const [year, month, day] = daysAgo(days).split('-');
  return {
    digits: `${month}${day}${year}`,
    cell: `date-picker-day-${year}-${Number(month) - 1}-${Number(day)}`,
  };
}

const filter = (page: Page) => byId(page, 'period-filter-btn').first();
const exportPart = (page: Page, part: string) => byId(page, `performance-overview-export-${part}`);

async function retype(field: Locator, digits: string) {
  await field.clear();
  await field.pressSequentially(digits);
}

async function save(page: Page) {
  await byId(page, 'dates-save').click();
  await byId(page, 'dates-save').waitFor({ state: 'detached' });
  await byId(page, 'performance-chart').waitFor();
  return (await requests(PERFORMANCE)).at(-1)?.query;
}

test('a period that hangs is given up for the next one', async () => {
  const page = await openFarWest();
  await byId(page, 'performance-chart').waitFor();
  const choose = async (days: number) => {
    await filter(page).click();
    await byId(page, `${days}days-chip-btn`).click();
    await byId(page, 'dates-save').click();
    await byId(page, 'dates-save').waitFor({ state: 'detached' });
  };
  await control('faults', { path: PERFORMANCE, held: true });
  await choose(7);
  await asked(PERFORMANCE, 2);
  const ended = page.waitForEvent('requestfailed', { timeout: 15_000 });
  await choose(15);
  await ended;
  await byId(page, 'performance-chart').waitFor();
});

test('a period is chosen by its chip, by taps and by typing; closing the picker changes nothing', async () => {
  const page = await openFarWest();
  await byId(page, 'performance-chart').waitFor();
  assert.deepEqual((await requests(PERFORMANCE))[0]?.query, period(30));

  for (const days of [7, 15, 90, 30]) {
    await filter(page).click();
    await byId(page, `${days}days-chip-btn`).click();
    // The 30 days come from the cache.
    assert.deepEqual(await save(page), period(days === 30 ? 90 : days));
    await filter(page).getByText(`Last ${days} days`).waitFor();
  }

  await filter(page).click();
  await byId(page, partsOf(40).cell).click();
  assert.ok(await byId(page, 'dates-save').isDisabled());
  await byId(page, partsOf(2).cell).click();
  assert.deepEqual(await save(page), period(40, 2));
  await filter(page)
    .getByText(`${daysAgo(40)} - ${daysAgo(2)}`)
    .waitFor();

  await filter(page).click();
  await byId(page, 'dates-toggle').click();
  await byId(page, 'dates-start-field').and(page.locator(':focus')).waitFor();
  await retype(byId(page, 'dates-start-field'), partsOf(91).digits);
  await page.getByText(/^Must be between/).waitFor();
  await retype(byId(page, 'dates-start-field'), partsOf(1).digits);
  await page.getByText('Start Date should be lower than End Date').waitFor();
  assert.ok(await byId(page, 'dates-save').isDisabled());
  await retype(byId(page, 'dates-end-field'), partsOf(1).digits);
  assert.deepEqual(await save(page), period(1, 1));

  await filter(page).click();
  await byId(page, '7days-chip-btn').click();
  await byId(page, 'dates-close').click();
  await byId(page, 'dates-close').waitFor({ state: 'detached' });
  await filter(page)
    .getByText(`${daysAgo(1)} - ${daysAgo(1)}`)
    .waitFor();
  assert.equal((await requests(PERFORMANCE)).length, 6);
});

test('the account, the leaderboard and a listing are each exported with their own period', async () => {
  const page = await openFarWest();
  const send = async (link: Locator) => {
    await link.click();
    await exportPart(page, 'submit-btn').click();
    await exportPart(page, 'done-btn').click();
    await byId(page, 'bottomsheet').waitFor({ state: 'detached' });
  };
  await filter(page).click();
  await byId(page, '7days-chip-btn').click();
  await save(page);
  await send(exportPart(page, 'btn').first());
  await byId(page, 'overview-page-tab-second').click();
  await send(exportPart(page, 'btn').last());

  await byId(page, 'tab-listings').click();
  await page
    .getByTestId(/^listings-ad-item-/)
    .first()
    .click();
  const widget = byId(page, 'performance-overview-widget');
  await widget.getByTestId('performance-chart').waitFor();
  await send(widget.getByTestId('performance-overview-export-btn'));

  const listing = (await requests('/dealer/v2/listing/')).find(({ path }) =>
    path.endsWith('/details/'),
  )!.path;
  assert.deepEqual(
    (await requests()).filter(({ path }) => path.endsWith('/export/')).map(({ path, body }) => [path, body]),
    [
      [`${PERFORMANCE}export/`, { email: DEALER, ...period(7) }],
      ['/dealer/v2/leads/leaderboard/export/', { email: DEALER, ...period(30) }],
      [listing.replace('details/', 'performance/export/'), { email: DEALER, ...period(30) }],
    ],
  );
});

test('a press beside the picker closes it; the export form refuses a wrong address, sends once, and stays open whatever fails', async () => {
  const EXPORT = `${PERFORMANCE}export/`;
  const page = await open({ as: DEALER, desk: true });
  await byId(page, 'performance-chart').waitFor();
  await filter(page).click();
  await byId(page, 'dates-save').waitFor();
  await page.mouse.click(100, 450);
  await byId(page, 'dates-save').waitFor({ state: 'detached' });

  await exportPart(page, 'btn').first().click();
  const field = exportPart(page, 'email-field').and(page.locator('input'));
  const submit = exportPart(page, 'submit-btn');

  await field.fill('boss@cars');
  await submit.click();
  await exportPart(page, 'error-message').getByText('Please enter a valid email address').waitFor();

  await field.fill(' boss@cars.ae ');
  await page.context().setOffline(true);
  await submit.click();
  await exportPart(page, 'error-message').getByText('Please check your internet connection').waitFor();
  await page.context().setOffline(false);

  await whileUnanswered({ path: EXPORT, body: { success: false } }, () => submit.dblclick());
  await asked(EXPORT);
  await exportPart(page, 'error-message').getByText('Oops, something went wrong').waitFor();
  assert.deepEqual(
    (await requests(EXPORT)).map(({ body }) => body?.email),
    ['boss@cars.ae'],
  );

  await control('faults', { path: EXPORT, status: 502, text: '<html>Bad gateway</html>' });
  await submit.click();
  await exportPart(page, 'error-message').getByText('No answer yet').waitFor();
});
