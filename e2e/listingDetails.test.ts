import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { pull, scrollBy } from './support/finger';
import { dialogButton, figureOf, readResult } from './support/listings';
import { atRest, becomes, readToast } from './support/waiting';

const { open, control, requests } = useApp();

const rows = (page: Page) => page.getByTestId(/^listings-ad-item-/);
const cards = (page: Page) => page.getByTestId(/-vas-action-card$/);

/** The list, and the path of each listing's own calls. */
async function openListings(as: string) {
  const page = await open({ as });
  const answer = page.waitForResponse(/\/dealer\/v2\/listing\/\?/);
  await byId(page, 'tab-listings').click();
  const { listings } = (await (await answer).json()) as { listings: { id: string }[] };
  await rows(page).first().waitFor();
  return { page, paths: listings.map(({ id }) => `/dealer/v2/listing/${id}/`) };
}

test('a listing shows what the list knew while the rest loads, loads again at a pull and leads back to its place', async () => {
  const { page, paths } = await openListings('dealer@sandbox.example');
  await control('faults', { path: paths[4], held: true });
  await scrollBy(page, 500);
  const row = rows(page).filter({ hasText: 'Hilux' }).first();
  const top = async () => (await row.boundingBox())!.y;
  await row.scrollIntoViewIfNeeded();
  await atRest(page);
  const place = await top();
  await row.click();
  await page.getByTestId('make-model-trim').filter({ hasText: 'Hilux' }).last().waitFor();
  assert.equal(await cards(page).count(), 0);
  await control('release');
  await cards(page).first().waitFor();
  await byId(page, 'listing-visibility-widget').getByText('Needs Attention').waitFor();
  const [first] = (await requests()).filter(({ path }) => path.includes(paths[4]!.split('/')[4]!));
  assert.equal(first!.path, `${paths[4]}details/`);

  await control('faults', { path: `${paths[4]}details/`, held: true });
  await pull(page);
  await cards(page).first().waitFor({ state: 'detached' });
  await control('release');
  await cards(page).first().waitFor();
  assert.equal((await requests(`${paths[4]}details/`)).length, 2);

  await byId(page, 'page-back-btn').click();
  await row.waitFor();
  await becomes(top, place);
});

test('a listing that cannot be loaded shows what the list knew, and loads at the next try; a deleted one leads back to a list without it', async () => {
  const { page, paths } = await openListings('dealer@sandbox.example');
  for (const [status, body] of [
    [500, { detail: 'Server error', id: 'an error is no listing' }],
    [403, { detail: 'You do not have permission to perform this action.' }],
  ] as const) {
    await control('faults', { path: `${paths[0]}details/`, status, body });
    await rows(page).first().click();
    await readToast(page, 'Oops, something went wrong');
    assert.equal(await cards(page).count(), 0);
    await shown(page, 'load-again-btn').click();
    await cards(page).first().waitFor();
    await byId(page, 'page-back-btn').click();
  }
  const count = () => figureOf(byId(page, 'rating-type-all-btn'));
  const before = await count();
  const gone = (await rows(page).first().getAttribute('data-testid'))!;
  await control('faults', { path: `${paths[0]}details/`, status: 404, body: { detail: 'Not found' } });
  await byId(page, gone).click();
  await readToast(page, 'This listing has been deleted');
  await byId(page, gone).waitFor({ state: 'detached' });
  await becomes(count, before - 1);
});

test('the product history opens and closes, and tells of what was just bought', async () => {
  const { page } = await openListings('credits@sandbox.example');
  await rows(page).nth(1).click();
  const history = byId(page, 'product-history-widget');
  const entries = history.getByText(/^(Active|Scheduled|Applied) /);
  await history.getByText('View more').click();
  assert.ok((await entries.count()) > 2);
  await history.getByText('View less').click();
  assert.equal(await entries.count(), 2);

  await byId(page, 'more-btn-dpv').click();
  await byId(page, 'listing-detail-premium-btn').click();
  await dialogButton(page, 'confirm').click();
  await readResult(page, /success/);
  await history.getByText('View more').click();
  await history.getByText('Premium').waitFor();
});
