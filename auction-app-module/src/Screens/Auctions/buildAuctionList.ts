import type { ById } from '@sellvane/platform/readers';
import { TAB_LIVE } from '../../Constants/Constants';
import { managePreference } from '../../Helpers/managePreference';
import type { Auction } from '../../Records/Auction';
import type { BuyingPreference } from '../../Records/BuyingPreference';
import type { Negotiation } from '../../Records/Negotiation';
import type { UserLiveData } from '../../Records/UserLiveData';

/** A place in the list. It holds nothing that a bid changes, so a bid leaves the list as it is. */
export interface AuctionRow {
  id: number;
  isPreferred: boolean;
}

interface Bidder {
  groups?: { id: number }[];
  preferences?: BuyingPreference[];
}

export const isLiveAuction = (auction: Auction) => auction.status?.slug === TAB_LIVE;

/** When its card's countdown runs out: at its end or, unless it is live, at its start. */
function leavesAt(auction: Auction) {
  const end = auction.end_time_in_seconds ?? 0;
  return isLiveAuction(auction) ? end : Math.min(auction.start_time_in_seconds ?? end, end);
}

/** The last instant, up to `now`, at which an auction left. A list built for it is right until the next one leaves. */
export const lastDeparture = (auctions: Auction[], now: number) =>
  auctions.map(leavesAt).reduce((last, instant) => (instant <= now && instant > last ? instant : last), 0);

/**
 * The auctions open to the bidder, the preferred ones first. An id that comes twice keeps its first place and its
 * last record. `now` is in epoch seconds.
 */
export function buildAuctionList(auctions: Auction[], { groups = [], preferences }: Bidder, now: number) {
  const records = new Map<number, Auction>();
  for (const auction of auctions) {
    const isOffered = groups.some(({ id }) => auction.group_ids?.includes(id));
    if (isOffered && leavesAt(auction) > now) records.set(auction.id, auction);
  }
  const rows = [...records.values()].map((auction): AuctionRow => ({
    id: auction.id,
    isPreferred: managePreference(auction, preferences),
  }));
  return { rows: [...rows.filter(row => row.isPreferred), ...rows.filter(row => !row.isPreferred)], records };
}

/** The bidder's negotiations, newest first, each once and with the car that the bidder's own entry names. */
export function joinNegotiations(
  entries: UserLiveData['negotiation_auctions'],
  negotiations: ById<Negotiation>,
): Negotiation[] {
  const cards = new Map<number, Negotiation>();
  for (const [auctionId, entry] of Object.entries(entries ?? {})) {
    const { negotiation_id, inventory } = entry?.negotiation ?? {};
    const negotiation = negotiation_id === undefined ? undefined : negotiations[negotiation_id];
    if (!negotiation) continue;
    const auction = { id: negotiation.auction?.id ?? Number(auctionId) };
    cards.set(negotiation.id, { ...negotiation, auction, inventory });
  }
  return [...cards.values()].sort((first, second) => second.id - first.id);
}
