import { useAuctionStore } from '../State/useAuctionStore';
import { dropSession } from './dropSession';

/** The auctions' share of the dealer's logout. */
export function usePerformLogout() {
  const store = useAuctionStore();
  return () => dropSession(store);
}
