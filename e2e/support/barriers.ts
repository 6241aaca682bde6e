import type axe from 'axe-core';
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { allDrawn } from './waiting';

const source = readFileSync('node_modules/axe-core/axe.min.js', 'utf8');

/** The colours are the brand's. */
const rules = { 'color-contrast': { enabled: false } };

/** What on the page, once it is drawn, keeps out somebody with a screen reader or without a mouse. */
export async function barriersOn(page: Page) {
  await allDrawn(page);
  // It is large, and stays until the page loads anew.
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(source);
  const { violations } = await page.evaluate(
    options => (globalThis as unknown as { axe: typeof axe }).axe.run(options),
    { rules, resultTypes: ['violations' as const] },
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}
