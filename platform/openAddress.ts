import { Linking } from 'react-native';
import { isDrawnByBrowser } from './device';
import { guardQuestion } from './overlay/fingerGuard';

/** A mail, a call or a text message: another app takes it, not a window. */
const FOR_AN_APP = /^(?!https?:)[a-z-]+:/i;

/** Hands an address to the system, once: the app looks the same meanwhile, and a double click would open two windows. */
export async function openAddress(address: string) {
  guardQuestion();
  // `openURL` opens a window for it in browsers, which Safari leaves there, empty, in front of the app.
  if (isDrawnByBrowser && FOR_AN_APP.test(address)) location.href = address;
  else await Linking.openURL(address);
}
