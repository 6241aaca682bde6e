import type { Page } from 'playwright-core';
import { byId } from './app';

/** From home to the price of photos for two cars, at the branch and in its first free slot. */
export async function askForPhotos(page: Page) {
  await byId(page, 'tab-account').click();
  await byId(page, 'spin-photograpphy-nav').click();
  await page.getByRole('textbox').and(byId(page, 'staticCars-field')).fill('2');
  await byId(page, 'spin-photography-sellvane-branch-tab').click();
  await byId(page, 'preferred-date-0').click();
  await byId(page, 'preferred-time-0').click();
  await byId(page, 'spin-photography-continue-btn').click();
}
