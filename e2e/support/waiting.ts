import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page } from 'playwright-core';

/** How long a journey waits for anything. The development server, and a machine that runs it, take their time. */
export const PATIENCE = process.env.METRO ? 60_000 : 30_000;

export async function until(isReached: () => Promise<unknown>) {
  const end = Date.now() + PATIENCE;
  while (!(await isReached())) {
    assert.ok(Date.now() < end, `still not so: ${isReached}`);
    await wait(20);
  }
}

/** Its upper edge is on the screen as it stands, and nothing lies over it. */
export const comesInSight = (target: Locator) =>
  until(() =>
    target.evaluate((element: HTMLElement) => {
      // A day that is still to come takes no touches, and would not be found.
      element.style.setProperty('pointer-events', 'auto', 'important');
      const { x, y, width } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + 10));
    }),
  );

/** Waits for a value, and fails with the difference from the last one that was read. */
export async function becomes(read: () => Promise<unknown>, expected: unknown) {
  const end = Date.now() + PATIENCE;
  let value = await read();
  while (!isDeepStrictEqual(value, expected) && Date.now() < end) value = await wait(20).then(read);
  assert.deepEqual(value, expected);
}

/** The value once it has stopped changing. */
export async function settled(read: () => Promise<number>) {
  let last: number;
  let now = NaN;
  do {
    last = now;
    await wait(60);
    now = await read();
  } while (now !== last);
  return now;
}

/** Waits for a toast and closes it: while one is showing, no other comes. */
export async function readToast(page: Page, text: string | RegExp) {
  await page.getByTestId('general-toast').filter({ hasText: text }).waitFor();
  await page.getByTestId('general-toast-close-btn').first().click();
  await page.getByTestId('general-toast').waitFor({ state: 'detached' });
}
