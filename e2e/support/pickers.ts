import type { Page } from 'playwright-core';
import { byId } from './app';

/** Opens a picker, and applies the entry with this text. */
export async function pick(page: Page, picker: string, text: string) {
  await byId(page, picker).click();
  await byId(page, 'options-option-btn').getByText(text, { exact: true }).click();
  await byId(page, 'options-apply-btn').click();
  await byId(page, 'options-apply-btn').waitFor({ state: 'detached' });
}
