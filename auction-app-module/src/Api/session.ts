import { DELETE, POST } from '../Client/methods';
import { performRequest } from '../Client/performRequest';
import type { UserRecord } from '../State/AuctionUser';
import { getBaseUrl } from './getBaseUrl';

export interface SignInBody {
  success?: boolean;
  user?: UserRecord;
}

/** Signs a dealer of the marketplace in without a second login; the answer's headers carry the session. */
export const loginExternalUser = (externalId: string, email: string) =>
  performRequest<SignInBody>(
    POST,
    `${getBaseUrl()}external/auction/auth`,
    { email, external_id: externalId },
    true,
  );

/** Asks for new credentials of the realtime database. */
export const loginExternalUserFirebase = (externalId: string, email: string) =>
  performRequest<{ user?: Pick<UserRecord, 'firebase_email' | 'firebase_password'> }>(
    POST,
    `${getBaseUrl()}external/auction/auth/firebase`,
    { email, external_id: externalId },
    true,
  );

export const performLogoutCall = (playerId: string) =>
  performRequest(DELETE, `${getBaseUrl()}auth/sign_out?player_id=${encodeURIComponent(playerId)}`);
