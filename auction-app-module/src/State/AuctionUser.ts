import type { SessionTokens } from '../Client/sessionHeaders';
import type { UserRecord } from '../Records/UserRecord';

type TakenOver = 'id' | 'email' | 'first_name' | 'phone' | 'assignee' | 'groups' | 'auction_user_profile';

/** The signed-in auction user. */
export interface AuctionUser extends SessionTokens, Pick<UserRecord, TakenOver | 'preferences'> {
  isActive?: boolean;
  isVerified?: boolean;
  neverChangedPassword?: boolean;
}
