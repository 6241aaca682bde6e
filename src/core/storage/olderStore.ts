import AsyncStorage from '@react-native-async-storage/async-storage';

/** The store of earlier versions, in which the auction module still keeps its own entries. */
export const olderStore: Pick<typeof AsyncStorage, 'getAllKeys' | 'getItem' | 'removeItem'> = AsyncStorage;
