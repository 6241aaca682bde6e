import type { ChangeKind, Trace } from '@sellvane/platform/requests/changes';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import {
  getSpecificNegotiation,
  negotiationCounterRequest,
  negotiationStatusUpdateRequest,
} from '../../Api/negotiations';
import { ACCEPTED_SLUG } from '../../Constants/Constants';
import { getOfferAmount, isBiddersOffer, type Negotiation } from '../../Records/Negotiation';
import { changeKind, type ForCar } from '../../Requests/changes';
import { slugOf } from './describeThread';

/** What a bidder can answer to the last offer. */
export interface Move<Chosen extends ForCar = ForCar, Found extends Trace = Trace> {
  kind: ChangeKind<Chosen, Found, void>;
  chosen: Chosen;
  send: () => Promise<{ message?: string }>;
  /** Whether the negotiation shows it. */
  isIn: (negotiation: Negotiation) => boolean;
}

/** Names what a move answers: a price that comes later may be answered anew, whatever has become of the last answer. */
export const roundOf = ({ id, negotiation_offers = [] }: Negotiation) => `${id} ${negotiation_offers.length}`;

const findNegotiation = async (round: string) =>
  (await getSpecificNegotiation(Number(round.split(' ')[0]))).negotiation;

// A refusal comes with the end of the negotiation too, such as its time-out.
const isAccepted = (negotiation: Negotiation) => slugOf(negotiation) === ACCEPTED_SLUG;

export const accepting = changeKind<ForCar, { id: string }, void>({
  name: 'accept',
  look: async round => (isAccepted(await findNegotiation(round)) ? [{ id: ACCEPTED_SLUG }] : []),
  isRepeatable: true,
});

export const acceptance = ({ id }: Negotiation, acceptedStatusId: number | undefined): Move<ForCar> => ({
  kind: accepting,
  chosen: {},
  send: async () => {
    if (acceptedStatusId === undefined)
      throw new RequestError('refused', 'The back office named no status to accept with');
    return negotiationStatusUpdateRequest(id, { status_id: acceptedStatusId });
  },
  isIn: isAccepted,
});

/** Offers are only ever added, so their place tells two of the same amount apart. */
interface Offer extends ForCar {
  amount: number;
  place: number;
}

const ownOffersIn = ({ negotiation_offers = [] }: Negotiation) =>
  negotiation_offers.flatMap((offer, id) => (isBiddersOffer(offer) ? [{ id, amount: offer.amount }] : []));

const isSameOffer = (found: { id: number; amount?: number }, { amount, place }: Offer) =>
  found.amount === amount && found.id >= place;

export const countering = changeKind<Offer, { id: number; amount?: number }, void>({
  name: 'counter-offer',
  look: async round => ownOffersIn(await findNegotiation(round)),
  isAsChosen: isSameOffer,
});

export function counterOffer(
  { id, negotiation_offers = [] }: Negotiation,
  owner_id: number,
  amount: number,
): Move<Offer, { id: number; amount?: number }> {
  const chosen = { amount, place: negotiation_offers.length };
  return {
    kind: countering,
    chosen,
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
    isIn: now => ownOffersIn(now).some(offer => isSameOffer(offer, chosen)),
  };
}

export function hasSameLastOffer(one: Negotiation, other: Negotiation) {
  const [last, others] = [one, other].map(({ negotiation_offers }) => negotiation_offers?.at(-1));
  return last?.id === others?.id && (last && getOfferAmount(last)) === (others && getOfferAmount(others));
}
