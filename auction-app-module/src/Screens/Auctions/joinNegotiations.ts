/*
 * Joins live entries, keyed by auction id, to negotiation records through a Map keyed by
 * negotiation id, then sorts the result.
 */
import type { Negotiation } from '../../Records/Negotiation';
import type { ById } from '../../Records/readers';
import type { UserLiveData } from '../../Records/UserLiveData';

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
    // The record's own auction id wins over the entry's key; the key is a string, so '10' becomes
    // 10.
    const auction = { id: negotiation.auction?.id ?? Number(auctionId) };
    // A later entry for the same negotiation replaces the earlier card, car included.
    cards.set(negotiation.id, { ...negotiation, auction, inventory });
  }
  return [...cards.values()].sort((first, second) => second.id - first.id);
}
