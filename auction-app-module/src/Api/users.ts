import { GET } from '../Client/methods';
import { performRequest } from '../Client/performRequest';
import type { UserPicture, UserRecord } from '../State/AuctionUser';
import { getBaseUrl } from './getBaseUrl';
import type { SignInBody } from './session';

export const getUserDetail = (user: Pick<UserRecord, 'id'>) =>
  performRequest<SignInBody>(GET, `${getBaseUrl()}api/auction/auction_users/${encodeURIComponent(user.id)}`);

export const getUserDetails = (userId: number) =>
  performRequest<{ user: { picture?: UserPicture | null } }>(
    GET,
    `${getBaseUrl()}api/users/${encodeURIComponent(userId)}`,
  );
