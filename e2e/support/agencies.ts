import type { Page } from 'playwright-core';
import { byId } from './app';

export async function findAgency(page: Page, agency: string) {
  const field = page.getByRole('textbox', { name: 'Search Auto Agency' });
  await field.fill(agency);
  await field.press('Enter');
}

/** From an employee's list of agencies to the home of one of them. */
export async function chooseAgency(page: Page, agency: string) {
  await findAgency(page, agency);
  await page.getByRole('radio', { name: agency }).click();
  await byId(page, 'account-selection-btn').click();
}
