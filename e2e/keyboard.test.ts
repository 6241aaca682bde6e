import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { byId, shown, useApp } from './support/app';

const { open } = useApp();

/** Goes there with the Tab key alone. */
async function walkTo(page: Page, target: Locator) {
  await target.waitFor();
  const isReached = () => target.evaluate(element => element === document.activeElement);
  for (let steps = 0; !(await isReached()); steps++) {
    assert.ok(steps < 200, `no way to ${target}`);
    await page.keyboard.press('Tab');
  }
}

async function press(page: Page, target: Locator, key = 'Enter') {
  await walkTo(page, target);
  await page.keyboard.press(key);
}

test('a dealer signs in and places a bid by keyboard alone', async () => {
  const page = await open({ desk: true });
  await press(page, byId(page, 'login-btn'));
  await walkTo(page, page.getByRole('textbox').first());
  await page.keyboard.type('dealer@sandbox.example');
  await walkTo(page, page.locator('input[type=password]'));
  await page.keyboard.type('sandbox');
  await page.keyboard.press('Enter');

  await press(page, byId(page, 'auction-banner'));
  await press(page, byId(page, 'auction-card-90401'));
  const offer = shown(page, 'offer-card-live');
  await press(page, offer.getByTestId('place-bid'));
  await press(page, byId(page, 'auction-sheet-confirm'));
  await offer.getByTestId('price-leading').waitFor();
});
