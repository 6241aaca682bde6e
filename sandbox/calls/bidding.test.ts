/*
 * Plays the auction through the client of a running sandbox, from the first bid to the settled
 * sale, and also covers alerts and pictures. Two accounts sign in once and serve every test, one
 * mostly as the winner and the other as the rival who must be kept out. Each test starts from a
 * reset world, so amounts and ids refer to its starting auctions. `steer` moves an auction along
 * from outside, as time and the seller would.
 */
import { openSandbox } from '../testClient';

type Sandbox = Awaited<ReturnType<typeof openSandbox>>;
type Bidder = Awaited<ReturnType<Sandbox['asBidder']>>;

let sandbox: Sandbox;
let bidder: Bidder;
let dealer: Bidder;

beforeAll(async () => {
  sandbox = await openSandbox();
  bidder = await sandbox.asBidder('bidder@sandbox.example');
  dealer = await sandbox.asBidder('dealer@sandbox.example');
});
// The bidders stay signed in from `beforeAll`, so a reset has to leave them able to call. Without
// it, a bid from one test would raise the least amount that the next one may offer.
beforeEach(() => sandbox.read('/sandbox/reset', { method: 'POST' }));
afterAll(() => sandbox.close());

const steer = (json: object) => sandbox.read('/sandbox/auction', { json });
const auction = async (id: number) => (await bidder.call(`auction/auctions/${id}/light`)).auction;
const alerts = async ({ call }: Bidder) => (await call('notifications/my_notifications')).notifications;
/**
 * A refused bid comes back as a body with `error` instead of a rejected promise, so tests can read
 * the reason. `bidder_id` can be overridden only to try a bid in another's name.
 */
const bid = ({ call, user }: Bidder, auction_id: number, bid_amount: number, bidder_id = user.id) =>
  call('auction/offers', { json: { offer: { bidder_id, bid_amount, auction_id } } });
const put = (json: object) => ({ method: 'PUT', json });

test('a bid needs a session, the own name, an auction of the own groups and enough money', async () => {
  expect((await sandbox.ask('/api/auction/offers', { json: {} })).status).toBe(401);
  // The name is checked before the auction and the amount, so this otherwise sufficient bid fails
  // for its bidder alone.
  expect((await bid(dealer, 90401, 42_500, bidder.user.id)).error).toMatch('own name');
  expect((await bid(dealer, 90420, 60_000)).error).toMatch('no longer active');
  expect((await bid(dealer, 90401, 42_000)).error).toMatch('at least AED 42,500');
  // Still 0: none of the refused bids left a trace.
  expect((await auction(90401)).highest_bid).toBe(0);

  // The least amount itself is enough: 42,000 was refused above, 42,500 passes.
  const newcomer = await sandbox.asBidder('agreement@sandbox.example');
  expect(await bid(newcomer, 90401, 42_500)).toMatchObject({ success: true, offer: { bid_amount: 42_500 } });
});

test('an automatic bid answers another bidder until its own bidder pauses it', async () => {
  // The bidder's automatic bid is already waiting in this auction and tops 49,000 by 500 within
  // the same call, so the next read shows 49,500.
  await bid(dealer, 90402, 49_000);
  expect((await auction(90402)).highest_offer).toMatchObject({
    bid_amount: 49_500,
    bidder: { id: bidder.user.id },
  });
  expect((await alerts(dealer))[0].payload.data).toMatchObject({
    notification_type: 'second_highest',
    auction_id: 90402,
  });
  // One's own automatic bid raises no alert for oneself, so the bidder's newest alert is still
  // about another auction.
  expect((await alerts(bidder))[0].payload.data.auction_id).not.toBe(90402);

  const pause = put({ auto_bid: { is_active: false } });
  // 7711 belongs to the bidder. The dealer's attempt must fail, or rivals could switch off each
  // other's automatic bids.
  expect((await dealer.call('auction/auto_bids/7711', pause)).success).toBe(false);
  await bidder.call('auction/auto_bids/7711', pause);
  // With the automatic bid paused, 50,000 stays on top and it is the bidder's turn to be alerted.
  await bid(dealer, 90402, 50_000);
  expect((await auction(90402)).highest_offer.bidder.id).toBe(dealer.user.id);
  expect((await alerts(bidder))[0].payload.contents.en).toMatch('AED 50,000');

  // A new automatic bid acts at once, but offers only the next step over 50,000 and not its
  // maximum of 55,000.
  await bidder.call('auction/auto_bids', {
    json: { auto_bid: { auction_id: 90402, max_bid_amount: 55_000 } },
  });
  expect((await auction(90402)).highest_offer).toMatchObject({
    bid_amount: 50_500,
    bidder: { id: bidder.user.id },
  });
});

test('from a bid under the expectation through the negotiation to the won offer', async () => {
  await bid(bidder, 90401, 50_000);
  // Ending the auction at once with a seller's offer on the table opens the negotiation whose id
  // the remaining steps use.
  const { negotiation_id } = await steer({ id: 90401, endInSeconds: 0, sellerOffer: 57_000 });
  const accept = ({ call }: Bidder) => call(`auction/negotiations/${negotiation_id}`, put({ status_id: 2 }));
  const thread = async ({ call }: Bidder) =>
    (await call(`auction/negotiations?f[id]=${negotiation_id}`)).negotiations[0];
  // The dealer made no bid here, so the filtered list is empty and its first entry undefined.
  expect(await thread(dealer)).toBeUndefined();
  expect((await accept(dealer)).success).toBe(false);

  await bidder.call('auction/negotiation_offers', {
    json: { negotiation_offer: { owner_id: bidder.user.id, amount: 54_000, negotiation_id } },
  });
  // After a counteroffer there is nothing to accept until the seller has replied.
  expect((await accept(bidder)).error).toMatch('not answered');
  await steer({ id: 90401, sellerOffer: 55_500 });
  expect((await accept(bidder)).negotiation.status.slug).toBe('accepted');
  // `toMatchObject` also compares the length of lists, so accepting must not add a fifth entry.
  // Buyers' sums stand in `amount`, the seller's in `negotiated_bid`.
  expect((await thread(bidder)).negotiation_offers).toMatchObject([
    { negotiation_offer_type: 'Buying', amount: 50_000 },
    { negotiation_offer_type: 'Selling', negotiated_bid: 57_000 },
    { negotiation_offer_type: 'Buying', amount: 54_000 },
    { negotiation_offer_type: 'Selling', negotiated_bid: 55_500 },
  ]);

  // The sale has an id as soon as the offer is accepted, but the offer opens only once it is
  // settled as won. Its price is the seller's last 55,500, not the buyer's 54,000.
  const wonOffer = `auction/offers/${(await auction(90401)).won_offer.id}`;
  expect((await bidder.call(wonOffer)).success).toBe(false);
  await steer({ id: 90401, settle: 'won' });
  expect((await bidder.call(wonOffer)).offer).toMatchObject({ final_amount: 55_500, auction: { id: 90401 } });
  expect((await dealer.call(wonOffer)).success).toBe(false);
  // A settled sale cannot be settled a second time.
  expect((await steer({ id: 90401, settle: 'rejected' })).error).toMatch('closed');
});

test('alerts come in pages, newest first, and only their owner marks them as read', async () => {
  const first = await bidder.call('notifications/my_notifications?page=1');
  const second = await bidder.call('notifications/my_notifications?page=2');
  const both: { id: number; created_at: string }[] = [...first.notifications, ...second.notifications];
  const times = both.map(alert => alert.created_at);
  // The set drops repeated ids, so an alert that turned up on both pages would bring the size
  // below 40.
  expect(new Set(both.map(({ id }) => id)).size).toBe(40);
  // Times are compared as text, which needs a format whose alphabetical order is also the order of
  // time.
  expect(times).toEqual([...times].sort().reverse());

  const markNewest = ({ call }: Bidder) =>
    call(`notifications/${both[0]!.id}/mark_as_read`, { method: 'PUT' });
  // The answer to the dealer is not looked at; what counts is that the owner's alert stays unread.
  await markNewest(dealer);
  expect((await alerts(bidder))[0].is_read).toBe(false);
  await markNewest(bidder);
  expect((await alerts(bidder))[0].is_read).toBe(true);
});

test('every picture that a car or a report names can be loaded', async () => {
  const { ids } = await sandbox.read('/sandbox/auctions', { json: { live: 60 } });
  expect(ids).toHaveLength(60);
  const answers = await Promise.all(
    ids.flatMap((id: number) => [auction(id), bidder.call(`auction/auctions/${id}/report`)]),
  );
  // Takes whole string values out of the JSON, from quote to quote, wherever they are nested. The
  // set loads a picture shared by many cars once.
  const addresses = new Set(JSON.stringify(answers).match(/[^"]*\/pictures\/[^"]+/g));
  // Also keeps the loop below from passing on an empty set.
  expect(addresses).toContain(`${sandbox.origin}/pictures/inspection-outline.png`);
  // The address is compared along with the status so that a failure names the picture.
  for (const address of addresses)
    expect([address, (await fetch(address, { method: 'GET' })).status]).toEqual([address, 200]);
});
