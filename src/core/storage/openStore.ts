import { getRandomBytes } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import { exceptionHandler } from '#/core/reporting';

const KEY_NAME = 'dealer-app-store-key';
// A push may start the app before its owner has unlocked the screen.
const ACCESS = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Opens a store that is encrypted with a key from the system's own keystore: it holds the tokens of the session. */
export const openStore = (id: string): MMKV =>
  createMMKV({ id, encryptionKey: storeKey(), encryptionType: 'AES-256' });

function storeKey() {
  try {
    const kept = getItem(KEY_NAME, ACCESS);
    if (kept) return kept;
  } catch (error) {
    exceptionHandler(error);
  }
  // In base64 these are the 32 characters that AES-256 takes.
  const key = btoa(String.fromCharCode(...getRandomBytes(24)));
  try {
    setItem(KEY_NAME, key, ACCESS);
  } catch (error) {
    // The app still runs, but will have forgotten everything at its next start.
    exceptionHandler(error);
  }
  return key;
}
