import { useSelector, useStore } from 'react-redux';
import type { AuctionState } from './AuctionStore';

export const useAuctionStore = () => useStore<AuctionState>();

export const useAuctionSelector = useSelector.withTypes<AuctionState>();

/** Nothing until the sign-on has ended well, which may be after a screen has opened. */
export const useAuctionUser = () => useAuctionSelector(state => state.user.user ?? undefined);

export const useCurrencyCode = () => useAuctionSelector(state => state.tenant.tenant?.country?.currency_code);
