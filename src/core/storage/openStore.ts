import { getRandomBytes } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import { exceptionHandler } from '#/core/reporting';

const KEY_NAME = 'dealer-app-store-key';
// A push may start the app before its owner has unlocked the screen.
const ACCESS = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Opens a store that is encrypted with a key from the system's own keystore: it holds the tokens of the session. */
export function openStore(id: string): MMKV {
  try {
    return encrypted(id, getItem(KEY_NAME, ACCESS) ?? firstKey());
  } catch (error) {
    exceptionHandler(error);
    // Another key would destroy the store. It waits for the next start, and this run begins with an empty one.
    return encrypted(`${id}-without-key`, randomKey());
  }
}

const encrypted = (id: string, encryptionKey: string) =>
  createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });

/** In base64 these are the 32 characters that AES-256 takes. */
const randomKey = () => btoa(String.fromCharCode(...getRandomBytes(24)));

function firstKey() {
  const key = randomKey();
  setItem(KEY_NAME, key, ACCESS);
  return key;
}
