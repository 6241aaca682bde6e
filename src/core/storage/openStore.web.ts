import { createMMKV, type MMKV } from 'react-native-mmkv';

/** Browsers have no keystore; the values lie in the page's own storage. */
export const openStore = (id: string): MMKV => createMMKV({ id });
