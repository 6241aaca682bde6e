/*
 * Binds the store to `restoreSession`, so the returned function needs no arguments.
 */
import { useAuctionStore } from '../State/useAuctionStore';
import { restoreSession } from './restoreSession';

export function useHydrateUserReducer() {
  const store = useAuctionStore();
  return () => restoreSession(store);
}
