/*
 * Plays the sign-in service for the realtime database: password sign-in, account lookup and token
 * renewal. All three find the bidder through the number in an address of the form bidder-42@.
 * Sign-in hands out an id token and a refresh token; lookup reads the address back from the id
 * token, and renewal issues a fresh id token.
 */
import { refuse } from '../http/answer';
import { type CallRequest, textOf } from '../http/request';
import { route } from '../http/route';
import { claimsOf } from '../realtime/access';
import { encodePart } from '../tokens';
import type { World } from '../world';
import type { Dealer } from '../world/types';
import { bidderById, realtimeCredentials } from './auction';

/**
 * In seconds, because the times in a JWT count seconds, not milliseconds.
 */
const HOUR = 3600;

/** The sign-in calls that the Firebase SDK makes when it is pointed at an emulator. */

const bidderByEmail = (world: World, email: string) =>
  bidderById(world, /^bidder-(\d+)@/.exec(email)?.[1] ?? '');

const fail = (message: string) => refuse(400, { error: { code: 400, message } });

/**
 * The refresh token is simply the bidder's address. Changing it here means changing renew, which
 * looks the bidder up by it.
 */
function signIn({ fields }: CallRequest, world: World) {
  const dealer = bidderByEmail(world, textOf(fields.email));
  if (!dealer) return fail('EMAIL_NOT_FOUND');
  const { firebase_email, firebase_password } = realtimeCredentials(dealer);
  if (textOf(fields.password) !== firebase_password) return fail('INVALID_PASSWORD');
  return {
    localId: String(dealer.auctionUserId),
    email: firebase_email,
    registered: true,
    idToken: idToken(dealer),
    refreshToken: firebase_email,
    expiresIn: String(HOUR),
  };
}

/**
 * The token has three parts joined by dots, and the last one is empty because the header names no
 * signing algorithm. The final dot must stay, or the token would have two parts.
 */
function idToken(dealer: Dealer) {
  const now = Math.floor(Date.now() / 1000);
  const id = String(dealer.auctionUserId);
  const claims = {
    sub: id,
    user_id: id,
    email: realtimeCredentials(dealer).firebase_email,
    iat: now,
    exp: now + HOUR,
  };
  return `${encodePart({ alg: 'none', typ: 'JWT' })}.${encodePart(claims)}.`;
}

/**
 * A token without an address falls back to the empty text, which does not fit the bidder pattern.
 */
function lookUp({ fields }: CallRequest, world: World) {
  const { email = '' } = claimsOf(textOf(fields.idToken));
  const dealer = bidderByEmail(world, email);
  return dealer
    ? { users: [{ localId: String(dealer.auctionUserId), email, emailVerified: true }] }
    : fail('USER_NOT_FOUND');
}

/**
 * The refresh token is handed back unchanged and can be used again, unlike those of the dealer
 * session.
 */
function renew({ fields }: CallRequest, world: World) {
  const dealer = bidderByEmail(world, textOf(fields.refresh_token));
  if (!dealer) return fail('INVALID_REFRESH_TOKEN');
  const token = idToken(dealer);
  return {
    access_token: token,
    id_token: token,
    refresh_token: fields.refresh_token,
    expires_in: String(HOUR),
    token_type: 'Bearer',
    user_id: String(dealer.auctionUserId),
  };
}

/**
 * When pointed at an emulator, the SDK puts the name of the real host into the path, so it appears
 * here as the first segment.
 */
const IDENTITY = '/identitytoolkit.googleapis.com/v1/accounts' as const;

export const realtimeSignInCalls = [
  route('POST', `${IDENTITY}:signInWithPassword`, signIn),
  route('POST', `${IDENTITY}:lookup`, lookUp),
  route('POST', '/securetoken.googleapis.com/v1/token', renew),
];
