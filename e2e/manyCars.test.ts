import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { scrollBy } from './support/finger';
import { readResult } from './support/listings';
import { until } from './support/waiting';

const { open, control, requests } = useApp();

const DEALER = 'dealer@sandbox.example';
const PREMIUM = '/dealer/vas/v1/premium/';

/** Five requests at a time, as phones send them, and a third of a second for each. */
async function takeSlowLine(page: Page) {
  let free = 5;
  await page.route('**/dealer/**', async route => {
    await until(async () => free > 0);
    free -= 1;
    await wait(300);
    await route.fallback();
    free += 1;
  });
}

test('the 200 oldest cars become premium on a slow line, at once; when the answer is lost, a few of them tell of it', async () => {
  await control('credits', { email: DEALER, left: 100_000 });
  const page = await open({ as: DEALER });
  await byId(page, 'tab-listings').click();
  await byId(page, 'lpv-filter-btn').click();
  await byId(page, 'status-active').click();
  await byId(page, 'listing-type-standard').click();
  await byId(page, 'filters-show-results-btn').click();
  await page.getByText('Sort', { exact: true }).click();
  await page.getByText('Oldest to newest').click();
  await page.getByText('Apply', { exact: true }).click();
  await until(async () => {
    await scrollBy(page, 2000);
    return (
      (await requests('/dealer/v2/listing/?')).filter(({ query }) => query.sort_by === 'updated_asc')
        .length >= 20
    );
  });
  await byId(page, 'listings-header-active-bulk-selection').click();
  await byId(page, 'listings-selectallbar-selectall-action').click();
  await takeSlowLine(page);
  await byId(page, 'ad-bottomsheet-premium-btn').click();
  const apply = byId(page, 'ops-detail-sheet-apply-btn');
  await apply.waitFor();

  await control('faults', { path: PREMIUM, done: true, status: 502, text: '<html>' });
  const before = (await requests()).length;
  await apply.click();
  await readResult(page, /Some listings may have been left out/);
  const [purchase, ...looks] = (await requests()).slice(before);
  assert.equal(purchase!.path, PREMIUM);
  assert.ok((purchase!.body!.ids as string[]).length >= 200);
  assert.ok(looks.length < 20, `${looks.length} looks`);
});
