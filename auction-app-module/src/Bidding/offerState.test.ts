import type { Auction } from '../Records/Auction';
import type { Negotiation } from '../Records/Negotiation';
import { getLastOffer, getOfferState } from './offerState';
import { positionOf, withKnownSale } from './standing';

const ME = 4182;
const RIVAL = 5120;

const auction = (status: string, fields: Partial<Auction> = {}): Auction => ({
  id: 7,
  status: { slug: status },
  opening_offer: 600,
  ...fields,
});
const wonBy = (id: number, booking?: number) => ({
  won_offer: { won: true, bidder: { id }, booking: { id: booking } },
});
const negotiating = (slug: string, id = ME) => ({ negotiation_users: { [id]: { status: { slug } } } });
const offers = (...list: [type: string, amount: number][]): Negotiation => ({
  id: 1,
  negotiation_offers: list.map(([type, amount]) => ({
    negotiation_offer_type: type,
    [type === 'Buying' ? 'amount' : 'negotiated_bid']: amount,
  })),
});
const pending = auction('completed', negotiating('pending'));

test.each([
  ['running', auction('live'), undefined, 'live'],
  ['not begun', auction('upcoming'), undefined, 'upcoming'],
  ['of an unknown status', auction('cancelled'), undefined, undefined],
  ['won by a rival', auction('completed', wonBy(RIVAL, 9)), undefined, 'completed'],
  [
    'won but not confirmed',
    auction('completed', { won_offer: { bidder: { id: ME } } }),
    undefined,
    'completed',
  ],
  ['won in a negotiation', { ...pending, ...wonBy(ME) }, undefined, 'won'],
  ['booked after a negotiation', { ...pending, ...wonBy(ME, 9) }, undefined, 'booked'],
  ['negotiated by a rival', auction('completed', negotiating('pending', RIVAL)), undefined, 'completed'],
  [
    'lost in a negotiation',
    auction('completed', { ...negotiating('rejected'), ...wonBy(RIVAL) }),
    undefined,
    'negotiation-rejected',
  ],
  ['timed out', auction('completed', negotiating('timeout')), undefined, 'negotiation-rejected'],
  ['accepted', auction('completed', negotiating('accepted')), undefined, 'negotiation-accepted'],
  ['put back on sale', auction('live', negotiating('rejected-auction-cycle')), undefined, undefined],
  ['pending, its negotiation unread', pending, undefined, 'negotiation-opened'],
  ['pending, only the seller has spoken', pending, offers(['Selling', 900]), 'negotiation-opened'],
  [
    'pending, only the bidder has spoken',
    pending,
    offers(['Buying', 700], ['Buying', 750]),
    'negotiation-opened',
  ],
  ['answered by the seller', pending, offers(['Buying', 700], ['Selling', 900]), 'negotiation-revised'],
  ['answered without a type', pending, offers(['Buying', 700], ['', 900]), 'negotiation-revised'],
])('the card of an auction that is %s', (_, record, negotiation, card) => {
  expect(getOfferState(record, ME, negotiation)).toBe(card);
});

test.each([
  [55, 55, 'booked'],
  [undefined, 55, 'booked'],
  [55, undefined, 'booked'],
  [55, 56, 'won'],
])('the live sale %s lacks the booking that the answered sale %s has: %s', (liveId, id, card) => {
  const live = auction('completed', { won_offer: { id: liveId, won: true, bidder: { id: ME } } });
  const answered = auction('completed', { won_offer: { id, booking: { id: 9 } } });
  expect(getOfferState(withKnownSale(live, answered)!, ME, undefined)).toBe(card);
});

test.each([
  [undefined, 600, false],
  [offers(['Buying', 700], ['Selling', 900]), 900, false],
  [offers(['Buying', 700], ['', 900]), 900, false],
  [offers(['Selling', 900], ['Buying', 800]), 800, true],
])('the offer on the table, case %#', (negotiation, amount, isSellersTurn) => {
  expect(getLastOffer(pending, negotiation)).toEqual({ amount, isSellersTurn });
});

test.each([
  ['nobody has bid', undefined, 0, undefined, 'neutral'],
  ['only a rival has bid', RIVAL, 700, undefined, 'neutral'],
  ['the own bid is the highest', ME, 700, 700, 'leading'],
  ['the own node lags behind an automatic bid', ME, 800, 700, 'leading'],
  ['a rival has bid more', RIVAL, 800, 700, 'outbid'],
  ['a rival was first with the same amount', RIVAL, 700, 700, 'outbid'],
  ['the own bid is not told of yet', ME, 700, undefined, 'leading'],
  ['only amounts are known, and the own is the highest', undefined, 700, 700, 'leading'],
  ['only amounts are known, and another is higher', undefined, 800, 700, 'outbid'],
])('the position when %s', (_, leader, highest_bid, bid_amount, position) => {
  const record = auction('live', { highest_bid, highest_offer: { bidder: { id: leader } } });
  expect(positionOf(record, ME, bid_amount)).toBe(position);
});
