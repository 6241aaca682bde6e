import type { Browser, Page } from 'playwright-core';
import { type Figure, median } from './figure';
import { smoothness } from './lists';
import { withBuild, withPage } from './visit';

const CAMRY = 90401;
const CARDS = '[data-testid=auction-list-live] [data-testid^=auction-card-]';
const ROUNDS = 21;
const BIDS_A_SECOND = 20;

declare global {
  interface Window {
    /** When the awaited price was on screen, by the machine's clock. */
    priceTime?: Promise<number>;
  }
}

async function control(page: Page, name: string, data: object) {
  const answer = await page.request.post(`/sandbox/${name}`, { data });
  if (!answer.ok()) throw new Error(`/sandbox/${name}: ${await answer.text()}`);
  return answer.json();
}

const inAuctions = (browser: Browser, measure: (page: Page) => Promise<Figure[]>) =>
  withBuild('preview', sandbox =>
    withPage(browser, sandbox, async page => {
      await page.goto('/');
      await page.getByTestId('auction-banner').click();
      await page.locator(CARDS).first().waitFor();
      return measure(page);
    }),
  );

/** From just before the back end writes a rival's bid to the frame that shows it on the open detail screen. */
export const measureRivalBid = (browser: Browser) =>
  inAuctions(browser, async page => {
    await page.getByTestId(`auction-card-${CAMRY}`).click();
    await page.getByTestId('place-bid').first().waitFor();
    const times: number[] = [];
    for (let round = 1; round <= ROUNDS; round++) {
      await page.waitForTimeout(500);
      const amount = 43_000 + round * 1000;
      await page.evaluate(watchForPrice, amount.toLocaleString('en'));
      const written = Date.now();
      await control(page, 'auction', { id: CAMRY, rivalBid: amount });
      times.push((await page.evaluate(() => window.priceTime!)) - written);
    }
    return [{ name: "a rival's bid on screen", value: median(times), limit: 100, unit: 'ms' }];
  });

/** Runs in the page. */
function watchForPrice(price: string) {
  window.priceTime = new Promise(resolve => {
    const look = () => {
      const box = document.querySelector('[data-testid=auction-price]');
      if (box?.textContent?.includes(price)) resolve(Date.now());
      else requestAnimationFrame(look);
    };
    look();
  });
}

/** Scrolls through 200 live auctions while rivals bid in them. */
export const measureLiveList = (browser: Browser) =>
  inAuctions(browser, async page => {
    const { ids } = (await control(page, 'auctions', { live: 200 })) as { ids: number[] };
    await page.waitForTimeout(2000);
    const bids: Promise<unknown>[] = [];
    const rivals = setInterval(() => {
      // A step that shares no factor with the list's length reaches every auction.
      bids.push(control(page, 'auction', { id: ids[(bids.length * 37) % ids.length], rivalBid: 'next' }));
    }, 1000 / BIDS_A_SECOND);
    const figures = await smoothness(page, `live auctions under ${BIDS_A_SECOND} bids a second`, CARDS);
    clearInterval(rivals);
    await Promise.all(bids);
    return figures;
  });
