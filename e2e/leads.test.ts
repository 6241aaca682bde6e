import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { pull, refreshed, scrollUntil } from './support/finger';
import { openRoute } from './support/routes';
import { allDrawn, becomes, readToast, until } from './support/waiting';

const { open, control, requests, asked } = useApp();

const LIST = '/dealer/v1/leads/lpv/';
const HISTORY = '/dealer/v1/leads/dpv/';
const FAILED = 'something went wrong';

const rows = (page: Page) => page.getByTestId(/^lead-card-/).filter({ visible: true });
const row = (page: Page, text: string) => rows(page).filter({ hasText: text }).first();
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor();
const back = (page: Page) => byId(page, 'page-back-btn').filter({ visible: true }).click();
const eventsOf = (page: Page, wanted: RegExp) =>
  page
    .evaluate(() => window.__sellvane!.events)
    .then(events => events.filter(({ name }) => wanted.test(name)));

async function openTab() {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'tab-LeadsScreen').click();
  await rows(page).first().waitFor();
  return page;
}

async function search(page: Page, text: string) {
  await byId(page, 'header-search').fill(text);
  await byId(page, 'header-search').press('Enter');
}

/** The first pages that the back end was asked for, without what all such requests have. */
const searches = async () =>
  (await requests(LIST)).filter(({ query }) => !query.offset).map(({ query: { limit, ...query } }) => query);

test('search, quick filter, order and the filter screen go together', async () => {
  const page = await openTab();
  await byId(page, 'lead-type-all-btn')
    .getByText(/All \(1\d{3}\)/)
    .waitFor();

  await control('faults', { path: LIST, delayMs: 500 });
  await search(page, 'Omar');
  await search(page, ' Nobody & أحد ');
  await page.getByText('No leads found').waitFor();
  await search(page, 'Omar Haddad');
  await byId(page, 'lead-type-all-btn').getByText('All (3)').waitFor();

  await byId(page, 'lead-type-whatsapp-btn').click();
  await until(async () => (await rows(page).count()) === 2);
  await byId(page, 'lead-type-whatsapp-btn').click();
  await byId(page, 'sort-lead-chip').click();
  await page.getByText('Oldest to newest').click();
  await page.getByText('Apply', { exact: true }).click();
  await rows(page).first().getByText('Yesterday').waitFor();

  await openRoute(page, 'Leads Filter');
  for (const [picker, choice] of [
    ['make', 'Nissan'],
    ['model', 'Patrol'],
  ] as const) {
    await byId(page, `filters-${picker}-nav-btn`).click();
    await byId(page, 'bottomsheet').getByText(choice, { exact: true }).click();
    await page.getByText('Apply', { exact: true }).click();
    await byId(page, 'bottomsheet').waitFor({ state: 'detached' });
  }
  await byId(page, 'lead-type-sms-btn').filter({ visible: true }).click();
  await byId(page, 'filters-show-results-btn').click();
  await row(page, 'Patrol').waitFor();
  await openRoute(page, 'Leads Filter');
  await byId(page, 'filters-reset-btn').click();
  await byId(page, 'lead-type-all-btn').getByText('All (3)').waitFor();

  const newest = { sort_by: 'created_desc' };
  const oldest = { search_string: 'omar haddad', sort_by: 'created_asc' };
  assert.deepEqual(await searches(), [
    newest,
    { search_string: 'omar', ...newest },
    { search_string: 'nobody & أحد', ...newest },
    { search_string: 'omar haddad', ...newest },
    { search_string: 'omar haddad', ...newest, leadtype: 'is_whatsapp_lead' },
    { ...oldest, leadtype: 'is_whatsapp_lead' },
    { ...oldest, make: 'nissan', model: 'patrol', leadtype: 'is_sms_lead' },
    oldest,
  ]);
  assert.deepEqual(
    (await eventsOf(page, /filter|sort/)).map(({ name, params }) => params.value ?? name),
    [
      'quick_filters_click',
      'quick_filters_click',
      'created_asc',
      'makes: Nissan|models: Patrol|listing_type: is_sms_lead',
    ],
  );
});

test('a failed refresh or page says so, loses no row and can be asked for again', async () => {
  const page = await openTab();
  await row(page, 'Omar').waitFor();

  await control('faults', { path: LIST, status: 500, body: {} });
  await pull(page);
  await byId(page, 'general-toast').waitFor();
  await pull(page);
  await refreshed(page);
  assert.equal(await byId(page, 'load-again-btn').or(byId(page, 'general-toast')).count(), 0);
  await control('faults', { path: LIST, status: 500, body: {} });
  await pull(page);
  await readToast(page, FAILED);
  await row(page, 'Omar').waitFor();
  await byId(page, 'load-again-btn').click();
  await byId(page, 'load-again-btn').waitFor({ state: 'detached' });

  await control('faults', { path: `${LIST}?limit=10&sort_by=created_desc&offset=30`, status: 500, body: {} });
  await scrollUntil(page, () => byId(page, 'load-again-btn').count());
  await readToast(page, FAILED);
  await byId(page, 'load-again-btn').click();
  await scrollUntil(page, async () => (await requests(LIST)).some(({ query }) => query.offset === '40'));

  const hollow = { _id: 'h', _source: { lead_id: 1, user_first_name: null, kilometers: 'n/a', year: null } };
  await control('faults', {
    path: `${LIST}?search`,
    status: 200,
    body: { leads: [null, { _id: 'x' }, hollow] },
  });
  // A list that moves leaves the focus in the field.
  await byId(page, 'header-search').fill('anything');
  await scrollUntil(page, async () => (await requests(LIST)).some(({ query }) => query.offset === '60'));
  await page.keyboard.press('Enter');
  assert.equal(await byId(page, 'lead-card-1').textContent(), 'Unregistered UserNo product applied');
});

test('opened leads stay marked after a restart; one without contact details says so', async () => {
  const page = await openTab();
  const colorOf = (name: string) =>
    row(page, name)
      .getByText('Yesterday')
      .evaluate(date => getComputedStyle(date).color);
  const unread = await colorOf('priya');

  await row(page, 'Unregistered User').click();
  await page.getByText('Contact Unavailable').waitFor();
  await byId(page, 'dialog-close-btn').click();
  await row(page, 'priya').dblclick();
  await byId(page, 'lead-whatsapp-btn').click();
  await readToast(page, 'Phone number of the lead is not available');
  assert.deepEqual(await eventsOf(page, /_lead$/), []);
  await back(page);
  assert.notEqual(await colorOf('priya'), unread);

  await page.reload();
  await byId(page, 'tab-LeadsScreen').click();
  assert.equal(await colorOf('Daniel'), unread);
  assert.notEqual(await colorOf('priya'), unread);
});

test('a lead offers the ways that its history holds, and tells a deleted ad from a failure', async () => {
  const page = await openTab();
  const ways = () => page.getByTestId(/^lead-\w+-btn$/).filter({ visible: true });

  await row(page, 'Daniel').click({ position: { x: 40, y: 20 } });
  await heading(page, 'Daniel Okafor-W...');
  await page.getByText('This listing has been deleted').waitFor();
  await byId(page, 'lead-sms-btn').waitFor();
  assert.equal(await ways().count(), 2);
  await back(page);

  // Home asks for the listings too.
  await allDrawn(page);
  await control('faults', { path: '/dealer/v2/listing/', status: 500, body: { detail: 'Server error' } });
  await control('faults', { path: HISTORY, status: 500, body: {} });
  await row(page, 'فاطمة').click();
  await asked(HISTORY, 2);
  // The toast leaves the way back free, and the way to try again.
  const [head, toast, again] = await Promise.all(
    [
      byId(page, 'page-back-btn').last(),
      byId(page, 'general-toast'),
      byId(page, 'load-again-btn').first(),
    ].map(async part => (await part.waitFor(), (await part.boundingBox())!)),
  );
  assert.ok(head!.y + head!.height <= toast!.y && toast!.y + toast!.height <= again!.y);
  await readToast(page, FAILED);
  await byId(page, 'load-again-btn').last().click();
  await until(async () => (await byId(page, 'lead-history-entry').count()) === 5);
  assert.equal(await page.getByText(/has been deleted|Show all/).count(), 0);
  await back(page);

  const [listing] = await Promise.all([page.waitForResponse(/details/), row(page, 'Omar').click()]);
  const { title } = await listing.json();
  await page.getByText('Omar Haddad called you').waitFor();
  assert.equal(await byId(page, 'lead-history-entry').count(), 4);
  await page.getByText('Show all').click();
  // Of six, one is a chat.
  await until(async () => (await byId(page, 'lead-history-entry').count()) === 5);

  const links = await page.evaluateHandle(() => {
    const opened: string[] = [];
    window.open = link => (opened.push(String(link)), null);
    return opened;
  });
  const text = encodeURIComponent(
    `Hi, Thank you for showing your interest in ${title}. Are you interested in viewing this vehicle?`,
  );
  // The text message comes last: Chromium may lose the click that follows one to an "sms:" address.
  await byId(page, 'lead-whatsapp-btn').click();
  for (const [way, address] of [
    ['call', 'tel:+971505550142'],
    ['sms', `sms:+971505550142?body=${text}`],
  ]) {
    const leaving = page.waitForRequest(address!);
    await byId(page, `lead-${way}-btn`).click();
    await leaving;
  }
  // Only a page needs a window.
  await becomes(() => links.jsonValue(), [`https://api.whatsapp.com/send?text=${text}&phone=971505550142`]);
});

test("from a listing's leads to a buyer's and back: each list keeps its own rows", async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'tab-listings').click();
  await page
    .getByTestId(/^listings-ad-item-/)
    .first()
    .click();
  await byId(page, 'more-btn-dpv').click();
  await page.getByText('View Leads').click();
  await row(page, 'فاطمة').waitFor();
  const shown = async (testID: string) => [
    ...new Set(await rows(page).getByTestId(testID).allTextContents()),
  ];
  assert.deepEqual(await shown('leads-make'), ['Toyota • Land Cruiser']);

  await row(page, 'Omar').click();
  await heading(page, 'Omar Haddad');
  await byId(page, 'more-btn-dpv').filter({ visible: true }).click();
  await page.getByText('omar.haddad@mail.example').waitFor();
  await page.getByText('View past inquiries').click();
  await row(page, 'Patrol').waitFor();
  assert.deepEqual(await shown('leads-name'), ['Omar Haddad']);
  await row(page, 'Patrol').click();
  await byId(page, 'model').getByText('Patrol').filter({ visible: true }).waitFor();

  await back(page);
  await row(page, 'Patrol').waitFor();
  await back(page);
  await byId(page, 'lead-call-btn').waitFor();
  await back(page);
  await heading(page, 'Toyota Land Cru...');
  await row(page, 'فاطمة').waitFor();
  assert.deepEqual(await shown('leads-make'), ['Toyota • Land Cruiser']);
  assert.deepEqual(
    (await searches()).map(query => Object.keys(query).join()),
    ['sort_by,leadtype,listingIds', 'sort_by,leadtype,userIds'],
  );
});
