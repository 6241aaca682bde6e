/*
 * Checks the layout of the app on a phone held sideways, where height is scarce. The journeys open
 * screens at 844 by 390 pixels, shrink the window for small phones or an open keyboard, and
 * measure whether things are in sight, whole and clear of each other. Measurements after a change
 * of size are repeated until they hold, since the layout follows with a delay.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { comesInSight, until } from './support/waiting';

const { open } = useApp();

/** Nothing lies over the upper or the lower edge. */
const isWhole = (target: Locator) =>
  target.evaluate(element => {
    // Probes two pixels inside each edge, at half the width: an element at y 100 with a height of
    // 40 is tested at 102 and 138. A point outside the window yields null, which `contains`
    // answers with false, so cut-off elements fail too.
    const { x, y, width, height } = element.getBoundingClientRect();
    return [y + 2, y + height - 2].every(edge =>
      element.contains(document.elementFromPoint(x + width / 2, edge)),
    );
  });

test('a phone on its side shows three weeks of the calendar, a lead’s history beside its car, and the list beside select mode’s products', async () => {
  const context = { viewport: { width: 844, height: 390 } };
  const page = await open({ as: 'dealer@sandbox.example', context });

  await byId(page, 'period-filter-btn').first().click();
  // A negative index counts from the end: the 21st day from the last is where three weeks of seven
  // days begin.
  await comesInSight(page.getByTestId(/^date-picker-day-/).nth(-21));
  await byId(page, 'dates-close').click();

  await byId(page, 'tab-LeadsScreen').click();
  await page
    .getByTestId(/^lead-card-/)
    .filter({ hasText: 'Omar' })
    .first()
    .click();
  await page.getByTestId(/^listings-ad-card-item-/).waitFor();
  await byId(page, 'lead-call-btn').waitFor();
  await comesInSight(byId(page, 'lead-history-entry').nth(1));
  // The smallest phones.
  await page.setViewportSize({ width: 568, height: 320 });
  const whatsapp = byId(page, 'lead-whatsapp-btn');
  // The word has to lie strictly inside its button on both sides, so a label that spills over at
  // 568 pixels fails.
  await until(async () => {
    const [button, word] = [await whatsapp.boundingBox(), await whatsapp.getByText('WhatsApp').boundingBox()];
    return word!.x > button!.x && word!.x + word!.width < button!.x + button!.width;
  });
  // Several screens may have a back button in the page at once, and a click on more than one match
  // would be an error.
  await shown(page, 'page-back-btn').click();

  await byId(page, 'tab-listings').click();
  const row = page.getByTestId(/^listings-ad-item-/).first();
  await row.waitFor();
  await byId(page, 'listings-header-active-bulk-selection').click();
  await byId(page, 'listings-selectallbar-selectall-action').click();
  const lastProduct = byId(page, 'ad-bottomsheet-refresh-btn');
  await lastProduct.waitFor();
  // The count of selected listings must end where the cancel button begins or earlier, otherwise
  // the two overlap on the narrow screen.
  await until(async () => {
    const count = (await page.getByText(/Listing\(s\) Selected/).boundingBox())!;
    return count.x + count.width <= (await byId(page, 'ad-bottomsheet-cancel-btn').boundingBox())!.x;
  });
  // Back on the wider screen the row has to be in sight as it is, while the last product may need
  // scrolling inside its sheet.
  await page.setViewportSize(context.viewport);
  await comesInSight(row);
  await lastProduct.scrollIntoViewIfNeeded();
  await comesInSight(lastProduct);
});

test('a phone on its side shows the way in, the field in use above the keyboard, and the words beside a picture', async () => {
  const sideways = { width: 844, height: 390 };
  // Each call opens a browser context of its own, so the guest and the signed-in applicant do not
  // share a session and can start side by side.
  const [guest, applicant] = await Promise.all([
    open({ context: { viewport: sideways } }),
    open({ as: 'review@sandbox.example', context: { viewport: sideways } }),
  ]);
  await byId(guest, 'login-btn').waitFor();
  assert.ok(await isWhole(byId(guest, 'login-btn')));
  await byId(guest, 'login-btn').click();
  const password = guest.locator('input[type=password]');
  await password.waitFor();
  // What the keyboard leaves.
  await guest.setViewportSize({ ...sideways, height: 190 });
  // With 190 of 390 pixels left, a focused field has to move until neither edge is covered.
  for (const field of [guest.getByRole('textbox').first(), password]) {
    await field.focus();
    await until(() => isWhole(field));
  }

  await byId(applicant, 'select-account-dealer_account').click();
  await byId(applicant, 'select-account-btn').click();
  const words = applicant.getByText(/Our team is currently reviewing your account/);
  await words.waitFor();
  assert.ok(await isWhole(words));
});
