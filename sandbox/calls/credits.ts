/*
 * Shows dealers what their credits went on, calculates prices for a trim, and lets a test set how
 * many credits are left. The history is read from the dealer's ledger and cut into pages that link
 * to each other through `next`. The dealer and rental addresses share one handler, and the account
 * itself decides which product slugs it sees.
 */
import { calculate, fieldOptions, trimsOf } from '../credits/calculator';
import { creditsOf, entriesOfMonth } from '../credits/ledger';
import { slugOf } from '../credits/prices';
import { refuse } from '../http/answer';
import { type CallRequest, textOf } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import { dateTime } from '../world/dates';
import { sentListing } from './listings';
import { mailReport } from './performance';
import { dealerOf } from './signedIn';

const PAGE_SIZE = 15;

/** One page of some months up to a moment of the UTC clock, newest first. `remaining` counts from the month's end, so that new entries shift no page. */
function history(request: CallRequest, world: World) {
  const { ledger, listings, information } = dealerOf(request, world);
  const { origin, path, query } = request;
  const wanted = query.get('listing_id');
  // Listings are asked for by the last two parts of their `object_id`: one ending in `:12:34` is
  // wanted as `12-34`. If none matches, the history comes out empty instead of unfiltered.
  const own = listings.find(({ object_id }) => object_id.split(':').slice(-2).join('-') === wanted);
  const [from, to] = [query.get('from_date') ?? '', query.get('to_date') ?? '2100-01-01 00:00:00.000'];
  const month = entriesOfMonth(ledger, from, to).filter(
    ({ listingId, time }) =>
      time <= Date.parse(`${to.replace(' ', 'T')}Z`) && (!wanted || (own && listingId === own.id)),
  );

  // With 40 entries the first page shows 15 and links to `remaining=25`, the next links to 10, and
  // the last has no link. A new entry at the front makes 41, but the last 25 are still the same.
  const rest = month.slice(-Number(query.get('remaining') ?? month.length));
  // The mere presence of `include_listing_info` counts, whatever its value. A listing that the
  // dealer no longer has becomes null.
  const result = rest.slice(0, PAGE_SIZE).map(({ time, product, action, credits, listingId, metadata }) => {
    const listing = query.has('include_listing_info')
      ? listings.find(({ id }) => id === listingId)
      : undefined;
    return {
      created: dateTime(time),
      product_slug: slugOf(product, information.accounts.is_rental_agent),
      action,
      total_amount: credits,
      metadata: metadata ?? null,
      listing: listing ? sentListing(listing, request) : null,
    };
  });
  // Copying the query carries the dates and the listing over to the next page.
  const following = new URLSearchParams(query);
  following.set('remaining', String(rest.length - PAGE_SIZE));
  return { result, next: rest.length > PAGE_SIZE ? `${origin}${path}?${following}` : null };
}

function calculation(request: CallRequest, world: World) {
  // Called for the session check; the result does not depend on the dealer.
  dealerOf(request, world);
  const { model_id, trim_id, price } = request.fields;
  // Trim ids are compared as text, so `trim_id` must be sent as a string. An unknown model is
  // refused in the same way. The price, however, must be a real number.
  if (!trimsOf(model_id)?.some(({ id }) => String(id) === trim_id)) {
    return refuse(400, { errors: { trim_id: ['This model has no such trim.'] } });
  }
  return typeof price === 'number'
    ? calculate({ price })
    : refuse(400, { errors: { price: ['Not a number.'] } });
}

/** Changes an allowance, so that just so many credits are left of it. */
function leaveCredits({ fields }: CallRequest, world: World) {
  const dealer = world.dealers.get(world.people.get(textOf(fields.email))?.userId ?? 0);
  // Credits are either one allowance or a list of buckets. `bucket` matters only for the list.
  const pick = (credits: ReturnType<typeof creditsOf>) =>
    Array.isArray(credits) ? credits.find(({ slug }) => slug === fields.bucket) : credits;
  const allowance = pick(dealer?.information.agent_info?.credits);
  const counted = dealer && pick(creditsOf(dealer, Date.now()));
  if (!allowance || !counted) return refuse(404, { error: 'There is no such account or bucket.' });
  // What is used stays as it is and the total moves: with 30 used and 5 to be left, it becomes 35.
  allowance.total = counted.used + Number(fields.left);
  return { success: true };
}

export const creditCalls = [
  ...['/dealer/v2', '/rental/v1'].flatMap(family => [
    route('GET', `${family}/credits-consumption/`, history),
    route('POST', `${family}/credits-consumption/export/`, mailReport),
  ]),
  route('GET', '/dealer/v2/credit-calculator-field-options/', (request, world) => {
    dealerOf(request, world);
    // Any language other than exactly `ar` gets English.
    return { fields: fieldOptions(request.headers['accept-language'] === 'ar' ? 'ar' : 'en') };
  }),
  route(
    'GET',
    '/m/api/v5/classified/category/{id}/children/',
    ({ params }) => trimsOf(params.id) ?? refuse(404, { detail: 'Not found' }),
  ),
  route('POST', '/dealer/v2/credit-calculator/', calculation),
  route('POST', '/sandbox/credits', leaveCredits),
];
