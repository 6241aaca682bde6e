/*
 * Pins down how a negotiation's status, offers and sale become the chat rows, the quote and the
 * footer, and how an answer is merged with the live record. The table cases share two sample
 * offers and small builders for the expected values, so each case states only what sets it apart.
 * The last test checks how a sent counter-offer is recognised among the offers.
 */
import type { Offer } from '../../Records/Auction';
import type { NegotiationOffer } from '../../Records/Negotiation';
import { describeThread, type Footer, type Quote, withNews } from './describeThread';
import { counterOffer } from './moves';

// Each carries the other side's field too, which must not be read.
const mine = { negotiation_offer_type: 'buying', amount: 88_000, negotiated_bid: 1 };
/**
 * If the wrong field were read, the quote would be 1 instead of 92,500, so a mix-up can't go
 * unnoticed.
 */
const sellers = { negotiation_offer_type: '', amount: 1, negotiated_bid: 92_500 };

const asked: Quote = { label: 'Sellers Offer', amount: 92_500 };
const agreed: Quote = { label: 'Accepted Offer', amount: 92_500 };
const actions = (canAccept: boolean): Footer => ({ kind: 'actions', canAccept });
/**
 * Fills in the most common ending, and a case overrides what differs. The cast is needed because
 * spreading a partial union no longer matches one member of it.
 */
const outcome = (own: Partial<Footer>) =>
  ({ kind: 'outcome', next: { to: 'liveAuctions' }, hasAdminFee: true, ...own }) as Footer;

/**
 * The user whose view is described. A won offer with bidder 5120 therefore belongs to someone
 * else, and one without a bidder counts as this user's.
 */
const ME = 4187;
const AWAITING = 'Awaiting seller’s acknowledgement';
const REJECTED = 'You have rejected the offer, continue exploring more';

interface Case {
  name: string;
  slug: string;
  offers?: NegotiationOffer[];
  isLive?: boolean;
  wonOffer?: Offer;
  /**
   * Left out where no quote bar may appear; the test then expects undefined, not just any value.
   */
  quote?: Quote;
  chip?: string;
  footer: Footer;
}

// Unless a case brings its own offers, the seller's 92,500 comes last. With `[sellers, mine]` the
// last one is the bidder's 88,000: no quote while pending, but the agreed amount once accepted.
// The slug `Rejected` is capitalised to show that case is ignored. The `rejected-auction-cycle`
// ending shares the message of a rejection but gets no chip and keeps the admin fee.
test.each<Case>([
  { name: 'the seller asks', slug: 'pending', quote: asked, footer: actions(true) },
  { name: 'not heard of live yet', slug: 'pending', isLive: false, quote: asked, footer: actions(false) },
  { name: 'my offer is the last', slug: 'pending', offers: [sellers, mine], footer: actions(false) },
  { name: 'no offers', slug: 'pending', offers: [], footer: actions(false) },
  { name: 'an offer without its amount', slug: 'pending', offers: [{}], footer: actions(false) },
  {
    name: 'accepted by me',
    slug: 'accepted',
    wonOffer: { id: 55, won: false },
    quote: agreed,
    footer: outcome({ message: AWAITING }),
  },
  {
    name: 'accepted by the seller',
    slug: 'accepted',
    offers: [sellers, mine],
    quote: { ...agreed, amount: 88_000 },
    footer: outcome({ message: AWAITING }),
  },
  {
    name: 'won',
    slug: 'accepted',
    wonOffer: { id: 55, won: true },
    quote: agreed,
    chip: 'accepted',
    footer: outcome({ next: { to: 'bookCar', wonOfferId: 55 } }),
  },
  {
    name: 'booked',
    slug: 'accepted',
    wonOffer: { id: 55, won: true, bidder: { id: ME }, booking: { id: 18 } },
    quote: agreed,
    chip: 'accepted',
    footer: outcome({ next: { to: 'booking', bookingId: 18 } }),
  },
  {
    name: 'accepted, but sold to another',
    slug: 'accepted',
    wonOffer: { id: 55, won: true, bidder: { id: 5120 }, booking: { id: 18 } },
    quote: agreed,
    footer: outcome({ message: AWAITING }),
  },
  {
    name: 'rejected, and sold to another',
    slug: 'Rejected',
    wonOffer: { id: 55, won: true },
    chip: 'rejected',
    footer: outcome({ message: REJECTED, hasAdminFee: false }),
  },
  { name: 'back in the auction', slug: 'rejected-auction-cycle', footer: outcome({ message: REJECTED }) },
  { name: 'timed out', slug: 'timeout', footer: outcome({ message: 'Timeout_Negotiation_Message' }) },
])('$name', ({ slug, offers = [mine, sellers], isLive = true, wonOffer, quote, chip, footer }) => {
  const negotiation = { id: 1, status: { slug }, negotiation_offers: offers };
  const { rows, ...bottom } = describeThread({ negotiation, userId: ME, isLive, wonOffer });
  // `toEqual` treats a property that is undefined like a missing one, so an outcome without a
  // message needs no mention of it.
  expect(bottom).toEqual({ quote, footer });
  // With no offers there is no last row, and the optional chain gives the undefined that such a
  // case expects.
  expect(rows.at(-1)?.chip).toBe(chip);
  expect(rows.slice(0, -1).some(row => row.chip)).toBe(false);
});

test('each calendar day begins with its chip', () => {
  // The first two are almost 24 hours apart yet share a day; the third comes ten minutes later on
  // the next one. The last has the same day of the month as the third, so comparing that number
  // alone would miss its chip.
  const times = ['2026-03-01T00:05', '2026-03-01T23:55', '2026-03-02T00:05', '2026-04-02T00:05'];
  const negotiation = { id: 1, negotiation_offers: times.map(created_at => ({ ...mine, created_at })) };
  const { rows } = describeThread({ negotiation, userId: ME, isLive: true });
  expect(rows.map(row => row.hasDayChip)).toEqual([true, false, true, true]);
});

// In the first case the live record is pending with one offer against two, so it counts as older
// and 92,500 stays. In the second it has four against two and wins with 91,000. In the third its
// slug is no longer pending, so it wins without a count, and the answer's offers remain.
test.each([
  ['the seller has asked more behind a dead line', 'pending', [mine], 92_500],
  [
    'the seller has asked more since the answer',
    'pending',
    [mine, sellers, mine, { ...sellers, negotiated_bid: 91_000 }],
    91_000,
  ],
  ['the live record tells of the end without offers', 'accepted', undefined, 92_500],
])('the last offer is the newest, whoever tells of it: %s', (_, slug, liveOffers, amount) => {
  const answered = { id: 1, status: { slug: 'pending' }, negotiation_offers: [mine, sellers] };
  const live = { id: 1, status: { slug }, negotiation_jump: 500, negotiation_offers: liveOffers };
  // Without live offers the key itself must be absent: spreading one set to undefined would wipe
  // out the answer's offers.
  const negotiation = withNews(answered, liveOffers ? live : { id: 1, status: { slug } });
  expect(negotiation.negotiation_offers?.at(-1)).toMatchObject({ negotiated_bid: amount });
});

test('an earlier counter-offer of the same amount does not stand for the one that is sent', () => {
  const negotiation_offers = [mine, sellers];
  // The negotiation already holds an own offer of 88,000, the very amount being sent, so finding
  // that amount isn't proof of arrival.
  const { isIn } = counterOffer({ id: 1, negotiation_offers }, ME, 88_000);
  const after = (...added: NegotiationOffer[]) =>
    isIn({ id: 1, negotiation_offers: [...negotiation_offers, ...added] });
  // Nothing added, or only a seller's offer, doesn't count. An own offer added later does, even
  // when the seller has already replied and it is no longer the last.
  expect([after(), after(sellers), after(mine), after(mine, sellers)]).toEqual([false, false, true, true]);
});
