import { useStore } from 'react-redux';
import type { AuctionState, AuctionStore } from './AuctionStore';

export const useAuctionStore = (): AuctionStore => useStore<AuctionState>();
