import { useSyncExternalStore } from 'react';
import { useAuctionStore, useAuctionUser } from '../State/hooks';
import { followSignOns, getCurrentSession } from './currentSession';
import { dropSession } from './dropSession';
import { restoreSession } from './restoreSession';
import { signOn } from './signOn';

/** Signs a dealer in to the auctions. The promise always resolves. */
export function useHandleAuctionLogin() {
  const store = useAuctionStore();
  return (externalId: string, email: string, siteExtension: string) =>
    signOn(store, { externalId, email }, siteExtension);
}

export function useHydrateUserReducer() {
  const store = useAuctionStore();
  return () => restoreSession(store);
}

/** The auctions' share of the dealer's logout. */
export function usePerformLogout() {
  const store = useAuctionStore();
  return () => dropSession(store);
}

/** Whether the user is still to come. With no user and no sign-on under way, waiting is of no use. */
export function useIsSigningOn() {
  const isUnderWay = useSyncExternalStore(followSignOns, () => Boolean(getCurrentSession().signOn));
  return !useAuctionUser() && isUnderWay;
}

/** Whether a sign-on has ended well. Events before that would be dropped: the marketplace's site is not known yet. */
export function useIsSignedOn() {
  const isSignedOn = useSyncExternalStore(followSignOns, () => Boolean(getCurrentSession().isSignedOn));
  return Boolean(useAuctionUser()) && isSignedOn;
}
