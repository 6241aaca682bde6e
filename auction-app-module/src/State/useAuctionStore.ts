import { useStore } from 'react-redux';
import type { AuctionState } from './AuctionStore';

export const useAuctionStore = () => useStore<AuctionState>();
