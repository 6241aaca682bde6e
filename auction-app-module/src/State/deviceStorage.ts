import AsyncStorage from '@react-native-async-storage/async-storage';

/** The module's entries lie in the device's older store, as JSON texts. */
export const setData = (key: string, value: unknown): Promise<void> =>
  AsyncStorage.setItem(key, JSON.stringify(value));

/** Resolves with null when nothing is stored, and rejects when it cannot be read. */
export async function getData<Value>(key: string): Promise<Value | null> {
  const text = await AsyncStorage.getItem(key);
  return text === null ? null : (JSON.parse(text) as Value);
}

export const removeKeyFromStorage = (key: string): Promise<void> => AsyncStorage.removeItem(key);
