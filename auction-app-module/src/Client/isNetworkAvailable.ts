import type { NetworkState } from './networkState';

export const isNetworkAvailable = ({ isConnected, type }: NetworkState) =>
  Boolean(isConnected) && type !== 'none' && type !== 'unknown';
