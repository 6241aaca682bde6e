import { useState } from 'react';
import { getPreferences } from '../../Api/preferences';
import { preferenceStampNode } from '../../Realtime/nodes';
import { useLive } from '../../Realtime/useLive';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useAuctionUser } from '../../State/hooks';

/** The bidder's buying preferences, loaded anew whenever the back office says that they have changed. */
export function usePreferences() {
  const userId = useAuctionUser()?.id;
  const { value: stamp } = useLive(preferenceStampNode(userId));
  const { data } = useAuctionQuery(
    ['preferences as of', stamp],
    stamp === undefined ? undefined : user => getPreferences(user.id),
  );

  // The former ones stand while the new ones load, and when that fails: the list does not jump twice.
  const [known, setKnown] = useState({ userId, data });
  if (known.userId !== userId || (data && data !== known.data)) setKnown({ userId, data });
  return known.data;
}
