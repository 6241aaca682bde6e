import type { Browser, Page } from 'playwright-core';
import { type Figure, median } from './figure';
import { withBuild, withPage } from './visit';

const ROUNDS = 21;

declare global {
  interface Window {
    /** When the first listing card was on screen, in milliseconds since the navigation. */
    cardTime?: number;
  }
}

/** From navigation to the first listing card, signed in. The two take turns, so that a busy machine slows both. */
export async function measureFirstCard(browser: Browser): Promise<Figure[]> {
  const times = { app: [] as number[], shell: [] as number[] };
  await withBuild('preview', app =>
    withBuild('shell', async shell => {
      for (let round = 0; round < ROUNDS; round++) {
        times.shell.push(await withPage(browser, shell, timeToCard));
        times.app.push(await withPage(browser, app, timeToCard));
      }
    }),
  );
  return [
    {
      name: 'first listing card',
      value: median(times.app),
      reference: median(times.shell),
      limit: 1.4,
      unit: 'ms',
    },
  ];
}

async function timeToCard(page: Page) {
  await page.addInitScript(watchForCard);
  await page.goto('/');
  return (await (await page.waitForFunction(() => window.cardTime)).jsonValue())!;
}

/** Runs in the page from its first moment: looks at every frame, presses the listings' tab as soon as it is there, and notes when the first card is. */
function watchForCard() {
  let isPressed = false;
  const isSeen = (element: Element | null) =>
    element?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const look = () => {
    const tab = document.querySelector<HTMLElement>('[data-testid=tab-listings]');
    if (!isPressed && isSeen(tab)) {
      isPressed = true;
      tab!.click();
    }
    if (isSeen(document.querySelector('[data-testid=car], [data-testid^=listings-ad-card-item-]'))) {
      window.cardTime = performance.now();
    } else {
      requestAnimationFrame(look);
    }
  };
  requestAnimationFrame(look);
}

/** All script that the first screen loads until the network rests. */
export async function measureScript(browser: Browser): Promise<Figure[]> {
  const loadedBy = (name: 'preview' | 'shell') =>
    withBuild(name, sandbox => withPage(browser, sandbox, loadedScript));
  return [
    {
      name: 'first-load JavaScript',
      value: await loadedBy('preview'),
      reference: await loadedBy('shell'),
      limit: 1.5,
      unit: 'KB',
    },
  ];
}

async function loadedScript(page: Page) {
  const scripts: Promise<Buffer>[] = [];
  page.on('response', response => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.goto('/', { waitUntil: 'networkidle' });
  return Buffer.concat(await Promise.all(scripts)).length / 1024;
}
