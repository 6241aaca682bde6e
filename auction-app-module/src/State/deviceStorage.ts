import AsyncStorage from '@react-native-async-storage/async-storage';

/** The module's entries lie in the device's older store, as JSON texts. */
export const setData = (key: string, value: unknown): Promise<void> =>
  AsyncStorage.setItem(key, JSON.stringify(value));

/** Resolves with null when nothing is stored, or nothing that can be read. */
export async function getData<Value>(key: string): Promise<Value | null> {
  const text = await AsyncStorage.getItem(key);
  try {
    return JSON.parse(text ?? 'null') as Value | null;
  } catch {
    return null;
  }
}

export const removeKeyFromStorage = (key: string): Promise<void> => AsyncStorage.removeItem(key);

// These four take and give the texts as they are stored.
/** @public */
export const multiSetData = (pairs: [string, string][]) => AsyncStorage.multiSet(pairs);
/** @public */
export const multiGetData = (keys: string[]) => AsyncStorage.multiGet(keys);
/** @public */
export const getAllKeys = () => AsyncStorage.getAllKeys();
/** @public */
export const removeMultipleKeys = (keys: readonly string[]) => AsyncStorage.multiRemove(keys);
