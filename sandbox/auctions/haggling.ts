import { amountRefusal, roundTo } from './money';
import type { Auction, Negotiation, NegotiationOffer, NegotiationStatus } from './types';

/** The rules of a negotiation. Nothing here changes anything. */

type Thread = Pick<Negotiation, 'status' | 'offers'>;

export const STATUS_IDS: Record<NegotiationStatus, number> = {
  pending: 1,
  accepted: 2,
  rejected: 3,
  timeout: 4,
  'rejected-auction-cycle': 5,
};

export const CLOSED = 'This negotiation has already been closed';

/** The share of the expectation under which no seller goes. */
const SELLERS_FLOOR = 0.95;
/** After so many offers of their own, sellers give up. */
const SELLERS_PATIENCE = 4;

export const lastOffer = ({ offers }: Thread) => offers.at(-1) ?? offers[0];

const offersBy = ({ offers }: Thread, side: NegotiationOffer['by']) => offers.filter(({ by }) => by === side);

/** What the seller asks by now. */
const askedPrice = (thread: Thread, expectation: number) =>
  offersBy(thread, 'seller').at(-1)?.amount ?? expectation;

export function counterRefusal(
  thread: Thread,
  amount: number,
  { expectation, step }: Pick<Auction, 'expectation' | 'step'>,
) {
  if (thread.status !== 'pending') return CLOSED;
  const highest = Math.max(...offersBy(thread, 'bidder').map(offer => offer.amount));
  const asked = askedPrice(thread, expectation);
  const least = asked > highest ? Math.min(highest + step, asked) : highest + step;
  return amountRefusal('Your offer', amount, least);
}

/** Why the bidder may not give the negotiation this status; null when they may. */
export function statusRefusal(thread: Thread, wanted: 'accepted' | 'rejected') {
  if (thread.status !== 'pending') return CLOSED;
  const isOwnOffer = lastOffer(thread).by === 'bidder';
  return wanted === 'accepted' && isOwnOffer ? 'The seller has not answered your offer yet' : null;
}

/** The seller's answer to the bidder's last offer: a decision, or the amount halfway between the two. */
export function sellersAnswer(
  thread: Thread,
  { expectation, step }: Pick<Auction, 'expectation' | 'step'>,
): 'accepted' | 'rejected' | number {
  const offered = lastOffer(thread).amount;
  const asked = askedPrice(thread, expectation);
  const floor = Math.min(asked, roundTo(expectation * SELLERS_FLOOR, step));
  const halfway = Math.max(floor, roundTo((asked + offered) / 2, step));
  if (offered >= floor && halfway - offered <= step) return 'accepted';
  return offersBy(thread, 'seller').length >= SELLERS_PATIENCE ? 'rejected' : halfway;
}
