import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { chooseAgency } from './support/agencies';
import { byId, shown, useApp, type Visit } from './support/app';
import { goBackFrom, listeners, openAuction } from './support/auctions';
import { doubleTap, touch } from './support/finger';
import { becomes, until } from './support/waiting';

const { open, control, requests, whileUnanswered } = useApp();

const CAMRY = 90401;
const OFFERS = '/api/auction/offers';
const DEALER = 4182;

const card = (page: Page) => shown(page, 'offer-card-live');
const stands = (page: Page, position: 'neutral' | 'leading' | 'outbid', price: string) =>
  card(page).getByTestId(`price-${position}`).getByText(`AED ${price}`, { exact: true }).waitFor();
const bids = async () => (await requests(OFFERS)).map(({ body }) => body!.offer as Record<string, number>);

async function enter(as: string, visit?: Visit) {
  const page = await open({ as, ...visit });
  if (as.startsWith('dealer@')) await byId(page, 'auction-banner').click();
  await byId(page, 'auctions-home').waitFor();
  await byId(page, `auction-card-${CAMRY}`).click();
  await card(page).waitFor();
  return page;
}

async function send(page: Page, opener: string, { raise = 0 } = {}) {
  await card(page).getByTestId(opener).click();
  for (let step = 0; step < raise; step++) await byId(page, 'amount-plus').click();
  await byId(page, 'auction-sheet-confirm').click();
  await byId(page, 'bottomsheet').waitFor({ state: 'detached' });
}

test('two dealers bid against each other, by hand and automatically, until the auction ends', async () => {
  // One after the other: two starts at once take too long on a busy machine.
  const dealer = await enter('dealer@sandbox.example');
  const bidder = await enter('bidder@sandbox.example');
  await stands(dealer, 'neutral', '42,000');

  await card(dealer).getByTestId('place-bid').click();
  await whileUnanswered({ path: OFFERS }, () => byId(dealer, 'auction-sheet-confirm').dblclick());
  // The news leaves the buttons in sight: a rival may be quick. Neither has a place while it is being drawn anew.
  await until(async () => {
    const toast = await byId(dealer, 'auction-toast').first().boundingBox();
    const button = await card(dealer).getByTestId('place-bid').boundingBox();
    if (!toast || !button) return false;
    assert.ok(toast.y + toast.height < button.y || toast.y > button.y + button.height);
    return true;
  });
  await Promise.all([stands(dealer, 'leading', '42,500'), stands(bidder, 'neutral', '42,500')]);
  assert.deepEqual(
    (await bids()).map(({ bidder_id, bid_amount, auction_id }) => [bidder_id, bid_amount, auction_id]),
    [[DEALER, 42_500, CAMRY]],
  );

  await send(bidder, 'place-bid', { raise: 1 });
  await Promise.all([stands(bidder, 'leading', '43,500'), stands(dealer, 'outbid', '43,500')]);
  await card(dealer).getByText('My Bid: AED 42,500').waitFor();

  // The automatic bid answers up to its maximum, and no further.
  await send(dealer, 'auto-bid', { raise: 2 });
  await card(dealer).getByText('Max Bid AED 45,000').waitFor();
  await stands(bidder, 'outbid', '44,000');
  await send(bidder, 'place-bid');
  await Promise.all([stands(dealer, 'leading', '45,000'), stands(bidder, 'outbid', '45,000')]);
  await send(bidder, 'place-bid');
  await Promise.all([stands(bidder, 'leading', '45,500'), stands(dealer, 'outbid', '45,500')]);

  // A paused one answers nothing.
  await send(dealer, 'auto-bid', { raise: 4 });
  await stands(bidder, 'outbid', '46,000');
  await send(dealer, 'pause-auto-bid');
  await card(dealer).getByTestId('place-bid').waitFor();
  await send(bidder, 'place-bid');
  await Promise.all([stands(bidder, 'leading', '46,500'), stands(dealer, 'outbid', '46,500')]);

  // The end takes the sheet away that was still open.
  await card(dealer).getByTestId('place-bid').click();
  await byId(dealer, 'bid-sheet').waitFor();
  await control('auction', { id: CAMRY, endInSeconds: 0 });
  await byId(dealer, 'bid-sheet').waitFor({ state: 'detached' });
  await byId(dealer, 'offer-card-completed').getByText('Your bid was not the highest').waitFor();
  await byId(bidder, 'offer-card-negotiation-opened').getByText('Your bid was the highest').waitFor();
  await control('auction', { id: CAMRY, sellerOffer: 56_000 });
  await byId(bidder, 'offer-card-negotiation-revised').getByText('AED 56,000').waitFor();
});

test('the second tap of a double one on "Place Bid" neither raises the bid nor closes the sheet', async () => {
  const page = await enter('bidder@sandbox.example', {
    language: 'ar',
    context: { viewport: { width: 360, height: 640 } },
  });
  // The sheet's "+" comes to lie where the button is.
  await shown(page, 'auction-page').evaluate(element => (element.scrollTop = 170));
  await doubleTap(card(page).getByTestId('place-bid'), { across: 0.15 });
  await byId(page, 'auction-sheet-confirm').click();
  await becomes(async () => (await bids()).map(bid => bid.bid_amount), [42_500]);
});

test('a finger drags the bid sheet away from anywhere but its controls', async () => {
  const page = await enter('bidder@sandbox.example');
  await card(page).getByTestId('place-bid').click();
  const sheet = byId(page, 'bid-sheet');
  const drag = async (part: string) => {
    const { x, y } = (await sheet.getByTestId(part).boundingBox())!;
    const finger = await touch(page, x + 10, y + 10);
    await finger.to(y + 250);
    const top = (await sheet.boundingBox())!.y;
    await finger.end();
    return top;
  };
  /** A thumb rests on the upper edge, while the finger on "+" slips. */
  const slipBesideThumb = async () => {
    const [above, plus] = [(await sheet.boundingBox())!, (await byId(page, 'amount-plus').boundingBox())!];
    const thumb = { x: above.x + 40, y: above.y + 40, id: 0 };
    const finger = { x: plus.x + 10, y: plus.y + 10, id: 1 };
    const hand = await page.context().newCDPSession(page);
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: (typeof thumb)[]) =>
      hand.send('Input.dispatchTouchEvent', { type, touchPoints });
    await send('touchStart', thumb);
    await send('touchStart', thumb, finger);
    await send('touchMove', thumb, { ...finger, y: finger.y + 3 });
    const { y } = (await sheet.boundingBox())!;
    await send('touchEnd');
    return y;
  };
  await byId(page, 'auction-sheet-confirm').click({ trial: true });
  const { y: top } = (await sheet.boundingBox())!;
  assert.equal(await drag('amount-plus'), top);
  assert.equal(await slipBesideThumb(), top);
  assert.equal(await drag('auction-sheet-confirm'), top);
  assert.ok((await drag('countdown')) > top + 200);
  await sheet.waitFor({ state: 'detached' });
  assert.deepEqual(await bids(), []);
});

test('a refusal that comes when the bidder looks at another car says which one it is about', async () => {
  const page = await enter('bidder@sandbox.example');
  const refusal = { path: OFFERS, status: 422, body: { error: 'At least AED 47,000' } };
  await whileUnanswered(refusal, async () => {
    await send(page, 'place-bid');
    await goBackFrom(page, 'auction-detail');
    await byId(page, 'auction-card-90403').click();
    await card(page).waitFor();
  });
  await byId(page, 'auction-toast-error').getByText('2021 Toyota Camry SE\nAt least AED 47,000').waitFor();
});

test('a bad day: a refused bid says why and is not repeated, a dead connection heals, and leaving ends every listener', async () => {
  const page = await enter('dealer@sandbox.example');
  const refusal = (words: string | RegExp) =>
    byId(page, 'auction-toast-error').filter({ hasText: words }).waitFor();

  // A rival is quicker: the sheet shows it, and the chosen amount stays the bidder's own.
  await card(page).getByTestId('place-bid').click();
  await byId(page, 'amount').getByText('AED 42,500').waitFor();
  await control('auction', { id: CAMRY, rivalBid: 44_000 });
  await byId(page, 'bid-sheet-price').getByText('AED 44,000').waitFor();
  await byId(page, 'auction-sheet-confirm').click();
  await refusal('at least AED 44,500');

  const failures = [
    [{ status: 200, body: { success: false, message: 'Over your limit' } }, 'Over your limit'],
    [{ status: 200, body: { message: 'Perhaps' } }, 'Perhaps'],
  ] as const;
  for (const [fault, words] of failures) {
    await control('faults', { path: OFFERS, ...fault });
    await send(page, 'place-bid');
    await refusal(words);
  }
  assert.deepEqual(
    (await bids()).map(bid => bid.bid_amount),
    [42_500, 44_500, 44_500],
  );

  // A bid is taken, and its answer lost while a rival bids: the bidder can answer the rival at once.
  const lost = page.waitForResponse(response => response.status() === 504);
  await control('faults', { path: OFFERS, done: true, held: true, status: 504 });
  await send(page, 'place-bid');
  await stands(page, 'leading', '44,500');
  await control('auction', { id: CAMRY, rivalBid: 45_000 });
  await stands(page, 'outbid', '45,000');
  await control('release');
  await lost;
  await send(page, 'place-bid');
  await stands(page, 'leading', '45,500');
  assert.equal(await byId(page, 'auction-toast-error').count(), 0);

  // The line dies without being closed.
  await control('disconnect', { silentForMs: 600_000 });
  await control('auction', { id: CAMRY, rivalBid: 47_000 });
  await stands(page, 'outbid', '47,000');

  // Bidding goes on among the pictures, and closing them leaves the screen below alive.
  await byId(page, 'auction-carousel').click();
  await shown(page, 'auction-picture-list').getByRole('button', { name: 'Picture 2' }).click();
  await byId(page, 'auction-gallery').getByTestId('place-bid').click();
  await byId(page, 'auction-sheet-confirm').click();
  await byId(page, 'auction-gallery').getByText('Highest Bid (My Bid)').waitFor();
  for (const screen of ['auction-gallery', 'auction-picture-list']) await goBackFrom(page, screen);
  await control('auction', { id: CAMRY, rivalBid: 49_000 });
  await stands(page, 'outbid', '49,000');

  for (const screen of ['auction-detail', 'auctions-home']) await goBackFrom(page, screen);
  await until(async () => (await listeners(page)).length === 0);
});

test('a logout ends the listeners of an auction that is open', async () => {
  const page = await enter('dealer@sandbox.example');
  assert.ok((await listeners(page)).includes(`auctions/${CAMRY}`));
  // The next call of the dealer side ends the session, with the auction still in the stack.
  await control('expire-tokens', { refresh: true, temporary: true });
  await control('push', { gcm_webUrl: 'ziredoded://creditsconsumption' });
  await byId(page, 'onboarding-carousel').or(byId(page, 'login-btn')).first().waitFor();
  await until(async () => (await listeners(page)).length === 0);
});

test('after a change of agency no bid goes out under the former one, also when the new sign-on fails', async () => {
  const SIGN_ON = '**/external/auction/auth';
  const page = await open({ as: 'employee@sandbox.example' });
  const choose = async (agency: string) => {
    await chooseAgency(page, agency);
    await byId(page, 'auction-banner').waitFor();
  };
  const change = async (agency: string) => {
    await control('push', { gcm_webUrl: 'ziredoded://account' });
    await byId(page, 'account-info-manage-users').click();
    await choose(agency);
  };

  await choose('Palm Deira');
  await openAuction(page, CAMRY);
  await send(page, 'place-bid');
  await stands(page, 'leading', '42,500');

  await page.route(SIGN_ON, route => route.fulfill({ status: 500 }));
  await change('Ras Al Khor');
  await openAuction(page, CAMRY);
  await shown(page, 'auction-detail').getByTestId('auction-retry').waitFor();
  await until(async () => (await listeners(page)).length === 0);

  await page.unroute(SIGN_ON);
  await shown(page, 'auction-detail').getByTestId('auction-retry').click();
  await stands(page, 'neutral', '42,500');
  await send(page, 'place-bid');
  await stands(page, 'leading', '43,000');
  assert.deepEqual(
    (await bids()).map(bid => bid.bidder_id),
    [4300, 4309],
  );
});
