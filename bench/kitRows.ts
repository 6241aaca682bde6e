import type { Browser } from 'playwright-core';
import { type Figure, median } from './figure';
import { withBuild, withPage } from './visit';

/** 1,000 rows of kit box and text against the same drawn with plain views. */
export async function measureKitRows(browser: Browser): Promise<Figure[]> {
  const { kit, plain } = await withBuild('kitRows', sandbox =>
    withPage(browser, sandbox, async page => {
      await page.goto('/');
      return page.evaluate(() => window.measure());
    }),
  );
  return [{ name: '1,000 kit rows', value: median(kit), reference: median(plain), limit: 1.2, unit: 'ms' }];
}
