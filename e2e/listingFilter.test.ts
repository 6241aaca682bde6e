import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { atRest, becomes, until } from './support/waiting';

const { open, requests } = useApp();

const rows = (page: Page) => page.getByTestId(/^listings-ad-item-/);

async function openFilters() {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'tab-listings').click();
  await rows(page).first().waitFor();
  await byId(page, 'lpv-filter-btn').click();
  return page;
}

async function pick(page: Page, list: 'make' | 'model', ...options: string[]) {
  await byId(page, `filters-${list}-nav-btn`).click();
  for (const option of options) await page.getByText(option, { exact: true }).last().click();
  await page.getByText('Apply', { exact: true }).click();
}

/** What the list asked for last, without what every such request has. */
async function lastQuery() {
  const { limit, sort_by, offset, ...query } = (await requests('/dealer/v2/listing/?')).at(-1)!.query;
  return query;
}

test('makes, models and a status narrow the list; leaving the form changes nothing, its reset everything', async () => {
  const page = await openFilters();
  const count = byId(page, 'lpv-filter-btn');
  const show = byId(page, 'filters-show-results-btn');

  await pick(page, 'make', 'Nissan', 'Toyota');
  await pick(page, 'model', 'Patrol', 'Camry');
  await byId(page, 'status-active').click();
  await show.click();
  await count.getByText('3').waitFor();
  await rows(page).filter({ hasText: 'Camry' }).first().waitFor();
  assert.deepEqual(await lastQuery(), { model: ['901', '1204'], status: 'live' });

  await count.click();
  await byId(page, 'filters-model-nav-btn').getByText('Patrol + 1 More').waitFor();
  await pick(page, 'make', 'Nissan');
  await byId(page, 'filters-model-nav-btn').getByText('Select').waitFor();
  await atRest(page);
  const asked = (await requests('/dealer/v2/listing/?')).length;
  await byId(page, 'page-back-btn').click();
  await count.getByText('3').waitFor();
  assert.equal((await requests('/dealer/v2/listing/?')).length, asked);

  await count.click();
  await byId(page, 'filters-reset-btn').click();
  await rows(page).filter({ hasText: 'Land Cruiser' }).first().waitFor();
  assert.deepEqual(await lastQuery(), {});
  assert.equal(await count.getByText('3').count(), 0);
});

test('the matches in a picker begin with the first, however far down the list was', async () => {
  const page = await openFilters();
  await byId(page, 'filters-make-nav-btn').click();
  const options = byId(page, 'options-option-btn');
  await options.getByText('Audi').waitFor();
  const { x, y } = (await options.first().boundingBox())!;
  await page.mouse.move(x + 50, y + 50);
  await page.mouse.wheel(0, 3000);
  await options.getByText('Volkswagen').waitFor();
  // Keyboards put a blank after a word that they have suggested.
  await byId(page, 'header-search').last().fill('a ');
  await becomes(async () => (await options.filter({ hasText: 'Audi' }).boundingBox())?.y, y);
});

test('a window that is made wider keeps the list, and filters beside it, also when it is made narrower', async () => {
  const page = await open({
    as: 'dealer@sandbox.example',
    desk: true,
    context: { viewport: { width: 1024, height: 768 } },
  });
  await byId(page, 'tab-listings').click();
  await rows(page).first().waitFor();
  await page.setViewportSize({ width: 1440, height: 900 });
  const button = byId(page, 'lpv-filter-btn');
  // The app hears of its new width a moment later, and only then moves the button to the right.
  await until(async () => (await button.boundingBox())!.x > 720);
  await button.click();
  await byId(page, 'filters-close-btn').click();
  await byId(page, 'filters-close-btn').waitFor({ state: 'detached' });
  const place = await button.boundingBox();
  await button.click();
  await byId(page, 'filters-make-nav-btn').click();
  // A second press must not land on the panel. While that slides in, the browser moves the page for a few frames.
  await becomes(() => button.boundingBox(), place);
  await page.getByRole('menuitemcheckbox', { name: 'Nissan' }).click();
  await page.keyboard.press('Escape');
  await page.setViewportSize({ width: 1024, height: 768 });
  await rows(page).first().waitFor({ state: 'hidden' });
  await page.setViewportSize({ width: 1440, height: 900 });
  // A quick filter above the list leaves what is picked, and shows its own choice.
  await byId(page, 'rating-type-low-btn').first().click();
  await rows(page).first().waitFor();
  await byId(page, 'filters-show-results-btn').click();
  await byId(page, 'filters-show-results-btn').waitFor({ state: 'detached' });
  await rows(page).filter({ hasText: 'Altima' }).first().waitFor();
  assert.deepEqual(await lastQuery(), { make: '9', rating: 'is_low_performing' });
});
