import dayjs from 'dayjs';
import {
  ACCEPTED_SLUG,
  PENDING_SLUG,
  REJECTED_CYCLE_SLUG,
  REJECTED_SLUG,
  TIMEOUT_SLUG,
} from '../../Constants/Constants';
import type { Offer } from '../../Records/Auction';
import {
  getOfferAmount,
  isBiddersOffer,
  type Negotiation,
  type NegotiationOffer,
} from '../../Records/Negotiation';
import type { TextKey } from '../../Translations/translate';

export interface ChatRow {
  offer: NegotiationOffer;
  /** The first offer of its day. */
  hasDayChip: boolean;
  /** How it ended, on the last offer. */
  chip?: typeof ACCEPTED_SLUG | typeof REJECTED_SLUG;
}

export interface Quote {
  label: TextKey;
  amount: number;
}

export type NextStep =
  { to: 'booking'; bookingId: number } | { to: 'bookCar'; wonOfferId?: number } | { to: 'liveAuctions' };

export type Footer =
  | { kind: 'actions'; canAccept: boolean }
  | { kind: 'outcome'; message?: TextKey; next: NextStep; hasAdminFee: boolean };

export interface ThreadFacts {
  negotiation: Negotiation;
  userId: number | undefined;
  /** The offers are those of the realtime database and the line to it is up, so none can have been missed. */
  isLive: boolean;
  /** The auction's, once the negotiation is accepted. */
  wonOffer?: Offer;
}

const REJECTED_MESSAGE = 'You have rejected the offer, continue exploring more';

/** The ways to end without a deal. */
const FAILURE_MESSAGES = new Map<string | undefined, TextKey>([
  [REJECTED_SLUG, REJECTED_MESSAGE],
  [REJECTED_CYCLE_SLUG, REJECTED_MESSAGE],
  [TIMEOUT_SLUG, 'Timeout_Negotiation_Message'],
]);

export const slugOf = (negotiation: Pick<Negotiation, 'status'> | undefined) =>
  negotiation?.status?.slug?.toLowerCase();

/** What an answer and the live record tell together. Either may be the older one: offers are only ever added. */
export function withNews(answered: Negotiation, live: Negotiation | undefined): Negotiation {
  const countOf = (negotiation?: Negotiation) => negotiation?.negotiation_offers?.length ?? 0;
  const isOlder = slugOf(live) === PENDING_SLUG && countOf(live) < countOf(answered);
  return isOlder ? { ...live, ...answered } : { ...answered, ...live, inventory: answered.inventory };
}

/** The chat, the quote bar and the footer of a negotiation. */
export function describeThread({ negotiation, userId, isLive, wonOffer }: ThreadFacts) {
  const slug = slugOf(negotiation);
  const offers = negotiation.negotiation_offers ?? [];
  // The seller may have agreed with several bidders, and sells to one.
  const winner = wonOffer?.bidder?.id ?? userId;
  const sale = slug === ACCEPTED_SLUG && wonOffer?.won && winner === userId ? wonOffer : undefined;
  const ending = sale ? ACCEPTED_SLUG : slug === REJECTED_SLUG ? REJECTED_SLUG : undefined;

  const rows = offers.map((offer, index): ChatRow => ({
    offer,
    hasDayChip: index === 0 || !dayjs(offer.created_at).isSame(offers[index - 1]?.created_at, 'day'),
    chip: index === offers.length - 1 ? ending : undefined,
  }));
  const quote = quoteOf(slug, offers.at(-1));
  const footer: Footer =
    slug === PENDING_SLUG
      ? // The request names no amount: it is open only while the bar shows the newest one.
        { kind: 'actions', canAccept: isLive && quote !== undefined }
      : {
          kind: 'outcome',
          message: getFooterMessage(slug, sale),
          next: nextStepAfter(sale),
          hasAdminFee: slug !== REJECTED_SLUG,
        };
  return { rows, quote, footer };
}

function quoteOf(slug: string | undefined, last: NegotiationOffer | undefined): Quote | undefined {
  const amount = last && getOfferAmount(last);
  if (!last || !amount || FAILURE_MESSAGES.has(slug)) return undefined;
  if (slug === ACCEPTED_SLUG) return { label: 'Accepted Offer', amount };
  return isBiddersOffer(last) ? undefined : { label: 'Sellers Offer', amount };
}

const getFooterMessage = (slug: string | undefined, sale: Offer | undefined): TextKey | undefined =>
  slug === ACCEPTED_SLUG && !sale ? 'Awaiting seller’s acknowledgement' : FAILURE_MESSAGES.get(slug);

function nextStepAfter(sale: Offer | undefined): NextStep {
  if (!sale) return { to: 'liveAuctions' };
  const bookingId = sale.booking?.id;
  return bookingId === undefined ? { to: 'bookCar', wonOfferId: sale.id } : { to: 'booking', bookingId };
}
