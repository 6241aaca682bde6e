import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { barriersOn } from './support/barriers';
import { dialogButton } from './support/listings';
import { until } from './support/waiting';

const { open, requests } = useApp();

const hasFocus = (target: Locator) =>
  target.evaluateAll(elements => elements.some(element => element === document.activeElement));

/** Goes to the next such element with the Tab key alone. */
async function walkTo(page: Page, target: Locator) {
  await target.first().waitFor();
  for (let steps = 0; !(await hasFocus(target)); steps++) {
    assert.ok(steps < 200, `no way to ${target}`);
    await page.keyboard.press('Tab');
  }
}

async function press(page: Page, target: Locator, key = 'Enter') {
  await walkTo(page, target);
  await page.keyboard.press(key);
}

test('Enter counts while the keyboard of an Android phone still holds the last word open, not where it ends a word', async () => {
  const page = await open();
  await byId(page, 'login-btn').click();
  const [email, password] = [page.getByRole('textbox').first(), page.locator('input[type=password]')];
  const pressEnter = (field: Locator, keyCode: number) =>
    field.dispatchEvent('keydown', { key: 'Enter', keyCode, isComposing: true });
  await email.fill('dealer@sandbox.example');
  await pressEnter(email, 229);
  assert.ok(await hasFocus(email));
  await pressEnter(email, 13);
  await until(() => hasFocus(password));
  await password.fill('sandbox');
  await pressEnter(password, 13);
  await byId(page, 'tab-overview').waitFor();
});

test('a dealer signs in, deactivates a listing, buys a product and places a bid by keyboard alone', async () => {
  const page = await open({ desk: true });
  await byId(page, 'login-btn').waitFor();
  await page.keyboard.press('Tab');
  await page.keyboard.press('ArrowRight');
  await until(async () => /1\.5/.test((await byId(page, 'onboarding-dot-1').getAttribute('style')) ?? ''));
  await press(page, byId(page, 'login-btn'));
  await walkTo(page, page.getByRole('textbox').first());
  await page.keyboard.type('dealer@sandbox.example');
  const password = page.locator('input[type=password]');
  await press(page, byId(page, 'show-password-btn'), 'Space');
  await password.waitFor({ state: 'detached' });
  await page.keyboard.press('Space');
  await walkTo(page, password);
  await page.keyboard.type('sand');
  await page.keyboard.press('Enter');
  await byId(page, 'general-toast').waitFor();
  await until(() => hasFocus(password));
  assert.deepEqual(await barriersOn(page), []);
  await page.keyboard.type('box');
  await page.keyboard.press('Enter');

  await press(page, byId(page, 'performance-overview-export-btn'));
  await until(() => hasFocus(page.getByRole('dialog').getByRole('textbox')));
  await page.keyboard.press('Escape');

  await press(page, byId(page, 'tab-listings'));
  const row = (car: string) => page.getByTestId(/^listings-ad-item-/).filter({ hasText: car });
  await row('Patrol').waitFor();
  assert.deepEqual(await barriersOn(page), []);
  await press(page, row('Patrol'));
  await page
    .getByTestId(/-vas-action-card$/)
    .first()
    .waitFor();
  assert.deepEqual(await barriersOn(page), []);
  await press(page, byId(page, 'page-back-btn'));
  await until(() => hasFocus(row('Patrol')));
  await press(page, byId(page, 'deactivate-action'));
  await press(page, page.getByRole('button', { name: 'Reason for deactivation' }));
  await walkTo(page, page.getByRole('menuitem', { name: 'Deposit' }));
  assert.deepEqual(await barriersOn(page), []);
  await page.keyboard.press('Space');
  await press(page, dialogButton(page, 'confirm'));
  // What became of it has the focus, and Escape closes it as its button does.
  await until(() => hasFocus(dialogButton(page, 'close')));
  await page.keyboard.press('Escape');
  await row('Patrol').first().getByText('Inactive').waitFor();

  await walkTo(page, row('C-Class'));
  await press(page, byId(page, 'select-by-keyboard'));
  await press(page, byId(page, 'ad-bottomsheet-premium-btn'));
  await walkTo(page, byId(page, 'ops-detail-sheet-apply-btn'));
  assert.deepEqual(await barriersOn(page), []);
  await page.keyboard.press('Enter');
  await press(page, dialogButton(page, 'close'));
  assert.equal((await requests('/dealer/vas/v1/premium/')).length, 1);

  await press(page, byId(page, 'tab-LeadsScreen'));
  await page
    .getByTestId(/^lead-card-/)
    .first()
    .waitFor();
  assert.deepEqual(await barriersOn(page), []);
  await press(page, byId(page, 'tab-account'));
  await press(page, byId(page, 'logout-btn'));
  await walkTo(page, byId(page, 'logoutsheet-cancel-action-btn'));
  assert.deepEqual(await barriersOn(page), []);
  await page.keyboard.press('Enter');
  await press(page, byId(page, 'tab-overview'));
  await press(page, byId(page, 'auction-banner'));
  await byId(page, 'auction-card-90401').waitFor();
  assert.deepEqual(await barriersOn(page), []);
  await press(page, byId(page, 'auction-card-90401'));
  await byId(page, 'carousel-picture-2').waitFor({ state: 'attached' });
  await press(page, byId(page, 'auction-carousel'), 'ArrowRight');
  await press(page, byId(page, 'carousel-picture-2'));
  await press(page, byId(page, 'list-picture-2'));
  const viewer = byId(page, 'auction-gallery');
  const isInView = (picture: number) => async () =>
    (await viewer.getByTestId(`gallery-page-${picture}`).boundingBox())?.x === 0;
  await until(isInView(1));
  await page.keyboard.press('ArrowRight');
  await until(isInView(2));
  await page.keyboard.press('Escape');
  await viewer.waitFor({ state: 'detached' });
  await press(page, shown(page, 'auction-picture-list').getByTestId('auction-back'));
  const offer = shown(page, 'offer-card-live');
  await press(page, offer.getByTestId('place-bid'));
  await walkTo(page, byId(page, 'auction-sheet-confirm'));
  assert.deepEqual(await barriersOn(page), []);
  await page.keyboard.press('Enter');
  await offer.getByTestId('price-leading').waitFor();
});
