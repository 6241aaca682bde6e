import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { hold, pull, scrollBy, scrollUntil, swipe } from './support/finger';
import { allDrawn, atRest, becomes, comesInSight, readToast, until } from './support/waiting';

const { open, control, requests, asked } = useApp();

const DEALER = 'dealer@sandbox.example';
/** The home tab asks for the listings too, without a query. */
const PATH = '/dealer/v2/listing/?';

const rows = (page: Page) => page.getByTestId(/^listings-ad-item-/);
const row = (page: Page, car: string) => rows(page).filter({ hasText: car }).first();
const marked = (page: Page) => rows(page).and(page.getByRole('button', { pressed: true }));

async function openList(as = DEALER) {
  const page = await open({ as });
  await byId(page, 'tab-listings').click();
  await rows(page).first().waitFor();
  return page;
}

/** The first pages that the back end was asked for, without what all such requests have. */
async function searches() {
  const asked = (await requests(PATH)).filter(({ query }) => !query.offset);
  return asked.map(({ query: { limit, ...query } }) => query);
}

const drag = (page: Page, car: string, distance: number) => swipe(page, row(page, car), distance);

/** In select mode: how many rows have their check box beside their photo. */
const strayBoxes = (page: Page) =>
  rows(page).evaluateAll(
    all =>
      all.filter(each => {
        const [photo, box] = ['img', '[role=checkbox]'].map(part =>
          each.querySelector(part)!.getBoundingClientRect(),
        );
        return box!.bottom > photo!.bottom || box!.top < (photo!.top + photo!.bottom) / 2;
      }).length,
  );

/** Waits until a row lies so far beside its place. */
const standsAt = (page: Page, car: string, x: number) =>
  until(async () => (await row(page, car).boundingBox())!.x === x);

test('a search that hangs is given up for the next one', async () => {
  const page = await openList();
  const search = async (car: string) => {
    await byId(page, 'header-search').fill(car);
    await byId(page, 'header-search').press('Enter');
  };
  const patrols = `${PATH}search_string=patrol`;
  await control('faults', { path: patrols, held: true });
  await search('patrol');
  await asked(patrols);
  // By itself the app would give it up after 20 seconds.
  const ended = page.waitForEvent('requestfailed', { timeout: 15_000 });
  await search('camry');
  await ended;
  await row(page, 'Camry').waitFor();
});

test('search, quick filter and order each ask for what they say, and go together', async () => {
  const page = await openList();
  const search = byId(page, 'header-search');
  await search.fill(' patrol & قوي ٢٠٢٣ ');
  await search.press('Enter');
  await page.getByText('Please try searching for a different keyword.').waitFor();
  await search.fill(' patrol ');
  await search.press('Enter');
  await row(page, 'Nissan').waitFor();

  await byId(page, 'rating-type-low-btn').click();
  await byId(page, 'lpv-filter-btn').getByText('1').waitFor();
  await rows(page).first().waitFor();
  await page.getByText('Sort', { exact: true }).click();
  await page.getByText('Lowest to highest (Price)').click();
  await page.getByText('Apply', { exact: true }).click();
  await rows(page).first().waitFor();
  await byId(page, 'header-search-close').click();
  await row(page, 'Toyota').waitFor();

  const newest = { sort_by: 'updated_desc' };
  const cheapest = { rating: 'is_low_performing', sort_by: 'price_asc' };
  assert.deepEqual(await searches(), [
    newest,
    { search_string: 'patrol & قوي 2023', ...newest },
    { search_string: 'patrol', ...newest },
    { search_string: 'patrol', ...newest, rating: 'is_low_performing' },
    { search_string: 'patrol', ...cheapest },
    cheapest,
  ]);
  assert.equal((await requests('/dealer/v1/listing/facet/')).length, 1);
  const events = await page.evaluate(() => window.__sellvane!.events);
  assert.deepEqual(
    events
      .filter(({ name }) => /search|filters|sort/.test(name))
      .map(({ params }) => params.value ?? params.page_section),
    ['patrol & قوي 2023', 'patrol', 'is_low_performing', 'price_asc', ''],
  );
});

test('the list goes on page by page to its end, and keeps what it has when a page fails', async () => {
  await control('faults', { path: PATH, skip: 3, status: 500, body: {} });
  const page = await openList('credits@sandbox.example');
  await byId(page, 'rating-type-all-btn').getByText('All (57)').waitFor();
  const seen = new Set<string>();
  const readUntil = (count: number) =>
    scrollUntil(page, async () => {
      const drawn = await rows(page).evaluateAll(all => all.map(car => car.getAttribute('data-testid')!));
      for (const car of drawn) seen.add(car);
      return seen.size >= count;
    });
  await readUntil(30);
  await byId(page, 'load-again-btn').click();
  await readUntil(57);
  // Only packages have ads that run out.
  assert.equal(await page.getByText(/Renews|Expires/).count(), 0);

  const offsets = (await requests(PATH)).map(({ query }) => query.offset);
  assert.deepEqual(offsets, [undefined, '10', '20', '30', '30', '40', '50']);
});

test('a failed refresh keeps the cars, but under a failed filter stand neither they nor their next page', async () => {
  const page = await openList();
  const retry = byId(page, 'load-again-btn');
  await atRest(page);
  await page.context().setOffline(true);
  await pull(page);
  await retry.waitFor();
  assert.ok(await row(page, 'Land Cruiser').isVisible());
  await readToast(page, 'Oops, something went wrong');

  await byId(page, 'rating-type-low-btn').click();
  await readToast(page, 'Oops, something went wrong');
  assert.equal(await rows(page).count(), 0);
  await scrollBy(page, 5000);
  await page.context().setOffline(false);
  const before = (await requests(PATH)).length;
  await retry.click();
  await row(page, 'Hilux').waitFor();
  for (const { query } of (await requests(PATH)).slice(before))
    assert.equal(query.rating, 'is_low_performing');
});

test('a mouse pulls the list too, and opens nothing', async () => {
  const page = await open({ as: DEALER, desk: true });
  await byId(page, 'tab-listings').click();
  await row(page, 'Patrol').hover();
  await page.mouse.down();
  const { x, y, width, height } = (await row(page, 'Patrol').boundingBox())!;
  await page.mouse.move(x + width / 2 - 70, y + height / 2 + 200, { steps: 8 });
  await page.mouse.up();
  await until(async () => (await searches()).length === 2);
  assert.equal(await byId(page, 'page-back-btn').count(), 0);
});

test('a pull loads the list, the filters’ options and the dealer’s figures anew, and ends select mode', async () => {
  const page = await openList();
  const cancel = byId(page, 'listings-selectallbar-cancel-action');
  await asked('/dealer/v1/listing/facet/', 1);
  await byId(page, 'listings-header-active-bulk-selection').click();
  await cancel.waitFor();
  const figures = await requests('/dealer/v2/get-user-informations/');

  await pull(page);
  await cancel.waitFor({ state: 'detached' });
  await asked('/dealer/v1/listing/facet/', 2);
  await asked('/dealer/v2/get-user-informations/', figures.length + 1);
  const [first] = await searches();
  await becomes(searches, [first, first]);
});

test('a long press begins a selection, taps go on with it, and cancelling forgets it', async () => {
  // With one page there, a phone that is turned asks for it again.
  await control('faults', { path: PATH, skip: 1, held: true });
  const page = await openList();
  await hold(page, row(page, 'Patrol'));
  await page.getByText('1 Listing(s) Selected').waitFor();
  // A second one does nothing.
  await hold(page, row(page, 'Land Cruiser'));
  await hold(page, row(page, 'Patrol'));
  await row(page, 'Land Cruiser').click();
  await page.getByText('2 Listing(s) Selected').waitFor();
  await page.evaluate(() => void screen.orientation.dispatchEvent(new Event('change')));
  await control('release');
  await allDrawn(page);
  assert.equal(await marked(page).count(), 2);
  await row(page, 'Patrol').click();
  await page.getByText('1 Listing(s) Selected').waitFor();
  await byId(page, 'ad-bottomsheet-cancel-btn').click();

  await byId(page, 'select-mode-panel').waitFor({ state: 'detached' });
  // The panel comes to stand under this finger.
  await hold(page, row(page, 'Mustang').getByText('Mustang'), 1500);
  await allDrawn(page);
  assert.equal(await page.getByText(/^Grayed out buttons/).count(), 0);
  await byId(page, 'ad-bottomsheet-cancel-btn').click();

  await byId(page, 'listings-header-active-bulk-selection').click();
  await byId(page, 'listings-selectallbar-selectall-action').waitFor();
  assert.equal(await marked(page).count(), 0);
  // Where the panel with the products comes to stand.
  await row(page, 'Mustang').click({ position: { x: 200, y: 20 } });
  await byId(page, 'select-mode-panel').waitFor();
  await scrollBy(page, 200);
  await comesInSight(row(page, 'Mustang'));

  // The eighth has two lines of tags.
  await page.setViewportSize({ width: 390, height: 1800 });
  await rows(page).nth(7).waitFor();
  await becomes(() => strayBoxes(page), 0);
});

test('whichever way select mode is left, nothing stays marked for the next purchase', async () => {
  const page = await openList();
  const toggle = byId(page, 'listings-header-active-bulk-selection');
  const waysOut = [
    async () => {
      await byId(page, 'tab-LeadsScreen').click();
      await byId(page, 'tab-listings').click();
    },
    () => toggle.click(),
  ];
  await toggle.click();
  for (const leaveSelectMode of waysOut) {
    await row(page, 'Patrol').click();
    await row(page, 'Land Cruiser').click();
    await page.getByText('2 Listing(s) Selected').waitFor();
    await leaveSelectMode();
    await toggle.click();
    await byId(page, 'listings-selectallbar-selectall-action').waitFor();
    assert.equal(await marked(page).count(), 0);
  }
});

test('a listing that was opened leads back to its place in the list', async () => {
  const page = await openList();
  await scrollUntil(page, async () => (await requests(PATH)).length >= 3);
  // At once: a dealer does not wait until the list has come to rest. Further down its end may be in sight.
  const { id, y } = await page.evaluate(async () => {
    const car = document
      .elementFromPoint(200, 400)!
      .closest<HTMLElement>('[data-testid^=listings-ad-item-]')!;
    car.scrollIntoView({ block: 'start' });
    await new Promise(requestAnimationFrame);
    const place = { id: car.dataset.testid!, y: car.getBoundingClientRect().y };
    car.click();
    return place;
  });
  await byId(page, 'more-btn-dpv').waitFor();
  await byId(page, 'page-back-btn').click();
  await becomes(async () => (await byId(page, id).boundingBox())?.y, y);
});

test('the list begins at its top for whoever comes from home, or takes the filters back', async () => {
  const page = await openList();
  const first = row(page, 'Land Cruiser');
  const viewAll = async () => {
    await byId(page, 'tab-overview').click();
    await byId(page, 'listings-summary-view-all-btn').click();
  };
  const reset = async () => {
    await byId(page, 'lpv-filter-btn').click();
    await byId(page, 'filters-reset-btn').click();
  };
  for (const way of [viewAll, viewAll, reset]) {
    await scrollUntil(page, async () => !(await first.count()));
    await way();
    await comesInSight(first);
  }
});

test('a swiped row shows its actions and opens nothing, until another is swiped, the list is scrolled or its car has gone', async () => {
  await control('faults', { path: PATH, skip: 1, held: true });
  const page = await openList();
  await drag(page, 'Patrol', -120);
  await standsAt(page, 'Patrol', -160);
  await asked(PATH, 2);
  const nextPage = page.waitForResponse(/offset=10/);
  await control('release');
  const others = await (await nextPage).json();
  await allDrawn(page);
  assert.equal((await row(page, 'Patrol').boundingBox())!.x, -160);
  await page.getByText('Delete', { exact: true }).waitFor();
  await drag(page, 'Mercedes', 120);
  await standsAt(page, 'Mercedes', 80);
  await standsAt(page, 'Patrol', 0);
  await scrollBy(page, 50);
  await standsAt(page, 'Mercedes', 0);

  await scrollBy(page, -50);
  await drag(page, 'Patrol', -120);
  await standsAt(page, 'Patrol', -160);
  await control('faults', { path: PATH, body: others });
  await pull(page);
  await comesInSight(byId(page, `listings-ad-item-${others.listings[0].legacy_id}`));
  await becomes(
    () => rows(page).evaluateAll(all => all.filter(car => car.getBoundingClientRect().x).length),
    0,
  );
  assert.equal(await byId(page, 'page-back-btn').count(), 0);
});

test('who rents cars out sees prices by period, and asks the rental side', async () => {
  const page = await openList('rental@sandbox.example');
  await row(page, 'Patrol').getByTestId('rental-weekly').getByText('/week').waitFor();
  assert.deepEqual(await page.evaluate(missingFonts), [], 'icons would be empty boxes');
  assert.equal(await byId(page, 'rating-type-all-btn').count(), 0);
  assert.equal((await requests(PATH)).length, 0);
  assert.ok((await requests('/rental/v1/listing/')).length > 0);
  await drag(page, 'Patrol', -120);
  await standsAt(page, 'Patrol', -160);
  // Nothing lies on the other side: cars for rent are not paused.
  await drag(page, 'Navara', 120);
  await standsAt(page, 'Navara', 0);
});

/** Runs in the page: the fonts that its texts and icons ask for, but that the app never loaded. */
const missingFonts = () => {
  const loaded = new Set<string>();
  document.fonts.forEach(({ family }) => loaded.add(family.replaceAll('"', '')));
  const wanted = Array.from(document.querySelectorAll('#root [dir=auto]'), text =>
    getComputedStyle(text).fontFamily.split(',')[0]!.replaceAll('"', ''),
  );
  return [...new Set(wanted)].filter(family => !loaded.has(family));
};
