import { useEffect, useState } from 'react';
import { useAuctionUser } from '../State/useAuctionSelector';
import { getCurrentSession } from './currentSession';

/** Whether the user is still to come. With no user and no sign-on under way, waiting is of no use. */
export function useIsSigningOn() {
  const user = useAuctionUser();
  const [signOn, setSignOn] = useState(() => getCurrentSession().signOn);
  useEffect(() => {
    const end = () => setSignOn(undefined);
    signOn?.then(end, end);
  }, [signOn]);
  return !user && signOn !== undefined;
}
