import * as keystore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import { openStore } from './openStore';

/** Files that can be read only as they were written: opened with another key, or without one, they are lost. */
jest.mock('react-native-mmkv', () => {
  const files = new Map<string, { key?: string; values: Map<string, string> }>();
  return {
    createMMKV({ id, encryptionKey }: { id: string; encryptionKey?: string }) {
      let file = files.get(id);
      if (!file || file.key !== encryptionKey) file = { key: encryptionKey, values: new Map() };
      files.set(id, file);
      return {
        set: (name: string, value: string) => void file.values.set(name, value),
        getString: (name: string) => file.values.get(name),
        encrypt: (key: string) => void (file.key = key),
      };
    },
  };
});
jest.mock('expo-crypto', () => ({
  getRandomBytes: (count: number) => require('node:crypto').randomBytes(count),
}));

const token = () => openStore('dealer').getString('access_token');

beforeEach(() => keystore.deleteItemAsync('dealer-app-store-key'));

test('what an earlier version wrote without a key stays, and can be read only with one from then on', () => {
  createMMKV({ id: 'dealer' }).set('access_token', 'earlier');
  expect([token(), token()]).toEqual(['earlier', 'earlier']);
  expect(createMMKV({ id: 'dealer' }).getString('access_token')).toBeUndefined();
});

test('a keystore that fails once costs neither the key nor the store', () => {
  openStore('dealer').set('access_token', 'kept');
  jest.spyOn(keystore, 'getItem').mockImplementationOnce(() => {
    throw new Error('Keystore busy');
  });
  expect([token(), token()]).toEqual([undefined, 'kept']);
});
