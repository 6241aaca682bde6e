import type { Nodes, RealtimeDatabase } from '../realtime/database';
import { isNegotiated } from './moves';
import { isRival } from './parties';
import { auctionRecord, automaticBidRecord, negotiationRecord } from './records';
import type { Auction, AuctionHouse } from './types';

/**
 * Everything that the realtime database holds of one auction, in the order of writing. The auction goes before its
 * bidders' own bids: the other way round, whoever has just bid would look outbid for a moment.
 */
function nodesOf(auction: Auction): Nodes {
  const { id, status, bids, automaticBids } = auction;
  const record = auctionRecord(auction);
  const nodes: Nodes = {};
  if (isNegotiated(auction)) {
    const { id: negotiationId, bidderId } = auction.negotiation;
    // The ids of its offers are not those of the answers.
    nodes[`negotiations/${negotiationId}`] = negotiationRecord(auction, 1);
    nodes[`users/${bidderId}/negotiation_auctions/${id}`] = {
      negotiation: { negotiation_id: negotiationId, inventory: record.inventory },
    };
  }
  nodes[`auctions/${id}`] = record;
  nodes[`live_auctions/${id}`] = status === 'live' ? record : null;
  nodes[`upcoming_auctions/${id}`] = status === 'upcoming' ? record : null;
  for (const { bidderId, amount } of bids) {
    if (!isRival(bidderId)) nodes[`users/${bidderId}/my_offers/${id}`] = { bid_amount: amount };
  }
  for (const automaticBid of automaticBids) {
    nodes[`users/${automaticBid.bidderId}/my_auto_bids/${id}`] = automaticBidRecord(automaticBid);
  }
  return nodes;
}

/** To be called after every change of an auction: the screens learn of it in no other way. */
export function publish(realtime: RealtimeDatabase, auction: Auction) {
  for (const [path, value] of Object.entries(nodesOf(auction))) realtime.write(path, value);
}

/** The whole database, as a start or a reset fills it. */
export const nodesOfHouse = ({ auctions }: AuctionHouse): Nodes =>
  Object.fromEntries([...auctions.values()].flatMap(auction => Object.entries(nodesOf(auction))));
