import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { DAY, dayOf, gulfDayStart, MINUTE } from '../sandbox/world/dates';
import { byId, shown, stayAway, useApp } from './support/app';
import { pull, scrollBy } from './support/finger';
import { showListings } from './support/listings';
import { signIn, stored } from './support/session';
import { atRest, becomes, until } from './support/waiting';

const { open, control, requests, asked, whileUnanswered, origin } = useApp();

const DEALER = 'dealer@sandbox.example';
const LEADS = '/dealer/v1/leads/lpv/';
const FIGURES = '/dealer/v2/agent/performance/';
const CARS = '/dealer/v2/listing/?';
const CREDITS = '/dealer/v2/get-user-informations/';

/** Ten to midnight in Dubai, on the day of the newest lead: that may be yesterday, when it is just past midnight. */
async function lateEvening() {
  const session = await signIn(origin(), DEALER);
  const answer = await fetch(origin() + LEADS, {
    headers: { 'x-access-token': session[stored('access_token')]! },
  });
  const { leads } = (await answer.json()) as { leads: { _source: { date_sent: string } }[] };
  return gulfDayStart(Date.parse(leads[0]!._source.date_sent)) + DAY - 10 * MINUTE;
}

const placeOf = async (row: Locator) => (await row.boundingBox())!.y;

const lookAtAnotherApp = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

const dayAfter = (day: string) => dayOf(Date.parse(day) + DAY);

test('past midnight yesterday is another day, and figures end on the new one; after a night the new lead is there, and the list keeps its place', async () => {
  const time = await lateEvening();
  const page = await open({ as: DEALER, prepare: page => page.clock.install({ time }) });
  await asked(FIGURES);
  const firstAnswer = page.waitForResponse(answer => answer.url().includes(LEADS));
  await byId(page, 'tab-LeadsScreen').click();
  const answer = await (await firstAnswer).json();
  const [newest] = answer.leads;
  const day = byId(page, `lead-card-${newest._source.lead_id}`).getByTestId('leads-date');
  assert.match(await day.innerText(), /\d/);

  await stayAway(page, '00:20:00');
  await becomes(() => day.innerText(), 'Yesterday');
  assert.equal((await requests(`${LEADS}?`)).length, 1);
  const lastDays = async () => (await requests(FIGURES)).map(({ query }) => query.end_date);
  const [today] = await lastDays();
  await byId(page, 'tab-overview').click();
  await pull(page);
  await becomes(lastDays, [today, dayAfter(today!)]);
  await byId(page, 'tab-LeadsScreen').click();

  await scrollBy(page, 100);
  // The second page follows, and is none of this.
  await atRest(page);
  const place = await placeOf(day);
  const lead = { _id: 'new', _source: { ...newest._source, lead_id: 'new', user_first_name: 'Zubaida' } };
  await control('faults', {
    path: LEADS,
    status: 200,
    body: { ...answer, leads: [lead, ...answer.leads.slice(0, -1)] },
  });
  await stayAway(page, '08:00:00');
  await page.getByText('Zubaida').waitFor({ state: 'attached' });
  await becomes(() => placeOf(day), place);
});

test('a selection is left alone; the cars are asked for after it, and stay until they have come', async () => {
  const page = await open({ as: DEALER, prepare: page => page.clock.install() });
  const { select, row } = await showListings(page);
  // They are asked for again after a failure, too.
  await control('faults', { path: CARS, status: 500, body: {} });
  await pull(page);
  await byId(page, 'load-again-btn').waitFor();
  await select(1);
  await atRest(page);
  const before = (await requests(CARS)).length;
  const credits = (await requests(CREDITS)).length;
  await lookAtAnotherApp(page);
  await stayAway(page, '02:00:00');
  // The credits are no part of the selection.
  await asked(CREDITS, credits + 1);
  assert.equal((await requests(CARS)).length, before);
  await whileUnanswered({ path: CARS }, async () => {
    await byId(page, 'listings-header-active-bulk-selection').click();
    await asked(CARS, before + 1);
    await (await row(1)).waitFor();
  });
  await asked(CARS, before + 2);
});

test('whoever comes from elsewhere with something to see finds no old search; changing tabs keeps it', async () => {
  const page = await open({ as: DEALER });
  const search = shown(page, 'header-search');
  const searchFor = async (tab: string, text: string) => {
    await byId(page, tab).click();
    await search.fill(text);
    await search.press('Enter');
  };
  await searchFor('tab-listings', 'patrol');
  await asked(`${CARS}search_string=patrol`);
  await byId(page, 'tab-overview').click();
  await byId(page, 'tab-listings').click();
  assert.equal(await search.inputValue(), 'patrol');

  await byId(page, 'tab-overview').click();
  await byId(page, 'listings-summary-item').getByText('Needs Attention').click();
  await asked(`${CARS}limit=10&sort_by=updated_desc&rating=is_low_performing`);
  assert.equal(await search.inputValue(), '');

  await searchFor('tab-LeadsScreen', 'omar');
  await asked(`${LEADS}?search_string=omar`);
  await byId(page, 'tab-overview').click();
  await control('push', { gcm_webUrl: 'ziredoded://leads' });
  await until(async () => (await requests(`${LEADS}?limit=10`)).length === 2);
  await becomes(() => search.inputValue(), '');
});
