import AsyncStorage from '@react-native-async-storage/async-storage';
import { type ProtectedStore, protectedStore } from '../Session/protectedStore';

/** The keystore takes no name with a colon, as the SDK's are. */
const PROTECTED_KEY = 'AuctionRealtimeUser';

const isUserKey = (key: string) => key.startsWith('firebase:authUser:');

/** Where the SDK keeps its things on a phone: the user, with its tokens, in the keystore. */
export const keptUser: ProtectedStore = {
  async getItem(key) {
    const open = await AsyncStorage.getItem(key);
    if (!protectedStore || !isUserKey(key)) return open;
    // Earlier versions left it open on the phone.
    if (open) await keptUser.setItem(key, open);
    return protectedStore.getItem(PROTECTED_KEY);
  },
  async setItem(key, value) {
    if (!protectedStore || !isUserKey(key)) return AsyncStorage.setItem(key, value);
    await protectedStore.setItem(PROTECTED_KEY, value);
    await AsyncStorage.removeItem(key);
  },
  async removeItem(key) {
    if (isUserKey(key)) await protectedStore?.removeItem(PROTECTED_KEY);
    await AsyncStorage.removeItem(key);
  },
};

/** Tells without loading the SDK whether it would find a user of an earlier run. */
export const isUserKept = async () =>
  (await AsyncStorage.getAllKeys()).some(isUserKey) || Boolean(await protectedStore?.getItem(PROTECTED_KEY));
