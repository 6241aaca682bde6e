import { Linking } from 'react-native';
import { guardFinger } from './overlay/fingerGuard';

/** Hands an address to the system, once: the app looks the same meanwhile, and a double click would open two windows. */
export function openAddress(address: string): Promise<unknown> {
  guardFinger();
  return Linking.openURL(address);
}
