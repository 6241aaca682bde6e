import { RequestError } from '@sellvane/platform/requests/RequestError';
import { negotiationCounterRequest, negotiationStatusUpdateRequest } from '../../Api/negotiations';
import { PENDING_SLUG } from '../../Constants/Constants';
import { getOfferAmount, isBiddersOffer, type Negotiation } from '../../Records/Negotiation';
import { slugOf } from './describeThread';

/** What a bidder can answer to the last offer. */
export interface Move {
  send: () => Promise<{ message?: string }>;
  /** Whether the negotiation shows that the move was made. */
  isMadeIn: (negotiation: Negotiation) => boolean;
}

export const acceptance = ({ id }: Negotiation, acceptedStatusId: number | undefined): Move => ({
  send: async () => {
    if (acceptedStatusId === undefined)
      throw new RequestError('refused', 'The back office named no status to accept with');
    return negotiationStatusUpdateRequest(id, { status_id: acceptedStatusId });
  },
  isMadeIn: now => slugOf(now) !== PENDING_SLUG,
});

export const counterOffer = (
  { id, negotiation_offers: before = [] }: Negotiation,
  owner_id: number,
  amount: number,
): Move => ({
  send: () =>
    negotiationCounterRequest({
      negotiation_offer: {
        owner_id,
        amount,
        negotiation_offer_type: 'Buying',
        negotiation_id: id,
        owner_type: 'AuctionUser',
        user_type: 'Bidder',
      },
    }),
  isMadeIn: ({ negotiation_offers: now = [] }) =>
    now.slice(before.length).some(offer => isBiddersOffer(offer) && offer.amount === amount),
});

export function hasSameLastOffer(one: Negotiation, other: Negotiation) {
  const [last, others] = [one, other].map(({ negotiation_offers }) => negotiation_offers?.at(-1));
  return last?.id === others?.id && (last && getOfferAmount(last)) === (others && getOfferAmount(others));
}
