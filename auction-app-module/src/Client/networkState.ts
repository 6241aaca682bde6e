import { addEventListener, fetch } from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean | null;
  type: string;
}

/** Within this time, in milliseconds, an Android phone that was just started finds its network. */
const TIME_TO_LOOK = 1000;

/** Until it has looked, Android calls the network "unknown", which would count as none. */
export async function getNetworkState(): Promise<NetworkState> {
  const state = await fetch();
  if (state.type !== 'unknown') return state;
  return new Promise(resolve => {
    const stop = addEventListener(next => {
      if (next.type !== 'unknown') resolve(next);
    });
    setTimeout(() => {
      stop();
      resolve(state);
    }, TIME_TO_LOOK);
  });
}
