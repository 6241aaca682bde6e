import { useAuctionStore } from '../State/useAuctionStore';
import { setUpTenant } from './setUpTenant';

export function useSetTenantInRedux() {
  const store = useAuctionStore();
  return () => setUpTenant(store);
}
