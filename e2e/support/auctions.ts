import type { Page } from 'playwright-core';
import { until } from './waiting';

const originOf = (page: Page) => new URL(page.url()).origin;

/** Taps a push about one auction. Every page of this sandbox gets it, and this one must have reached its home. */
export async function openAuction(page: Page, auctionId: number, others: object = {}) {
  const gearloft_payload = JSON.stringify({ screen_name: 'AuctionDetail', auctionId, ...others });
  await until(async () => {
    const answer = await page.request.post(`${originOf(page)}/sandbox/push`, { data: { gearloft_payload } });
    return (await answer.json()).listeners;
  });
}

/** The paths of the realtime database that are listened to, once for each connection. */
export async function listeners(page: Page): Promise<string[]> {
  return (await page.request.get(`${originOf(page)}/sandbox/listeners`)).json();
}
