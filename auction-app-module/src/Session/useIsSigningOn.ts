import { useSyncExternalStore } from 'react';
import { useAuctionUser } from '../State/useAuctionSelector';
import { followSignOns, getCurrentSession } from './currentSession';

/** Whether the user is still to come. With no user and no sign-on under way, waiting is of no use. */
export function useIsSigningOn() {
  const isUnderWay = useSyncExternalStore(followSignOns, () => Boolean(getCurrentSession().signOn));
  return !useAuctionUser() && isUnderWay;
}
