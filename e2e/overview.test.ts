import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { pull, touch } from './support/finger';
import { stored } from './support/session';
import { becomes, readToast, until } from './support/waiting';

const { open, changeUser, control, requests, asked } = useApp();

const DEALER = 'credits@sandbox.example';
const SUMMARY = '/dealer/v1/agent/listing-summary/';
const PERFORMANCE = '/dealer/v2/agent/performance/';
const LEADERBOARD = '/dealer/v2/leads/leaderboard/';
const DETAILS = '/dealer/v2/get-user-informations/';
const COUNT = '/dealer/v2/listing/';
const UNREAD = '/svc/notification-scheduler/api/v1/notifications/count/';

const lines = (page: Page) => byId(page, 'listings-summary-item');
const first = (page: Page) => byId(page, 'overview-page-first');
const second = (page: Page) => byId(page, 'overview-page-second');
const counts = (paths: string[]) => Promise.all(paths.map(async path => (await requests(path)).length));

async function filled(page: Page) {
  await lines(page).first().waitFor();
  await byId(page, 'performance-chart').waitFor();
  await byId(page, 'leaderboard-table').waitFor();
}

test('the cards stand before their figures and stay where they are; a pull loads them all again; a line leads to its listings', async () => {
  await control('faults', { path: SUMMARY, held: true });
  const page = await open({ as: DEALER });
  const place = () => byId(page, 'overview-page-tab-first').boundingBox();
  const before = await place();
  assert.equal(await lines(page).count(), 0);
  // The finger comes down on a placeholder, which is gone when it pulls.
  const finger = await touch(page, 195, 300);
  await control('release');
  await filled(page);
  assert.deepEqual(await place(), before);

  const paths = [SUMMARY, PERFORMANCE, LEADERBOARD, DETAILS];
  const atStart = await counts(paths);
  await finger.to(600);
  await finger.end();
  await Promise.all(paths.map((path, index) => asked(path, atStart[index]! + 1)));
  await filled(page);

  const low = lines(page).filter({ hasText: 'Needs Attention' });
  const count = /\)\s*(\d+)/.exec(await low.innerText())![1];
  const filtered = page.waitForResponse(/rating=is_low_performing/);
  await low.click();
  await byId(page, 'rating-type-low-btn').and(page.locator('[aria-pressed=true]')).waitFor();
  assert.equal((await (await filtered).json())._meta.total_count, Number(count));

  await byId(page, 'tab-overview').click();
  await byId(page, 'listings-summary-view-all-btn').click();
  await byId(page, 'rating-type-all-btn').and(page.locator('[aria-pressed=true]')).waitFor();

  const events = await page.evaluate(() => globalThis.__sellvane!.events);
  const atHome = (wanted: string) =>
    events.filter(({ name, params }) => name === wanted && params.pagetype === 'home');
  assert.equal(atHome('page_view').length, 2);
  assert.equal(atHome('listings_summary_click')[0]?.params.listing_summary_segment, 'is_low_performing');
});

for (const language of ['en', 'ar'] as const)
  test(`a swipe and a tab change between performance and leads (${language})`, async () => {
    const page = await open({ as: DEALER, language });
    await filled(page);
    const isInView = (shown: typeof first) => until(async () => (await shown(page).boundingBox())?.x === 0);
    const { y } = (await byId(page, 'performance-overview-tab').first().boundingBox())!;
    const [from, to] = language === 'en' ? [340, 50] : [50, 340];
    await page.mouse.move(from, y + 30);
    await page.mouse.down();
    await page.mouse.move(to, y + 30, { steps: 8 });
    await page.mouse.up();
    await isInView(second);
    await byId(page, 'overview-page-tab-second').and(page.locator('[aria-selected=true]')).waitFor();

    await second(page)
      .getByRole('cell', { name: language === 'ar' ? '1' : '1st', exact: true })
      .first()
      .waitFor();
    await second(page).getByTestId('performance-overview-tab').nth(1).click();
    await second(page).getByRole('cell', { name: 'Patrol' }).waitFor();

    await byId(page, 'overview-page-tab-first').click();
    await isInView(first);
    // The swipe began on a metric, and was no press on it.
    assert.equal(await first(page).getByRole('tab').first().getAttribute('aria-selected'), 'true');
    await byId(page, 'performance-overview-insights-info-btn').first().click();
    await byId(page, 'performance-overview-insights-got-btn').click();
    await byId(page, 'bottomsheet').waitFor({ state: 'detached' });
  });

test('what fails out of sight is asked for again in silence; a card that fails claims nothing, and is not remembered', async () => {
  await control('faults', { path: UNREAD, status: 500, body: {} });
  await control('faults', { path: LEADERBOARD, status: 500, body: {}, times: 2 });
  const page = await open({ as: DEALER });
  await lines(page).first().waitFor();
  await byId(page, 'performance-chart').waitFor();
  await asked(UNREAD);
  await second(page).getByTestId('load-again-btn').waitFor({ state: 'attached' });
  assert.equal(await byId(page, 'general-toast').count(), 0);
  await byId(page, 'overview-page-tab-second').click();
  await readToast(page, /something went wrong/);
  assert.doesNotMatch(await second(page).innerText(), /did not get/);
  await second(page).getByTestId('load-again-btn').click();
  await byId(page, 'leaderboard-table').waitFor();

  // The tables of the former period do not stand under the new one, and the filter leads back to them.
  const choose = async (chip: string) => {
    await second(page).getByTestId('period-filter-btn').click();
    await byId(page, chip).click();
    await byId(page, 'dates-save').click();
    await byId(page, 'dates-save').waitFor({ state: 'detached' });
  };
  await control('faults', { path: LEADERBOARD, status: 502, text: '<html>Bad gateway</html>' });
  await choose('7days-chip-btn');
  await readToast(page, /something went wrong/);
  assert.equal(await byId(page, 'leaderboard-table').count(), 0);
  await choose('30days-chip-btn');
  await byId(page, 'leaderboard-table').waitFor();
  assert.equal((await requests(LEADERBOARD)).length, 4);

  await control('faults', { path: COUNT, status: 500, body: {} });
  await control('faults', { path: PERFORMANCE, status: 400, body: { detail: 'No' } });
  await byId(page, 'overview-page-tab-first').click();
  await page.getByText('Listings Summary').scrollIntoViewIfNeeded();
  await pull(page);
  await first(page).getByTestId('load-again-btn').waitFor();
  await first(page).getByTestId('period-filter-btn').waitFor();
  assert.equal(await page.getByText(/Stay tuned/).count(), 0);
  await first(page).getByTestId('load-again-btn').click();
  await byId(page, 'performance-chart').waitFor();
  await lines(page).first().waitFor();
});

test('a dealer without listings is told to wait, who rents cars out has no figures yet, and the flag leaves one card', async () => {
  const page = await open({ as: 'empty@sandbox.example' });
  await page.getByText(/Stay tuned/).waitFor();
  await byId(page, 'performance-chart').waitFor();
  await second(page)
    .getByText(/did not get any leads in between \d{4}-/)
    .waitFor();
  assert.deepEqual(await counts([SUMMARY]), [0]);

  await control('reset');
  await changeUser(page, 'rental@sandbox.example');
  await becomes(() => page.getByText('Coming Soon').count(), 3);
  const isFocused = (link: HTMLElement) => (link.focus(), link === document.activeElement);
  assert.equal(await byId(page, 'listings-summary-view-all-btn').evaluate(isFocused), false);
  assert.equal(await byId(page, 'auction-banner').count(), 0);
  assert.deepEqual(await counts([PERFORMANCE, LEADERBOARD]), [0, 0]);

  await control('flags', { new_leads_feature: 'disabled' });
  await changeUser(page, DEALER);
  await byId(page, 'performance-overview-widget').getByTestId('performance-chart').waitFor();
  assert.equal(await byId(page, 'overview-page-tab-second').count(), 0);
});

test('a regular user is asked for a rating, and the answer is kept', async () => {
  const page = await open({ as: DEALER });
  const key = stored('rating_popup_info_payload');
  const record = () =>
    page.evaluate(([name, user]) => JSON.parse(localStorage.getItem(name) ?? '{}')[user], [
      key,
      DEALER,
    ] as const);
  await filled(page);
  assert.deepEqual(await record(), { mainCounter: 1 });

  await page.evaluate(([name, text]) => localStorage.setItem(name, text), [
    key,
    JSON.stringify({ [DEALER]: { mainCounter: 9, timesAWeek: 4 } }),
  ] as const);
  await page.reload();
  await page.getByText('Rate your experience with us').waitFor();
  await page.getByTestId(/rating-dialog-not-now/).click();
  await page.getByTestId(/rating-dialog-rate/).waitFor({ state: 'detached' });
  const { mainCounter, onceAMonth } = await record();
  assert.deepEqual([mainCounter, onceAMonth], [0, true]);
});
