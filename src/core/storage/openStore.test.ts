import * as keystore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import { openStore } from './openStore';

jest.mock('react-native-mmkv', () => ({ createMMKV: jest.fn() }));
jest.mock('expo-crypto', () => ({
  getRandomBytes: (count: number) => require('node:crypto').randomBytes(count),
}));

test('a keystore that fails once costs neither the key nor the store', () => {
  openStore('dealer');
  jest.spyOn(keystore, 'getItem').mockImplementationOnce(() => {
    throw new Error('Keystore busy');
  });
  openStore('dealer');
  openStore('dealer');

  const [first, meanwhile, later] = jest.mocked(createMMKV).mock.calls.map(([settings]) => settings!);
  expect(meanwhile!.id).not.toBe('dealer');
  expect(later).toEqual(first);
});
