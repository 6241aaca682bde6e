/*
 * Lets a bidder list their negotiations, make a counter offer, and accept or reject. All three
 * calls go through negotiationsOf, so a bidder can only see or change their own. The two that
 * change something keep one order: find the auction, check the rules with obey, change it, then
 * publish it. Publishing earlier would send out the state before the change.
 */
import { counterRefusal, STATUS_IDS, statusRefusal } from '../auctions/haggling';
import { isNegotiated, makeOffer, type NegotiatedAuction, settle } from '../auctions/moves';
import { publish } from '../auctions/nodes';
import { inventoryRecord, negotiationRecord } from '../auctions/records';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import { withOrigin } from '../http/withOrigin';
import type { World } from '../world';
import { bidderOf } from './auction';
import { fail, obey, pageOf, wrapped } from './backOffice';

const PAGE_SIZE = 10;

const STATUSES = Object.entries(STATUS_IDS).map(([slug, id]) => ({ id, slug }));

/** The caller's own, newest first. Those of others do not exist for the caller. */
function negotiationsOf(request: CallRequest, world: World) {
  const bidderId = bidderOf(request, world).auctionUserId;
  // The spread makes a new array, so sorting it leaves the order of the house's auctions alone.
  return [...world.house.auctions.values()]
    .filter(isNegotiated)
    .filter(({ negotiation }) => negotiation.bidderId === bidderId)
    .sort((a, b) => b.endsAt - a.endsAt);
}

function negotiationById(request: CallRequest, world: World, id: unknown) {
  // The id may come as text from the path or from the body. Text that is no number becomes NaN,
  // which equals nothing, and so ends in the 404.
  const auction = negotiationsOf(request, world).find(({ negotiation }) => negotiation.id === Number(id));
  if (!auction) throw fail(404, 'This negotiation was not found');
  return auction;
}

const withCar = (auction: NegotiatedAuction) => ({
  ...negotiationRecord(auction),
  inventory: inventoryRecord(auction),
});

function listNegotiations(request: CallRequest, world: World) {
  // A filter that was not sent lets everything pass. One sent several times passes any of its
  // values: f[id]=3&f[id]=5 keeps 3 and 5. Different filters must all agree.
  const passes = (filter: string, value: number) =>
    !request.query.has(filter) || request.query.getAll(filter).includes(String(value));
  const found = negotiationsOf(request, world).filter(
    ({ negotiation }) =>
      passes('f[id]', negotiation.id) && passes('f[started_by_id][]', negotiation.bidderId),
  );
  // Paging comes after filtering, so the pagination describes the matches and not all of the
  // bidder's negotiations.
  const { rows, pagination } = pageOf(found, request, PAGE_SIZE);
  return withOrigin({ negotiations: rows.map(withCar), statuses: STATUSES, pagination }, request.origin);
}

function counter(request: CallRequest, world: World) {
  const offer = wrapped(request, 'negotiation_offer');
  const auction = negotiationById(request, world, offer.negotiation_id);
  // The auction found is already the caller's, so its bidderId is the caller's own id; an offer
  // naming another owner stops here.
  if (Number(offer.owner_id) !== auction.negotiation.bidderId)
    return fail(403, 'You can only offer in your own name');
  const amount = Number(offer.amount);
  obey(counterRefusal(auction.negotiation, amount, auction));
  makeOffer(world.house, auction, { by: 'bidder', amount, at: Date.now() });
  publish(world.realtime, auction);
  return { success: true, message: 'Your counter offer has been sent' };
}

function decide(request: CallRequest & { params: { id: string } }, world: World) {
  const auction = negotiationById(request, world, request.params.id);
  // Only these two slugs are tried, so the id of any other status finds nothing and gets the 422,
  // even though the list of statuses includes it.
  const wanted = (['accepted', 'rejected'] as const).find(
    slug => STATUS_IDS[slug] === Number(request.fields.status_id),
  );
  if (!wanted) return fail(422, 'An offer can only be accepted or rejected');
  obey(statusRefusal(auction.negotiation, wanted));
  settle(world.house, auction, wanted, Date.now());
  publish(world.realtime, auction);
  // The record is built after settle, so the answer carries the new state.
  return withOrigin(
    { success: true, message: `Offer ${wanted}`, negotiation: withCar(auction) },
    request.origin,
  );
}

export const negotiationCalls = [
  route('GET', '/api/auction/negotiations', listNegotiations),
  route('PUT', '/api/auction/negotiations/{id}', decide),
  route('POST', '/api/auction/negotiation_offers', counter),
];
