import type { UserPicture } from '../../Records/UserRecord';
import { useAuctionSelector } from '../../State/hooks';

/** One of the addresses of the user's picture. The back office writes "Restricted" where it holds one back. */
export function useStoredPicture(version: keyof UserPicture) {
  const address = useAuctionSelector(state => state.user.userPicture?.[version]);
  return address && address !== 'Restricted' ? address : undefined;
}
