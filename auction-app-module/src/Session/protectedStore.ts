/*
 * Offers expo-secure-store behind a small interface of three calls. The type admits null, so
 * callers have to handle a platform without such a store.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The phone's own keystore. */
export const protectedStore: ProtectedStore | null = {
  getItem: getItemAsync,
  setItem: setItemAsync,
  removeItem: deleteItemAsync,
};

export interface ProtectedStore {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
}
