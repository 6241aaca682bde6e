import { amountRefusal } from './money';
import type { Auction, Bid } from './types';

/** The rules of bidding. Nothing here changes anything. */

type Prices = Pick<Auction, 'opening' | 'step' | 'bids'>;

export const leadingBid = ({ bids }: Pick<Auction, 'bids'>) => bids.at(-1);

export const leastBid = (auction: Prices) => (leadingBid(auction)?.amount ?? auction.opening) + auction.step;

/** Why a bid, or the maximum of an automatic one, is not taken; null when it is. */
export function bidRefusal(
  auction: Prices & Pick<Auction, 'status' | 'endsAt'>,
  amount: number,
  now: number,
) {
  if (auction.status === 'upcoming') return 'This auction has not started yet';
  if (auction.status === 'completed' || now >= auction.endsAt) return 'This auction has ended';
  return amountRefusal('Your bid', amount, leastBid(auction));
}

/**
 * What the automatic bids answer to the present price. Two of them do not climb step by step: the weaker goes as far as
 * it can and the stronger tops that. Of two equal maxima the older wins.
 */
export function automaticAnswers(auction: Prices & Pick<Auction, 'automaticBids'>): Omit<Bid, 'id'>[] {
  const least = leastBid(auction);
  const [strongest, second] = auction.automaticBids
    .filter(({ isActive, maximum }) => isActive && maximum >= least)
    .sort((a, b) => b.maximum - a.maximum);
  if (!strongest) return [];
  const { bidderId, maximum } = strongest;
  if (!second) return bidderId === leadingBid(auction)?.bidderId ? [] : [{ bidderId, amount: least }];

  const amount = Math.min(maximum, second.maximum + auction.step);
  const beaten = { bidderId: second.bidderId, amount: amount - auction.step };
  return [...(beaten.amount >= least ? [beaten] : []), { bidderId, amount }];
}
