import { sessionTokensOf } from '../Client/sessionHeaders';
import type { UserRecord } from '../Records/UserRecord';
import type { AuctionUser } from './AuctionStore';

export const getLoggedUserInfo = (
  user: UserRecord,
  { headers }: { headers: Record<string, string | undefined> },
): AuctionUser => ({
  id: user.id,
  email: user.email,
  first_name: user.first_name,
  assignee: user.assignee,
  phone: user.phone,
  isActive: user.is_active,
  isVerified: user.auction_user_profile?.is_verified,
  neverChangedPassword: user.auction_user_profile?.sys_generated_password,
  ...sessionTokensOf(headers),
  groups: user.groups,
  auction_user_profile: user.auction_user_profile,
  preferences: user.preferences,
});
