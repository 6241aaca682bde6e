import { RequestError } from '@sellvane/platform/requests/RequestError';
import { negotiationCounterRequest, negotiationStatusUpdateRequest } from '../../Api/negotiations';
import { ACCEPTED_SLUG } from '../../Constants/Constants';
import { getOfferAmount, isBiddersOffer, type Negotiation } from '../../Records/Negotiation';
import { slugOf } from './describeThread';

/** What a bidder can answer to the last offer. */
export interface Move {
  name: string;
  send: () => Promise<{ message?: string }>;
  /** What the move leaves in the negotiation. */
  tracesIn: (negotiation: Negotiation) => unknown[];
}

export const acceptance = ({ id }: Negotiation, acceptedStatusId: number | undefined): Move => ({
  name: `accept ${id}`,
  send: async () => {
    if (acceptedStatusId === undefined)
      throw new RequestError('refused', 'The back office named no status to accept with');
    return negotiationStatusUpdateRequest(id, { status_id: acceptedStatusId });
  },
  // A refusal comes with the end of the negotiation too, such as its time-out.
  tracesIn: now => (slugOf(now) === ACCEPTED_SLUG ? [ACCEPTED_SLUG] : []),
});

export const counterOffer = ({ id }: Negotiation, owner_id: number, amount: number): Move => ({
  name: `offer ${amount} in ${id}`,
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
  // Offers are only ever added, so their place tells two of the same amount apart.
  tracesIn: ({ negotiation_offers = [] }) =>
    negotiation_offers.flatMap((offer, place) =>
      isBiddersOffer(offer) && offer.amount === amount ? [place] : [],
    ),
});

export function hasSameLastOffer(one: Negotiation, other: Negotiation) {
  const [last, others] = [one, other].map(({ negotiation_offers }) => negotiation_offers?.at(-1));
  return last?.id === others?.id && (last && getOfferAmount(last)) === (others && getOfferAmount(others));
}
