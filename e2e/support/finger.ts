import type { Page } from 'playwright-core';

/** A finger that moves up and down. */
export async function touch(page: Page, x: number, from: number) {
  const browser = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x, y }] });
  await send('touchStart', from);
  return {
    async to(y: number) {
      for (let step = 1; step <= 10; step++) await send('touchMove', from + ((y - from) * step) / 10);
    },
    end: () => send('touchEnd'),
  };
}

/** Draws what is listed down, to have it loaded again. */
export async function pull(page: Page) {
  const finger = await touch(page, 195, 300);
  await finger.to(600);
  await finger.end();
}
