import { useAuctionStore } from '../State/useAuctionStore';
import { signOn } from './signOn';

/** Signs a dealer in to the auctions. The promise always resolves. */
export function useHandleAuctionLogin() {
  const store = useAuctionStore();
  return (externalId: string, email: string, siteExtension: string) =>
    signOn(store, { externalId, email }, siteExtension);
}
