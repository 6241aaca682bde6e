/*
 * Follows credits through the places that show them: the strip, its summary, the Account tab, the
 * history, a listing's card and the calculator. Figures are read from one place and compared with
 * another, so few amounts are fixed here beyond those that control sets. Faults are arranged
 * before the step that meets them, and the recorded requests then prove what was repeated, what
 * was kept and what was not sent at all.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { scrollUntil } from './support/finger';
import { balanceBecomes, balanceOf, figureOf, readResult, showListings } from './support/listings';
import { pick } from './support/pickers';
import { logIn, logOut } from './support/session';

const { open, control, requests, asked } = useApp();

const DEALER = 'dealer@sandbox.example';
const HISTORY = '/dealer/v2/credits-consumption/';
const CALCULATION = '/dealer/v2/credit-calculator/';

const entries = (page: Page) => byId(page, 'credits-consumption-item');

async function openFromAccount(page: Page, entry: string) {
  await byId(page, 'tab-account').click();
  await byId(page, entry).click();
}

test('one package: strip, summary and Account tab agree, and the strip gives way only where it must', async () => {
  await control('credits', { email: DEALER, left: 3800 });
  const page = await open({ as: DEALER });
  const strip = byId(page, 'credits-strip');
  await strip.getByText('3,800').click();
  await byId(page, 'credit-summary-balance').getByText('3,800').waitFor();
  const used = await figureOf(byId(page, 'bottomsheet').getByTestId('text-value'));
  const shares = await Promise.all((await byId(page, 'summary-product-item').all()).map(figureOf));
  // The sum starts without an initial value, so an empty list of products throws instead of
  // passing as zero.
  assert.equal(
    shares.reduce((sum, share) => sum + share),
    used,
  );
  await byId(page, 'credit-summary-close-btn').click();

  await byId(page, 'tab-listings').click();
  await page
    .getByTestId(/^listings-ad-item-/)
    .first()
    .waitFor();
  // The same button starts and ends the selection of several listings, and the strip is hidden as
  // long as it lasts.
  await byId(page, 'listings-header-active-bulk-selection').click();
  await strip.waitFor({ state: 'detached' });
  // Pressing the tab that is already open must not end the selection, so the strip stays away.
  await byId(page, 'tab-listings').click();
  assert.equal(await strip.count(), 0);
  await byId(page, 'listings-header-active-bulk-selection').click();
  await strip.waitFor();

  await openFromAccount(page, 'credits-expand');
  assert.equal(await strip.count(), 0);
  assert.equal(await figureOf(byId(page, 'credits-expand').getByTestId('text-value')), used);
  // The same products, in the same order, with the same amounts as in the summary.
  assert.deepEqual(await Promise.all((await byId(page, 'product-item').all()).map(figureOf)), shares);

  await byId(page, 'take-a-tour-nav').click();
  // Awaited before the press that opens it, since the new window could otherwise appear unnoticed.
  const video = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Watch Tutorial' }).first().click();
  await (await video).waitForURL(/\/en\/credits-tutorial\/\?t=117s$/);
});

test('buckets are listed in their order; who signs in next has the strip, at 0 without any credits', async () => {
  const page = await open({ as: 'credits@sandbox.example' });
  await byId(page, 'credits-strip').getByText('Package Utilization').click();
  const names = byId(page, 'credit-summary-old-package').getByTestId(/-heading$/);
  // Reading all texts at once does not wait for them, so the first heading is awaited beforehand.
  await names.first().waitFor();
  const ORDER = ['Daily Credits', 'Car of the Day', 'Premium Ads', 'Featured Ads', 'Monthly Credits'];
  assert.deepEqual(await names.allInnerTexts(), ORDER);
  await byId(page, 'credit-summary-close-btn').click();
  await byId(page, 'tab-account').click();
  await byId(page, 'account-info-credits').getByText('14/30').waitFor();
  assert.equal(await page.getByTestId(/^(credits-calculator|take-a-tour|spin-photograpphy)-nav$/).count(), 0);

  // Changed before the log-in, so the next account arrives without any credits. The strip must
  // then show 0 and nothing left over from the account before.
  await control('account', {
    email: DEALER,
    set: { agent_info: { credits: null, renews_at: null, expires_at: null } },
  });
  await logOut(page);
  await logIn(page, DEALER);
  await byId(page, 'credits-strip-balance').getByText('0', { exact: true }).click();
  await byId(page, 'credit-summary-balance').waitFor();
  // A missing balance or date that is formatted all the same would show up as one of these words.
  assert.doesNotMatch(await byId(page, 'bottomsheet').innerText(), /NaN|null|undefined|Invalid/);
});

test('the history goes through both months, past a refused page; it is exported; a listing has its own', async () => {
  const refusal = { detail: 'You do not have permission to perform this action.' };
  // Lets the first page through and refuses the second.
  await control('faults', { path: HISTORY, skip: 1, status: 403, body: refusal });
  const page = await open({ as: DEALER });
  await openFromAccount(page, 'credits-consumption-nav');
  await entries(page).filter({ hasText: 'Premium applied' }).getByText('Land Cruiser').first().waitFor();
  await scrollUntil(page, () => byId(page, 'load-again-btn').isVisible());
  await byId(page, 'load-again-btn').click();
  await scrollUntil(page, async () => (await requests(HISTORY)).length >= 7);
  // The list may be asking for more already.
  const pages = (await requests(HISTORY)).slice(0, 7).map(({ query }) => query);
  // Trying again repeats the refused page with the same query, so no entries are skipped.
  assert.deepEqual(pages[2], pages[1]);
  assert.deepEqual(
    pages.map(({ from_date }) => from_date! < pages[0]!.from_date!),
    [false, false, false, false, true, true, true],
  );

  await byId(page, 'credits-consumption-export-btn').click();
  // Offline, the export fails in the browser. The form stays open with its error and can be sent
  // again once the connection is back.
  await page.context().setOffline(true);
  await byId(page, 'credits-consumption-export-submit-btn').click();
  await byId(page, 'credits-consumption-export-error-message').waitFor();
  await page.context().setOffline(false);
  await byId(page, 'credits-consumption-export-submit-btn').click();
  await byId(page, 'credits-consumption-export-done-btn').click();
  assert.deepEqual(
    (await requests(`${HISTORY}export/`)).map(({ body }) => body),
    [{ email: DEALER }],
  );

  await byId(page, 'page-back-btn').click();
  await byId(page, 'tab-listings').click();
  await page
    .getByTestId(/^listings-ad-item-/)
    .filter({ hasText: 'Patrol' })
    .first()
    .click();
  await entries(page).first().getByText('auto-renewed').waitFor();
  assert.match((await requests(HISTORY)).at(-1)!.query.listing_id!, /^\d+-\d+$/);
  // Inside a listing its entries need not say which car they are about.
  assert.equal(await entries(page).getByTestId('make-model-trim').count(), 0);
});

test('a product shows in its listing’s card, in strip and summary, and on top of the history', async () => {
  const page = await open({ as: DEALER });
  const { row } = await showListings(page);
  const before = await balanceOf(page);
  await (await row(4)).click();
  await entries(page).first().waitFor();
  await byId(page, 'more-btn-dpv').click();
  await byId(page, 'listing-detail-premium-btn').click();
  const cost = await figureOf(byId(page, 'ops-detail-required-credits'));
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await readResult(page, 'You have successfully marked');
  // First comes before the filter, so it has to be the topmost entry that matches. A product
  // recorded further down would not be found. The locator is looked up anew at each use, so it
  // serves for the full history later on as well.
  const newest = entries(page).first().filter({ hasText: 'Premium applied' });
  assert.equal(await figureOf(newest.getByTestId('credits-consumption-item-credits')), cost);

  await byId(page, 'page-back-btn').click();
  // The list has to follow by itself, without a reload, as do strip and summary after it.
  await balanceBecomes(page, before - cost);
  await byId(page, 'credits-strip').click();
  assert.equal(await figureOf(byId(page, 'credit-summary-balance')), before - cost);
  await byId(page, 'credit-summary-close-btn').click();
  await openFromAccount(page, 'credits-consumption-nav');
  await newest.getByText('Hilux').waitFor();
});

test('a rental agent has a history of its own, in the side panel of a wide window, and no calculator', async () => {
  const page = await open({ as: 'rental@sandbox.example', desk: true });
  await openFromAccount(page, 'select-credit-consumption-history-btn');
  assert.equal(await byId(page, 'credits-calculator-nav').count(), 0);
  await byId(page, 'detail-modal').getByText('/day').first().waitFor();
  // The panel reaches over the full height of the window. If it has no box, the comparison fails
  // instead of throwing.
  assert.equal((await byId(page, 'detail-modal').boundingBox())?.height, page.viewportSize()!.height);
  await byId(page, 'credits-consumption-export-btn').click();
  await byId(page, 'credits-consumption-export-submit-btn').click();
  await asked('/rental/v1/credits-consumption/export/');
  // The rental agent's entries must come from the rental path alone.
  assert.deepEqual(await requests(HISTORY), []);
});

async function chooseModel(page: Page, model: string) {
  await byId(page, 'select-make-model-btn').click();
  // The last text field on the page is the search of the sheet that has just opened over the form.
  await page.getByRole('textbox').last().fill(model);
  await byId(page, 'options-option-btn').getByText(model, { exact: true }).click();
  await byId(page, 'options-apply-btn').click();
  // Until the sheet is gone it would lie over the fields that are used next.
  await byId(page, 'options-apply-btn').waitFor({ state: 'detached' });
}

test('the calculator leads from make to results, whatever fails on the way, and is filled in again', async () => {
  // This failure shows up once the model is chosen: its trims can be picked only after loading
  // again.
  await control('faults', { path: '/m/api/v5/classified/category/', status: 500, body: {} });
  await control('faults', { path: CALCULATION, status: 400, body: { errors: { price: ['Invalid'] } } });
  const page = await open({ as: DEALER, desk: true });
  const [calculate, price] = [byId(page, 'calculate-credits-btn'), page.getByPlaceholder('Price(AED)')];
  await openFromAccount(page, 'credits-calculator-nav');

  await byId(page, 'chip-site').getByText('Sharjah').click();
  await chooseModel(page, 'Toyota Land Cruiser');
  await byId(page, 'load-again-btn').click();
  await pick(page, 'select-trim-btn', 'GXR');
  // Typed key by key, so that the field can drop what is no digit: 2o0-22 becomes 2022.
  await page.getByPlaceholder('Year').pressSequentially('2o0-22');
  await byId(page, 'chip-target-market').first().click();
  assert.ok(await calculate.isDisabled());
  await price.fill('1999');
  await calculate.click();
  await page.getByText('Please enter valid Price').waitFor();
  await price.fill('');
  // The price 215000.00 in Arabic digits with the Arabic decimal sign; it has to be sent as the
  // plain number 215000.
  await price.pressSequentially('٢١٥٠٠٠٫٠٠');
  await calculate.click();
  await byId(page, 'credits-calculator-results').getByText('Oops, something went wrong!').waitFor();

  await byId(page, 'calculate-again-btn').click();
  // Calculated again at once, without filling anything in, so the form must have kept its values.
  await calculate.click();
  await byId(page, 'result-onepackage-premium_ads-credits').getByText('120').waitFor();
  await byId(page, 'result-onepackage-photography-360-spins-credits').getByText('30').waitFor();
  const [first, again, ...more] = (await requests(CALCULATION)).map(({ body }) => body!);
  // Exactly two equal requests: the one refused by the sandbox and its repetition. The price of
  // 1999 was stopped in the form and is not among them.
  assert.deepEqual([again, more], [first, []]);
  assert.deepEqual([first!.year, first!.price, first!.site_id], [2022, 215_000, '4']);

  await byId(page, 'calculate-again-btn').click();
  await chooseModel(page, 'Nissan Patrol');
  // A trim belongs to its model, so choosing another model must clear it and block the
  // calculation.
  assert.ok(await calculate.isDisabled(), 'the other model’s trim is still chosen');
});

test('calculator and photographers make way for a sleeping account; who lacks a right to them stays', async () => {
  const forms = [
    ['credits-calculator-nav', '/dealer/v2/credit-calculator-field-options/', false],
    ['spin-photograpphy-nav', '/dealer/v2/photography-booking-cities-credits/', true],
  ] as const;
  for (const [entry, path, desk] of forms) {
    const page = await open({ as: DEALER, desk });
    // This code means that the account sleeps: the page with the reasons replaces the form, and no
    // side panel may remain open over it.
    await control('faults', { path, status: 403, body: { error_code: 40001 } });
    await openFromAccount(page, entry);
    await byId(page, 'hibernated-reasons').waitFor();
    assert.equal(await byId(page, 'detail-modal').count(), 0);

    await page.reload();
    // Set after the reload, so that it meets the form opened next. With this code the user stays
    // where he is and can load again, which succeeds.
    await control('faults', { path, status: 403, body: { error_code: 40002 } });
    await openFromAccount(page, entry);
    await byId(page, 'load-again-btn').click();
    await byId(page, 'load-again-btn').waitFor({ state: 'detached' });
    if (!desk) assert.equal(await byId(page, 'general-toast').count(), 0);
  }
});
