import { byId, flag, number, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';
import { readInventory } from './Inventory';

/** A standing maximum, up to which the back office bids for the bidder. */
const readAutoBid = record({ id: wholeNumber, is_active: flag, max_bid_amount: number });
export type AutoBid = Read<typeof readAutoBid>;

export const readMyAutoBids = byId(readAutoBid);

export const readMyOffers = byId(record({ bid_amount: number }));

export const readNegotiationAuctions = byId(
  record({ negotiation: record({ negotiation_id: wholeNumber, inventory: readInventory }) }),
);

/** The bidder's own node. Its maps go by the auction's id. */
export const readUserLiveData = record({
  my_offers: readMyOffers,
  my_auto_bids: readMyAutoBids,
  negotiation_auctions: readNegotiationAuctions,
  /** Changes whenever the buying preferences do. */
  preference_updated_at: text,
});
export type UserLiveData = Read<typeof readUserLiveData>;
