import { createListeners } from '@sellvane/platform/createListeners';
import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { useEffect, useEffectEvent } from 'react';
import { needsNewCredentials } from '../Realtime/signInOnDemand';
import { getCurrentSession } from '../Session/currentSession';
import { useAuctionStore } from '../State/hooks';
import { ensureTenant } from '../Tenant/setUpTenant';

const loads = createListeners();

/**
 * The one way to try again, behind every retry, every pull and every return to a screen. It asks for all that is
 * missing: the sign-ons, the tenant, and whatever any screen has failed to load.
 */
export function useTryAgain() {
  const store = useAuctionStore();
  return () => {
    if (!store.getState().user.user || needsNewCredentials()) void getCurrentSession().signOnAgain?.();
    ensureTenant(store);
    loads.notify();
  };
}

/** Runs `loadAgain` whenever the user tries again. It sees for itself whether its load has failed. */
export function useOnTryAgain(loadAgain: () => void) {
  const load = useEffectEvent(loadAgain);
  useEffect(() => loads.subscribe(() => load()), []);
}

/** For every screen. A new one needs the tenant; one that the user comes back to is another try. */
export function useTryAgainOnReturn() {
  const store = useAuctionStore();
  const tryAgain = useTryAgain();
  const returns = useReturns();
  const onShown = useEffectEvent(() => (returns ? tryAgain() : ensureTenant(store)));
  useEffect(() => onShown(), [returns]);
}
