import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page, Route } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { openRoute } from './support/routes';
import { stored } from './support/session';
import { allDrawn, PATIENCE, until } from './support/waiting';

const { open, control } = useApp();

interface Screen {
  name: string;
  show: (page: Page) => Promise<unknown>;
  /** Left by the arrow in the header. */
  isAbove?: boolean;
  /** How the addresses begin that it asks, each with a text that the answer brings. */
  calls: Record<string, string | RegExp>;
}

/** Pressed within the page: no toast can be in the way. */
const press = (control: Locator) => control.evaluate((element: HTMLElement) => element.click());
const tab = (name: string) => (page: Page) => press(byId(page, `tab-${name}`));
const first = (testID: RegExp) => (page: Page) =>
  press(page.getByTestId(testID).filter({ visible: true }).first());
const entry = (testID: string) => (page: Page) => press(shown(page, testID));
const route = (name: string, params?: object) => (page: Page) => openRoute(page, name, params);

const screens: Screen[] = [
  {
    name: 'home',
    show: tab('overview'),
    calls: {
      '/dealer/v1/agent/listing-summary/': 'Needs Attention',
      '/dealer/v2/agent/performance/': 'Impressions',
      '/dealer/v2/leads/leaderboard/': 'Rank',
    },
  },
  {
    name: 'the filters',
    show: route('Filters'),
    isAbove: true,
    calls: { '/dealer/v1/listing/facet/': 'Make' },
  },
  { name: 'listings', show: tab('listings'), calls: { '/dealer/v2/listing/?': 'Land Cruiser' } },
  {
    name: 'a listing',
    show: first(/^listings-ad-item-/),
    isAbove: true,
    calls: {
      '/dealer/v1/listing/': /similar listings|Performing/,
      '/dealer/v2/credits-consumption/': 'applied on',
    },
  },
  { name: 'leads', show: tab('LeadsScreen'), calls: { '/dealer/v1/leads/lpv/': 'Omar' } },
  {
    name: 'a lead',
    show: first(/^lead-card-/),
    isAbove: true,
    calls: { '/dealer/v1/leads/dpv/': 'called you', '/dealer/v2/listing/': 'Land Cruiser' },
  },
  {
    name: 'calls',
    show: entry('goto-call-tracking'),
    isAbove: true,
    calls: { '/dealer/v2/leads/calltrackings/': '+971505550142' },
  },
  {
    name: 'the inbox',
    show: route('Notifications'),
    isAbove: true,
    calls: { '/svc/notification-scheduler/api/v1/notifications/?': 'listings expire' },
  },
  { name: 'the account', show: tab('account'), calls: {} },
  {
    name: 'the history of credits',
    show: entry('credits-consumption-nav'),
    isAbove: true,
    calls: { '/dealer/v2/credits-consumption/': 'applied on' },
  },
  {
    name: 'the calculator',
    show: entry('credits-calculator-nav'),
    isAbove: true,
    calls: { '/dealer/v2/credit-calculator-field-options/': 'Sharjah' },
  },
  {
    name: 'the photographers',
    show: entry('spin-photograpphy-nav'),
    isAbove: true,
    calls: { '/dealer/v2/photography-booking-cities-credits/': 'Your Showroom' },
  },
  {
    name: 'the users',
    show: entry('manage-users-btn'),
    isAbove: true,
    calls: { '/dealer/v1/accounts/employee_list/': 'Omar Khan', '/dealer/v1/groups/': '1/3' },
  },
  {
    name: 'the notifications’ groups',
    show: entry('notification-preferences-nav-btn'),
    isAbove: true,
    calls: { '/svc/notification-scheduler/api/v1/notification/preferences/': 'Offers' },
  },
  { name: 'home again', show: tab('overview'), calls: {} },
  {
    name: 'the auctions',
    show: entry('auction-banner'),
    calls: { '/identitytoolkit.googleapis.com/': 'Live (' },
  },
  {
    name: 'an auction',
    show: first(/^auction-card-/),
    isAbove: true,
    calls: { '/api/auction/auctions/': 'Inspection' },
  },
  { name: 'the bookings', show: entry('auction-bar-bookings'), calls: { '/api/auction/bookings': 'AED' } },
  {
    name: 'the alerts',
    show: entry('auction-bar-alerts'),
    calls: { '/api/notifications/my_notifications': 'outbid' },
  },
];

const failures: Record<string, (route: Route) => Promise<unknown>> = {
  'a web page': each =>
    each.fulfill({ status: 502, contentType: 'text/html', body: '<html>Bad gateway</html>' }),
  'a refusal': each => each.fulfill({ status: 500, json: { detail: 'Server error' } }),
  'a cut line': each => each.abort(),
};

const ways = (page: Page) =>
  page.getByTestId(/^(load-again-btn|error-try-again-btn|auction-retry)$/).filter({ visible: true });
const backArrow = (page: Page) =>
  page
    .getByTestId(/^(page-back-btn|auction-back)$/)
    .filter({ visible: true })
    .last();
const spinners = (page: Page) => page.getByRole('progressbar').filter({ visible: true });
const textOf = async (page: Page) => (await page.locator('body').innerText()).replace(/\s+/g, ' ');

/** Lets the time pass in which the app tries by itself, and toasts go. */
async function soon(page: Page, what: string, isSo: () => Promise<unknown>) {
  const end = Date.now() + PATIENCE;
  while (!(await isSo())) {
    assert.ok(Date.now() < end, `${what}: ${(await textOf(page)).slice(0, 300)}`);
    // By this clock the app would soon give up what a busy machine has not answered yet.
    await allDrawn(page);
    await page.clock.runFor(1000);
  }
}

for (const [kind, fail] of Object.entries(failures)) {
  test(`after ${kind} for any of its calls, every screen offers another try, which brings all that is missing`, async () => {
    let broken = Object.keys(screens[0]!.calls);
    const page = await open({
      as: 'dealer@sandbox.example',
      prepare: async each => {
        await each.clock.install();
        await each.route(
          ({ pathname, search }) => broken.some(path => `${pathname}${search}`.startsWith(path)),
          fail,
        );
      },
    });
    await byId(page, 'tab-overview').waitFor();

    for (const { name, show, isAbove, calls } of screens) {
      broken = Object.keys(calls);
      await show(page);
      if (broken.length) {
        const hasSettled = async () => (await ways(page).count()) && !(await spinners(page).count());
        await soon(page, `${name} does not end in a way to try again`, hasSettled);
        // A list out of sight may still be loading, and counts 0 until then.
        const claimsNothing = async () => !/\bno \w+ (found|yet|available)|\(0\)/i.test(await textOf(page));
        await soon(page, `${name} calls missing what could not be loaded`, claimsNothing);

        broken = [];
        await press(ways(page).first());
        const texts = Object.values(calls);
        await soon(page, `${name} misses something of ${texts}`, async () => {
          const text = await textOf(page);
          return texts.every(wanted =>
            typeof wanted === 'string' ? text.includes(wanted) : wanted.test(text),
          );
        });
        assert.equal(await ways(page).count(), 0, name);
      }
      if (isAbove) await press(backArrow(page));
    }
  });
}

test('a start that fails can be tried again, and who sells or bids needs no agencies to go on', async () => {
  let answer: ((route: Route) => Promise<unknown>) | undefined;
  let broken = '';
  const page = await open({
    as: 'review@sandbox.example',
    prepare: each =>
      each.route(
        ({ pathname }) => pathname === broken,
        each => answer!(each),
      ),
  });
  const choice = byId(page, 'select-account-dealer_account');
  await choice.waitFor();
  for (answer of Object.values(failures)) {
    for (broken of ['/dealer/v2/get-user-informations/', '/dealer/v2/accounts/']) {
      await page.reload();
      const retry = byId(page, 'error-try-again-btn');
      await retry.waitFor();
      broken = '';
      await press(retry);
      await choice.waitFor();
    }
  }
  broken = '/dealer/v2/accounts/';
  answer = each => each.fulfill({ json: { payload: null } });
  await page.reload();
  await choice.waitFor();

  // At a desk the start asks for the details twice.
  await control('faults', {
    path: '/dealer/v2/get-user-informations/',
    skip: 1,
    status: 502,
    text: '<html>',
  });
  const desk = await open({ as: 'credits@sandbox.example', desk: true });
  await press(byId(desk, 'error-try-again-btn'));
  await byId(desk, 'tab-overview').waitFor();

  // Who sells cars, or bids, can do without the list of agencies.
  for (const [who, home] of [
    ['credits', 'tab-overview'],
    ['bidder', 'auctions-home'],
  ] as const) {
    const theirs = await open({
      as: `${who}@sandbox.example`,
      prepare: each => each.route('**/dealer/v2/accounts/**', failures['a web page']!),
    });
    await byId(theirs, home).waitFor();
  }
});

test('code that cannot be loaded fails in its own place, and comes with the next try', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  const offline = (isOffline: boolean) => page.context().setOffline(isOffline);
  await byId(page, 'period-filter-btn').first().waitFor();
  for (const [opener, content] of [
    ['credits-strip', 'credit-summary-balance'],
    ['period-filter-btn', 'dates-save'],
  ] as const) {
    await offline(true);
    await press(byId(page, opener).first());
    const retry = page.getByRole('dialog').getByTestId('load-again-btn');
    await retry.waitFor();
    await offline(false);
    await press(retry);
    await byId(page, content).waitFor();
    await page.keyboard.press('Escape');
    await byId(page, content).waitFor({ state: 'detached' });
  }

  await offline(true);
  await tab('account')(page);
  await byId(page, 'error-try-again-btn').waitFor();
  await tab('overview')(page);
  await offline(false);
  await tab('account')(page);
  await byId(page, 'credits-consumption-nav').waitFor();

  // Who waits for the line needs no button.
  await offline(true);
  await tab('listings')(page);
  await byId(page, 'error-try-again-btn').waitFor();
  await offline(false);
  await page.getByText('Land Cruiser').first().waitFor();
});

test('an answer that cannot be drawn is asked for anew with the next try, though the device has kept it', async () => {
  const path = '/dealer/v1/agent/listing-summary/';
  const listing_summary = [{ slug: 'is_high_performing', name: { en: 'odd' }, count: 1 }];
  await control('faults', { path, body: { listing_summary } });
  const page = await open({ as: 'dealer@sandbox.example' });
  const kept = () =>
    page.evaluate(key => localStorage.getItem(key) ?? '', stored('REACT_QUERY_OFFLINE_CACHE'));
  await until(async () => (await kept()).includes('odd'));
  await page.reload();
  await byId(page, 'error-try-again-btn').click();
  await byId(page, 'listings-summary-item').first().waitFor();
});
