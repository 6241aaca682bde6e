import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { until } from './support/waiting';

const { open } = useApp();

/** Its upper edge is on the screen as it stands, and nothing lies over it. */
const comesInSight = (target: Locator) =>
  until(() =>
    target.evaluate((element: HTMLElement) => {
      // A day that is still to come takes no touches, and would not be found.
      element.style.setProperty('pointer-events', 'auto', 'important');
      const { x, y, width } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + 10));
    }),
  );

test('a phone on its side shows three weeks of the calendar, a lead’s history beside its car, and the list beside select mode’s products', async () => {
  const context = { viewport: { width: 844, height: 390 } };
  const page = await open({ as: 'dealer@sandbox.example', context });

  await byId(page, 'period-filter-btn').first().click();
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
  await shown(page, 'page-back-btn').click();

  await byId(page, 'tab-listings').click();
  const row = page.getByTestId(/^listings-ad-item-/).first();
  await row.waitFor();
  await byId(page, 'listings-header-active-bulk-selection').click();
  await byId(page, 'listings-selectallbar-selectall-action').click();
  const lastProduct = byId(page, 'ad-bottomsheet-refresh-btn');
  await lastProduct.waitFor();
  await comesInSight(row);
  await lastProduct.scrollIntoViewIfNeeded();
  await comesInSight(lastProduct);
});
