import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page, Request } from 'playwright-core';

/** How long a journey waits for anything. The development server, and a machine that runs it, take their time. */
export const PATIENCE = process.env.METRO ? 60_000 : 30_000;

export async function until(isReached: () => Promise<unknown>) {
  const end = Date.now() + PATIENCE;
  while (!(await isReached())) {
    assert.ok(Date.now() < end, `still not so: ${isReached}`);
    await wait(20);
  }
}

/** What each page has asked for and not got yet. */
const underWay = new WeakMap<Page, Set<Request>>();

/** Begins to note what a page asks for, so that `allDrawn` knows of it. */
export function followRequests(page: Page) {
  const requests = new Set<Request>();
  underWay.set(page, requests);
  page.on('request', request => {
    // The stream of pushes never ends.
    if (request.resourceType() !== 'eventsource') requests.add(request);
  });
  page.on('requestfinished', request => requests.delete(request));
  page.on('requestfailed', request => requests.delete(request));
}

/** Runs in the page: what an answer has set off comes before a task in the background, and the next frame measures what was drawn. */
const DRAWN = `journeyScheduler.postTask(() => {}, { priority: 'background' })
  .then(() => new Promise(requestAnimationFrame))
  .then(() => new Promise(measured => setTimeout(measured)))`;

/** Waits until everything that a page has asked for is there and drawn. */
export const allDrawn = (page: Page) =>
  until(async () => {
    const requests = underWay.get(page)!;
    if (requests.size) return false;
    await page.evaluate(DRAWN);
    return !requests.size;
  });

/**
 * Waits until a page is finished: also what comes from elsewhere, such as the auctions. For looks at the page as a whole,
 * and before something that must not befall what is still being loaded.
 */
export const atRest = (page: Page) =>
  until(async () => {
    await allDrawn(page);
    // A bar with a value stands for good.
    const loading = page.locator('[role=progressbar]:not([aria-valuenow]), [aria-busy=true]');
    return !(await loading.filter({ visible: true }).count());
  });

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

/** Waits for a toast and closes it: while one is showing, no other comes. */
export async function readToast(page: Page, text: string | RegExp) {
  await page.getByTestId('general-toast').filter({ hasText: text }).waitFor();
  // By the element itself: when it goes meanwhile, the next toast's button must not be taken for it.
  const button = await page.$('[data-testid=general-toast-close-btn]');
  await button?.click().catch(() => {});
  await page.getByTestId('general-toast').waitFor({ state: 'detached' });
}
