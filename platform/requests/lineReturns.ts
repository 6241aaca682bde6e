import { addEventListener } from '@react-native-community/netinfo';

/** Hears each time that the phone has a network again. Whether it carries anything shows only when it is used. */
export function followLineReturns(onReturn: () => void) {
  let wasGone = false;
  return addEventListener(({ isConnected, type }) => {
    // So Android answers until it has looked.
    if (type === 'unknown') return;
    if (isConnected && wasGone) onReturn();
    wasGone = isConnected === false;
  });
}
