import { fetch } from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean | null;
  type: string;
}

export const getNetworkState = (): Promise<NetworkState> => fetch();
