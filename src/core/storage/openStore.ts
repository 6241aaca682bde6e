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
    const key = getItem(KEY_NAME, ACCESS);
    return key ? encrypted(id, key) : encryptedFromNowOn(id);
  } catch (error) {
    exceptionHandler(error);
    // Another key would destroy the store. It waits for the next start, and this run begins with an empty one.
    return encrypted(`${id}-without-key`, randomKey());
  }
}

const encrypted = (id: string, encryptionKey: string) =>
  createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });

/** Earlier versions had no key. With one, the session that they have stored could not be read. */
function encryptedFromNowOn(id: string) {
  const store = createMMKV({ id });
  const key = randomKey();
  setItem(KEY_NAME, key, ACCESS);
  store.encrypt(key, 'AES-256');
  return store;
}

/** In base64 these are the 32 characters that AES-256 takes. */
const randomKey = () => btoa(String.fromCharCode(...getRandomBytes(24)));
