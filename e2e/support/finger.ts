import type { Locator, Page } from 'playwright-core';
import { until } from './waiting';

/** A finger that moves up and down, and across if it is told to. */
export async function touch(page: Page, x: number, from: number) {
  const browser = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number, across = 0) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: x + across, y }],
    });
  await send('touchStart', from);
  return {
    async to(y: number, across = 0) {
      for (let step = 1; step <= 10; step++)
        await send('touchMove', from + ((y - from) * step) / 10, (across * step) / 10);
    },
    end: () => send('touchEnd'),
  };
}

/** Waits until nothing is being loaded again. Until then, another pull is passed over. */
export const refreshed = (page: Page) =>
  until(async () => !(await page.getByTestId('refresh-indicator').filter({ visible: true }).count()));

/** Draws what is listed down, to have it loaded again. */
export async function pull(page: Page) {
  await refreshed(page);
  // Only from its top can it be drawn down, and Playwright may have scrolled it to click what something lay over.
  await page.evaluate(async () => {
    for (const element of document.elementsFromPoint(195, 300)) element.scrollTop = 0;
    await new Promise(drawn => requestAnimationFrame(() => requestAnimationFrame(drawn)));
  });
  const finger = await touch(page, 195, 300);
  await finger.to(600);
  await finger.end();
}

/** Waits until taps count everywhere: what has just changed takes none for a moment. */
export const allTappable = (page: Page) =>
  until(async () => !(await page.getByTestId('finger-guard').count()));

/** Where a finger meets something, once nothing lies over it any more. */
async function middleOf(target: Locator): Promise<[x: number, y: number]> {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  return [x + width / 2, y + height / 2];
}

export const putFingerOn = async (page: Page, target: Locator) => touch(page, ...(await middleOf(target)));

/** A finger that rests on something for longer than a long press takes. */
export async function hold(page: Page, target: Locator, time = 900) {
  const finger = await putFingerOn(page, target);
  await page.waitForTimeout(time);
  await finger.end();
}

/** Drags a row aside; a positive distance goes to the right. */
export async function swipe(page: Page, row: Locator, distance: number) {
  const [x, y] = await middleOf(row);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 6 });
  await page.mouse.up();
}

/** Scrolls what is listed, and gives it the time to draw its rows there. */
export async function scrollBy(page: Page, distance: number) {
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, distance);
  // By the page's own clock: a page that is busy must not be scrolled past the row that is looked for.
  await page.evaluate(() => new Promise(drawn => setTimeout(() => requestAnimationFrame(drawn), 60)));
}

export const scrollUntil = (page: Page, isReached: () => Promise<unknown>) =>
  until(async () => (await isReached()) || void (await scrollBy(page, 600)));

/** Scrolls down to something, as only a page that can be scrolled by hand lets it. */
export const scrollTo = (page: Page, target: Locator) =>
  until(async () => {
    const [window, box] = [page.viewportSize()!, await target.boundingBox()];
    if (box && box.y + box.height <= window.height) return true;
    await page.mouse.move(window.width / 2, window.height / 2);
    await page.mouse.wheel(0, 100);
  });

/** A tap on a place, whatever takes it. */
export async function tapPlaceOf(target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  await target.page().mouse.click(x + width / 2, y + height / 2);
}

/** Two taps on one spot, so many milliseconds apart: the second lands on whatever the first has put there. */
export async function doubleTap(target: Locator, { across = 0.5, apart = 0 } = {}) {
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const place = { clientX: x + width * across, clientY: y + height / 2 };
  await tapPlaces(target.page(), [place, place], apart);
}

/** Two taps by a hand that knows where both are to go before the first. */
export async function tapInARow(first: Locator, second: Locator) {
  const places = [];
  for (const target of [first, second]) {
    const { x, y, width, height } = (await target.boundingBox())!;
    places.push({ clientX: x + width / 2, clientY: y + height / 2 });
  }
  await tapPlaces(first.page(), places);
}

/** Made within the page: nothing that is slow comes between the taps. */
const tapPlaces = (page: Page, places: { clientX: number; clientY: number }[], apart = 0) =>
  page.evaluate(
    async ([aims, pause]) => {
      for (const place of aims) {
        // By this the app knows that somebody has asked for what comes now. Gestures would want a real pointer.
        window.dispatchEvent(new PointerEvent('pointerup'));
        const touched = document.elementFromPoint(place.clientX, place.clientY);
        for (const type of ['mousedown', 'mouseup', 'click'])
          touched?.dispatchEvent(
            new MouseEvent(type, { bubbles: true, ...place, buttons: type === 'mousedown' ? 1 : 0 }),
          );
        // What the tap has set off is drawn by then. Frames may be slow to come.
        await new Promise(drawn => setTimeout(drawn, pause));
      }
    },
    [places, apart] as const,
  );
