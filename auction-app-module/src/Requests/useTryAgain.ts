import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { useLoadAgain } from '@sellvane/platform/requests/failedLoads';
import { useEffect, useEffectEvent } from 'react';
import { needsNewCredentials } from '../Realtime/signInOnDemand';
import { getCurrentSession } from '../Session/currentSession';
import { useAuctionStore } from '../State/hooks';
import { ensureTenant } from '../Tenant/setUpTenant';

/**
 * The one way to try again, behind every retry, every pull and every return to a screen. It asks for all that is
 * missing: the sign-ons, the tenant, and whatever the screen has failed to load.
 */
export function useTryAgain() {
  const store = useAuctionStore();
  const loadAgain = useLoadAgain();
  return () => {
    if (!store.getState().user.user || needsNewCredentials()) void getCurrentSession().signOnAgain?.();
    ensureTenant(store);
    loadAgain();
  };
}

/** For every screen. A new one needs the tenant; one that the user comes back to is another try. */
export function useTryAgainOnReturn() {
  const store = useAuctionStore();
  const tryAgain = useTryAgain();
  const returns = useReturns();
  const onShown = useEffectEvent(() => (returns ? tryAgain() : ensureTenant(store)));
  useEffect(() => onShown(), [returns]);
}
