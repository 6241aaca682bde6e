import type { NetworkState } from './networkState';

/** Browsers often call the type of a good connection "unknown"; only whether there is one can be relied on. */
export const getNetworkState = async (): Promise<NetworkState> => ({
  isConnected: navigator.onLine,
  type: navigator.onLine ? 'other' : 'none',
});
