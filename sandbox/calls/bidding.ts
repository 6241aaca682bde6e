/*
 * Answers a bidder's calls about running auctions: browsing them, reading a report, bidding and
 * handling automatic bids. Each handler starts with `bidderOf`, so nothing is looked up before the
 * caller is known. A bid then passes through the lookup by group, the bidding rules and the change
 * to the house, and is published last so that listeners get the new state. Refusals are either
 * returned or thrown from helpers such as `auctionById` and `obey`, which end the call midway.
 */
import { bidRefusal } from '../auctions/bidding';
import { placeBid, startAutomaticBid } from '../auctions/moves';
import { publish } from '../auctions/nodes';
import { isOpenToBidders } from '../auctions/parties';
import { auctionRecord, automaticBidRecord, bidRecord } from '../auctions/records';
import { reportOf } from '../auctions/report';
import type { Auction } from '../auctions/types';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import { withOrigin } from '../http/withOrigin';
import type { World } from '../world';
import { bidderOf } from './auction';
import { fail, obey, pageOf, wrapped } from './backOffice';

type ById = CallRequest & { params: { id: string } };

const PAGE_SIZE = 20;

/** An auction of another group does not exist for the bidder. */
function auctionById({ house }: World, id: unknown) {
  // Ids arrive as text from the path or as values from a body. One that is no number becomes NaN
  // and finds nothing, and an unknown id gets the same 404 as a foreign group's auction.
  const auction = house.auctions.get(Number(id));
  if (!auction || !isOpenToBidders(auction.groupIds)) throw fail(404, 'This auction is no longer active');
  return auction;
}

const detailOf = (auction: Auction) => ({ ...auctionRecord(auction), admin_fee: auction.adminFee });

function showAuction(request: ById, world: World) {
  bidderOf(request, world);
  return withOrigin({ auction: detailOf(auctionById(world, request.params.id)) }, request.origin);
}

function listAuctions(request: CallRequest, world: World) {
  bidderOf(request, world);
  // Completed auctions leave the list but can still be opened by id. Sorting has to precede the
  // paging, or each page would only be ordered within itself.
  const open = [...world.house.auctions.values()]
    .filter(({ status, groupIds }) => status !== 'completed' && isOpenToBidders(groupIds))
    .sort((a, b) => a.endsAt - b.endsAt);
  const { rows, pagination } = pageOf(open, request, PAGE_SIZE);
  return withOrigin({ auctions: rows.map(detailOf), pagination }, request.origin);
}

function takeBid(request: CallRequest, world: World) {
  const bidderId = bidderOf(request, world).auctionUserId;
  const offer = wrapped(request, 'offer');
  // A body without an `offer` also ends here: its `bidder_id` is undefined, which turns into NaN
  // and equals no id.
  if (Number(offer.bidder_id) !== bidderId) return fail(403, 'You can only bid in your own name');
  const auction = auctionById(world, offer.auction_id);
  const amount = Number(offer.bid_amount);
  // One moment serves both the check and the bid, so an auction cannot run out between the two.
  const now = Date.now();
  obey(bidRefusal(auction, amount, now));
  const bid = placeBid(world.house, auction, { bidderId, amount }, now);
  publish(world.realtime, auction);
  return { success: true, message: 'Your bid has been placed', offer: bidRecord(bid) };
}

function takeAutomaticBid(request: CallRequest, world: World) {
  const bidderId = bidderOf(request, world).auctionUserId;
  const wanted = wrapped(request, 'auto_bid');
  const auction = auctionById(world, wanted.auction_id);
  const maximum = Number(wanted.max_bid_amount);
  const now = Date.now();
  // The maximum has to pass the same rule as a plain bid, so one below the least acceptable amount
  // is refused before anything is started.
  obey(bidRefusal(auction, maximum, now));
  const automaticBid = startAutomaticBid(world.house, auction, bidderId, maximum, now);
  publish(world.realtime, auction);
  return { success: true, auto_bid: automaticBidRecord(automaticBid) };
}

function pauseAutomaticBid(request: ById, world: World) {
  const bidderId = bidderOf(request, world).auctionUserId;
  // Only the boolean `false` counts, not a text or a missing field. Bidding automatically again
  // takes a new automatic bid.
  if (wrapped(request, 'auto_bid').is_active !== false)
    return fail(422, 'An automatic bid can only be paused');
  for (const auction of world.house.auctions.values()) {
    const automaticBid = auction.automaticBids.find(({ id }) => id === Number(request.params.id));
    // Covers two cases: this auction has no such automatic bid, or it belongs to someone else.
    // Both end in the same 404 once the loop runs out.
    if (automaticBid?.bidderId !== bidderId) continue;
    // The entry is switched off in place and stays in the auction's list.
    automaticBid.isActive = false;
    publish(world.realtime, auction);
    return { success: true, auto_bid: automaticBidRecord(automaticBid) };
  }
  return fail(404, 'This automatic bid was not found');
}

export const biddingCalls = [
  route('GET', '/api/auction/auctions/app_index', listAuctions),
  route('GET', '/api/auction/auctions/{id}', showAuction),
  route('GET', '/api/auction/auctions/{id}/light', showAuction),
  route('GET', '/api/auction/auctions/{id}/report', (request, world) => {
    // Called for its check alone; the report does not depend on who reads it.
    bidderOf(request, world);
    return withOrigin({ report: reportOf(auctionById(world, request.params.id)) }, request.origin);
  }),
  route('POST', '/api/auction/offers', takeBid),
  route('POST', '/api/auction/auto_bids', takeAutomaticBid),
  route('PUT', '/api/auction/auto_bids/{id}', pauseAutomaticBid),
];
