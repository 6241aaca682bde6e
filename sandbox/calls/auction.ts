/*
 * Lets a dealer sign on as a bidder and read or change the profile. `signOn` hands out an access
 * token and a uid, and later calls send both back for `bidderOf` to find the dealer. `ownerOf`
 * adds that the id in the address must be the caller's own. Both throw their refusal, so handlers
 * can use the dealer they return without a check. Pictures are kept as upload ids in
 * `world.avatars`, by auction user id.
 */
import { ASSEMBLIES } from '../auctions/cars';
import { GROUPS } from '../auctions/parties';
import { preferenceRecordsOf } from '../auctions/preferences';
import { answer, refuse } from '../http/answer';
import { type CallRequest, textOf } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import type { Dealer } from '../world/types';
import { fail, wrapped } from './backOffice';

/** The auction back office: every bidder is the auction side of a dealer account. */

const NO_PICTURE = { original: '', url: '' };

function pictureOf({ auctionUserId }: Dealer, { origin }: CallRequest, world: World) {
  const id = world.avatars.get(auctionUserId);
  const url = `${origin}/storage/${id}`;
  // Without an avatar the address built above ends in "undefined", so it must not be handed out.
  // The empty record keeps the shape that the app reads.
  return id ? { original: url, url } : NO_PICTURE;
}

/**
 * Both values follow from the auction user id alone, so the sign-on and the later firebase call
 * give the same pair.
 */
export const realtimeCredentials = ({ auctionUserId }: Dealer) => ({
  firebase_email: `bidder-${auctionUserId}@auctions.example`,
  firebase_password: `bidder-${auctionUserId}`,
});

/** The back office writes "00" for the "+". */
export const phoneOf = ({ contact }: Dealer) => contact.phone.replace('+', '00');

function userRecord(dealer: Dealer, request: CallRequest, world: World) {
  const { auctionUserId, contact, information } = dealer;
  return {
    id: auctionUserId,
    email: contact.email,
    first_name: contact.name.split(' ')[0],
    phone: phoneOf(dealer),
    is_active: true,
    groups: GROUPS,
    assignee: {
      first_name: 'Mariam',
      email: 'mariam@auctions.example',
      phone: '971559876543',
      picture: NO_PICTURE,
    },
    auction_user_profile: {
      is_verified: true,
      sys_generated_password: false,
      classified: information.accounts.is_active_auto_agent,
    },
    picture: pictureOf(dealer, request, world),
    preferences: preferenceRecordsOf(world.house, auctionUserId),
    assemblies: ASSEMBLIES,
    ...realtimeCredentials(dealer),
  };
}

/**
 * A refusal takes the place of the regular accounts, so a dealer with one is judged by the profile
 * in it, and one without a profile is no bidder.
 */
function isBidder({ information, refusal }: Dealer) {
  const profile = (refusal ?? information.accounts).auction_profile;
  return profile?.status === 'active';
}

function signOn(request: CallRequest, world: World) {
  const { headers, fields } = request;
  if (!headers['auth-token']) return refuse(401, { error: 'The sign-in of this app is not known.' });
  // The id here is the key of `world.dealers`, not the auction user id that the other calls go by.
  const dealer = world.dealers.get(Number(fields.external_id));
  // An unknown dealer, a different email and an inactive profile get the same answer, so the app
  // can't tell them apart.
  if (!dealer || dealer.contact.email !== fields.email || !isBidder(dealer))
    return refuse(401, { success: false, error: 'No active auction account.' });
  const user = userRecord(dealer, request, world);
  return answer({
    json: { success: true, user },
    headers: { 'access-token': `bidder-${user.id}`, client: 'sandbox', uid: user.email },
  });
}

/** Whose session the headers name. Ends the call when they name none. */
export function bidderOf({ headers }: CallRequest, world: World): Dealer {
  // "bidder-12" gives "12". A missing header or any other form gives undefined and ends in the 401
  // below.
  const id = /^bidder-(\d+)$/.exec(headers['access-token'] ?? '')?.[1];
  const dealer = id && bidderById(world, id);
  if (!dealer || headers.uid !== dealer.contact.email) {
    throw refuse(401, { errors: ['You need to sign in or sign up before continuing.'] });
  }
  return dealer;
}

/** The bidder whom the address names, who must be the one that asks. */
export function ownerOf(request: CallRequest & { params: { id: string } }, world: World) {
  const dealer = bidderOf(request, world);
  // Comes after the session check: no valid session is a 401, somebody else's id a 403.
  if (String(dealer.auctionUserId) !== request.params.id) throw refuse(403, { error: 'Not your account.' });
  return dealer;
}

/**
 * Looks through the values, since the map has another key. Ids are compared as text, so "012" does
 * not find bidder 12.
 */
export const bidderById = (world: World, id: string) =>
  [...world.dealers.values()].find(({ auctionUserId }) => String(auctionUserId) === id);

export const auctionCalls = [
  route('POST', '/external/auction/auth', signOn),

  // asked when the realtime sign-in refused the first credentials; names the bidder by the auction's own id
  route('POST', '/external/auction/auth/firebase', ({ fields }, world) => {
    const dealer = bidderById(world, textOf(fields.external_id));
    return dealer ? { user: realtimeCredentials(dealer) } : refuse(404, { error: 'No such user' });
  }),

  route('GET', '/api/auction/auction_users/{id}', (request, world) => ({
    success: true,
    user: userRecord(ownerOf(request, world), request, world),
  })),

  route('GET', '/api/users/{id}', (request, world) => ({
    user: { picture: pictureOf(ownerOf(request, world), request, world) },
  })),

  route('PUT', '/api/users/{id}', (request, world) => {
    const dealer = ownerOf(request, world);
    const { picture_id: id } = wrapped(request, 'user');
    // Null removes the picture, a missing field leaves it as it is, and an id sets it.
    if (id === null) world.avatars.delete(dealer.auctionUserId);
    else if (id !== undefined) {
      // Checked before the change, so a refused id leaves the old picture in place.
      if (!world.uploads.get(Number(id))?.file) return fail(422, 'The picture was not uploaded');
      world.avatars.set(dealer.auctionUserId, Number(id));
    }
    return { user: { id: dealer.auctionUserId, picture: pictureOf(dealer, request, world) } };
  }),

  route('GET', '/current/public_details', () => ({
    success: true,
    tenant: {
      country: { currency_code: 'AED', timezone: 'Asia/Dubai' },
      configuration: {
        is_auto_bid_enabled: true,
        default_locale: 'en',
        default_locale_direction: 'ltr',
        secondary_locale: 'ar',
        secondary_locale_direction: 'rtl',
      },
    },
  })),

  route('DELETE', '/auth/sign_out', () => ({ success: true })),
  route('DELETE', '/auth', () => ({ success: true })),
];
