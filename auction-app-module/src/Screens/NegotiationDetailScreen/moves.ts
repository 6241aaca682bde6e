import { RequestError } from '@sellvane/platform/requests/RequestError';
import { negotiationCounterRequest, negotiationStatusUpdateRequest } from '../../Api/negotiations';
import { ACCEPTED_SLUG } from '../../Constants/Constants';
import { getOfferAmount, isBiddersOffer, type Negotiation } from '../../Records/Negotiation';
import { slugOf } from './describeThread';

/** What a bidder can answer to the last offer. */
export interface Move {
  send: () => Promise<{ message?: string }>;
  /** Whether the negotiation shows it. */
  isIn: (negotiation: Negotiation) => boolean;
}

export const acceptance = ({ id }: Negotiation, acceptedStatusId: number | undefined): Move => ({
  send: async () => {
    if (acceptedStatusId === undefined)
      throw new RequestError('refused', 'The back office named no status to accept with');
    return negotiationStatusUpdateRequest(id, { status_id: acceptedStatusId });
  },
  // A refusal comes with the end of the negotiation too, such as its time-out.
  isIn: negotiation => slugOf(negotiation) === ACCEPTED_SLUG,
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
  // Offers are only ever added: an earlier one of the same amount is another one.
  isIn: ({ negotiation_offers = [] }) =>
    negotiation_offers.slice(before.length).some(offer => isBiddersOffer(offer) && offer.amount === amount),
});

const lastPrice = ({ negotiation_offers }: Negotiation) => {
  const last = negotiation_offers?.at(-1);
  return last && getOfferAmount(last);
};

/** The price alone: an answer and the live record may give the same offer different ids. */
export const hasSamePrice = (one: Negotiation, other: Negotiation) => lastPrice(one) === lastPrice(other);
