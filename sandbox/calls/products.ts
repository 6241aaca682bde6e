/*
 * Sells and manages what a dealer can do with listings: boosts, refreshes, pausing, republishing,
 * deleting, price quotes and automatic renewal. Most actions run through forEach, which checks the
 * right once, applies a callback to each listing and gathers the results. The callback's contract
 * is simple: a text is a refusal, undefined is success. Several addresses share each handler,
 * because different packages and pages call different paths for the same action.
 */
import { creditsLeft } from '../credits/ledger';
import { creditsFor, productOf } from '../credits/prices';
import { answer, refuse } from '../http/answer';
import { type CallRequest, listOf } from '../http/request';
import { type Handler, route } from '../http/route';
import {
  type Boost,
  boost,
  endOf,
  isPeriodic,
  nextTimeOf,
  pause,
  setAutomatic,
  unpause,
} from '../listings/products';
import type { World } from '../world';
import type { Dealer, StoredListing } from '../world/types';
import { dealerAllowedTo, dealerOf } from './signedIn';

const APPLY = 'dealer-apply-vas-on-listings';
const PAUSE = 'dealer-activateinactivate-listings';

/**
 * The id is turned into a number first, so '17' and 17 find the same listing. Deleted listings
 * stay in the dealer's array and are treated here as missing.
 */
const findListing = ({ listings }: Dealer, id: unknown) =>
  listings.find(({ legacy_id, status }) => legacy_id === Number(id) && status !== 'deleted');

/** Does something to each listing of a request, and says for each how it went. */
function forEach(
  right: string,
  request: CallRequest,
  world: World,
  act: (dealer: Dealer, listing: StoredListing, now: number) => string | undefined,
) {
  const dealer = dealerAllowedTo(right, request, world);
  // An empty list of ids yields no results and is refused below as well, since `every` holds for
  // an empty array.
  const results = listOf(request.fields.ids).map(id => {
    const listing = findListing(dealer, id);
    // An id that is not found becomes one refused entry and does not stop the others.
    const refusal = listing ? act(dealer, listing, Date.now()) : 'This listing does not exist.';
    return {
      status: refusal ? 400 : 200,
      message: refusal ?? '',
      listing: { id: Number(id), products_info: listing?.products_info },
    };
  });
  // Where nothing at all was done, the status says so too.
  if (results.every(({ status }) => status !== 200)) throw refuse(400, results);
  // At least one listing succeeded here, so a mixture of 200 and 400 entries goes out as an
  // ordinary answer, and the caller must read each status.
  return results;
}

/** Both kinds of package share the rental addresses. Only one package speaks of `auto_apply`, and it gets another answer. */
const buy =
  (product: Boost): Handler =>
  (request, world) => {
    const { auto_apply } = request.fields;
    const results = forEach(APPLY, request, world, (dealer, listing, now) => {
      const refusal = boost(dealer, listing, product, now);
      // The automatic setting is touched only once the boost is accepted. Any value other than
      // true switches it off, including a missing one.
      if (!refusal) setAutomatic(listing, product, auto_apply === true, now);
      return refusal;
    });
    // Tests for absence, not for false: a request that sends `auto_apply: false` still gets the
    // second form of answer.
    if (auto_apply === undefined) return results;
    const success = results.filter(({ status }) => status === 200).map(({ listing }) => listing.id);
    // One expiry is given for the whole request, counted from now and not read from the listings.
    return { result: { success, product_expiry: endOf(product, Date.now()) } };
  };

/**
 * `void` matters here. The assignment has the value 'deleted', which forEach would take for a
 * refusal; `void` turns it into undefined, which means success.
 */
const remove: Handler = (request, world) =>
  forEach('dealer-delete-listings', request, world, (_, listing) => void (listing.status = 'deleted'));

/**
 * Bringing a listing back also sets its automatic renewal, on or off, but only if the listing
 * could be unpaused.
 */
const republish: Handler = (request, world) =>
  forEach(PAUSE, request, world, (dealer, listing, now) => {
    const refusal = unpause(dealer, listing, now);
    if (!refusal) setAutomatic(listing, 'renew', request.fields.auto_apply === true, now);
    return refusal;
  });

const quote: Handler = (request, world) => {
  const dealer = dealerOf(request, world);
  const slug = String(listOf(request.fields.product_slugs)[0]);
  const product = productOf(slug);
  // Ids that are not found drop out through the empty array, so the quote covers the remaining
  // listings and is refused only when none is left.
  const listings = listOf(request.fields.listing_ids).flatMap(id => findListing(dealer, id) ?? []);
  const [first] = listings;
  if (!product || !first) return refuse(400, { success: false });
  // A single listing gets the time that follows from its own state; several listings share one end
  // counted from now.
  const default_expiry =
    listings.length > 1 ? endOf(product, Date.now()) : nextTimeOf(first, product, Date.now());
  // The aggregate is the sum over the listings: prices of 3 and 5 give 8. The total, despite its
  // name, is what the dealer has left for the product.
  return {
    success: true,
    aggregate: { [slug]: listings.reduce((sum, listing) => sum + creditsFor(product, listing), 0) },
    total_credits: creditsLeft(dealer, product),
    products_info: { [slug]: { default_expiry } },
    detailed_credit_summary: listings.map(listing => ({
      listing_id: listing.legacy_id,
      [slug]: creditsFor(product, listing),
    })),
  };
};

/**
 * Serves both methods: POST switches on and reads the posted fields, DELETE switches off and reads
 * the query.
 */
const switchAutomatic: Handler = (request, world) => {
  const isOn = request.method === 'POST';
  const { listing_id, category_id, product_slug } = isOn ? request.fields : Object.fromEntries(request.query);
  const listing = findListing(dealerAllowedTo(APPLY, request, world), listing_id);
  const product = productOf(String(product_slug));
  // The category is the last part but one of the object id, so 'x:y:12:345' belongs to category
  // '12'. The comparison is strict, so the category must arrive as text.
  if (
    listing?.status !== 'live' ||
    listing.object_id.split(':').at(-2) !== category_id ||
    !isPeriodic(product)
  ) {
    return refuse(400, { errors: { product_slug: ['Auto apply is not available for this listing.'] } });
  }
  const product_expiry = setAutomatic(listing, product, isOn, Date.now());
  return isOn ? { product_expiry } : answer({ status: 204 });
};

const post = (paths: string[], handle: Handler) => paths.map(path => route('POST', path, handle));

const ACTIONS = '/api/v2/used-cars/listings';
const AUTOMATIC = ['/dealer/v2/auto-vas/', '/rental/v1/auto-vas/'];

export const productCalls = [
  ...post([`${ACTIONS}/premium/`, '/dealer/vas/v1/premium/', '/rental/v1/premium/'], buy('premium_ads')),
  ...post([`${ACTIONS}/feature/`, '/dealer/vas/v1/featured/', '/rental/v1/feature/'], buy('featured_ads')),
  ...post([`${ACTIONS}/refresh/`, '/dealer/vas/v1/refresh/', '/rental/v1/refresh/'], buy('refresh')),
  ...post([`${ACTIONS}/delete/`, '/rental/v1/listings/delete/'], remove),
  route('POST', `${ACTIONS}/pause/`, (request, world) =>
    forEach(PAUSE, request, world, (_, listing, now) => pause(listing, now)),
  ),
  route('POST', `${ACTIONS}/unpause/`, republish),
  ...post(['/dealer/v2/credits-required/', '/rental/v1/credits-required/'], quote),
  ...post(AUTOMATIC, switchAutomatic),
  ...AUTOMATIC.map(path => route('DELETE', path, switchAutomatic)),
];
