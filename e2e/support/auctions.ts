import type { Page } from 'playwright-core';
import { reachRoute } from './services';
import { until } from './waiting';

const originOf = (page: Page) => new URL(page.url()).origin;

/** Every page of this sandbox gets the push, and this one must have reached its home. */
async function tapPush(page: Page, payload: object) {
  const gearloft_payload = JSON.stringify(payload);
  await until(async () => {
    const answer = await page.request.post(`${originOf(page)}/sandbox/push`, { data: { gearloft_payload } });
    return (await answer.json()).listeners;
  });
}

/** The paths of the realtime database that are listened to, once for each connection. */
export async function listeners(page: Page): Promise<string[]> {
  return (await page.request.get(`${originOf(page)}/sandbox/listeners`)).json();
}

/** Taps a push about one auction. */
export const openAuction = (page: Page, auctionId: number, others: object = {}) =>
  tapPush(page, { screen_name: 'AuctionDetail', auctionId, ...others });

/** Taps a push about one negotiation. */
export const openNegotiation = (page: Page, negotiationId: number) =>
  tapPush(page, { screen_name: 'NegotiationDetail', negotiationId });

/** A tap that had to wait may have scrolled an auction's page, whose header then covers the arrow on the picture. */
const scrollAuctionToTop = (page: Page) =>
  page.getByTestId('auction-page').evaluateAll(pages => pages.forEach(each => (each.scrollTop = 0)));

/** Takes the back arrow of the screen with this test id. */
export async function goBackFrom(page: Page, screen: string) {
  const arrow = page.getByTestId(screen).filter({ visible: true }).getByTestId('auction-back').first();
  await arrow.waitFor();
  await scrollAuctionToTop(page);
  await arrow.click();
}

/** Takes the back arrow of the screen in front, down to this route. */
export async function goBack(page: Page, to = 'AUCTION/Tabs') {
  const arrow = page.getByRole('button', { name: 'Back', exact: true }).first();
  await arrow.waitFor();
  await scrollAuctionToTop(page);
  await arrow.click();
  await reachRoute(page, to);
}

export const titled = (page: Page, title: string) => page.getByRole('tab', { name: title }).waitFor();
