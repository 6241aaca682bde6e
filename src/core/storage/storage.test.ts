import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { getItem } from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import {
  getCurrentAccount,
  getOpenPurchases,
  getPushNotificationPayload,
  getReadLeads,
  getSavedDealerInfo,
  getShowNotificationBanner,
  migrateFromAsyncStorage,
  removeTokens,
  saveCurrentAccount,
  saveDealerInfo,
  setShowNotificationBanner,
  storage,
  useKept,
} from './index';

jest.mock('react-native-mmkv', () => {
  const mmkv = jest.requireActual('react-native-mmkv');
  return { ...mmkv, createMMKV: jest.fn(mmkv.createMMKV) };
});

const opened = jest.mocked(createMMKV).mock.calls[0]![0]!;

beforeEach(async () => {
  storage.clearAll();
  await AsyncStorage.clear();
});

test('the store is encrypted with a key from the keystore', () => {
  expect(opened).toMatchObject({ id: 'dealer-app-local-keys', encryptionType: 'AES-256' });
  expect(opened.encryptionKey).toHaveLength(32);
  expect(opened.encryptionKey).toBe(getItem('dealer-app-store-key'));
});

describe('entries of earlier versions', () => {
  const migrated = () => storage.getBoolean('hasMigratedFromAsyncStorage');

  test('are taken over; those of the auctions stay in their store as well', async () => {
    await AsyncStorage.multiSet([
      ['@appLanguage', 'ar'],
      ['locale', 'ar'],
      ['firebase:authUser', '{}'],
      ['a flag', 'true'],
    ]);
    await migrateFromAsyncStorage();
    expect(storage.getString('@appLanguage')).toBe('ar');
    expect(storage.getString('locale')).toBe('ar');
    expect(storage.getBoolean('a flag')).toBe(true);
    expect(await AsyncStorage.getAllKeys()).toEqual(['locale', 'firebase:authUser']);
    expect(migrated()).toBe(true);
  });

  test('are taken over again at the next start when one of them fails', async () => {
    await AsyncStorage.setItem('@appLanguage', 'ar');
    jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('full'));
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    await expect(migrateFromAsyncStorage()).rejects.toThrow('full');
    expect(warn).toHaveBeenCalledWith(expect.stringContaining('@appLanguage'));
    expect(migrated()).toBeUndefined();
    await migrateFromAsyncStorage();
    expect([migrated(), storage.getString('@appLanguage')]).toEqual([true, 'ar']);
  });
});

test('the chosen account is kept beside the dealer, and goes with the session', async () => {
  const account = { agent_user_id: 77, agent_email: 'a@example.com', agent_name: 'Palm Gate' };
  saveDealerInfo({ agent: { id: 5, name: 'Palm Gate' } });
  saveCurrentAccount(account);
  expect([getSavedDealerInfo(), getCurrentAccount()]).toEqual([
    { agent: { id: 5, name: 'Palm Gate' } },
    account,
  ]);
  removeTokens();
  expect([getSavedDealerInfo(), getCurrentAccount()]).toEqual([undefined, {}]);
});

test('no tapped push reads as an empty record', () => {
  expect(getPushNotificationPayload()).toEqual({});
});

const CODENAME = { codename: 'dealer-delete-listings' };
const PURCHASE = { id: 1, owner: '7', kind: 'refresh', chosen: {}, things: ['a'], notes: { a: '' }, at: 5 };

test.each([
  ['read_leads', { leads: 5 }, getReadLeads, { leads: [] }],
  ['read_leads', { leads: [7, null, 'b', {}] }, getReadLeads, { leads: [7, 'b'] }],
  ['open-purchases', {}, getOpenPurchases, { purchases: [] }],
  [
    'open-purchases',
    { purchases: [null, { ...PURCHASE, things: 'a' }, PURCHASE] },
    getOpenPurchases,
    { purchases: [PURCHASE] },
  ],
  [
    'userDetails',
    { current_account_with_permissions: { agent_user_id: 77, agent_email: {}, permission_group_id: 'all' } },
    getCurrentAccount,
    { agent_user_id: 77 },
  ],
  [
    'current_account_with_permissions',
    { agent_user_id: 77, permission_group_id: [null, CODENAME], city: 'Dubai' },
    getCurrentAccount,
    { agent_user_id: 77, permission_group_id: [CODENAME], city: 'Dubai' },
  ],
])('in %s what is of the wrong type counts as absent: %j', (key, stored, read, usable) => {
  storage.set(key, JSON.stringify(stored));
  expect(read()).toEqual(usable);
});

test('a screen shows what is kept, whoever changes it, and what the device could not keep', async () => {
  const { result } = await renderHook(() => useKept(getShowNotificationBanner, setShowNotificationBanner));
  expect(result.current[0]).toBe('visible');
  await act(() => setShowNotificationBanner('hidden'));
  expect(result.current[0]).toBe('hidden');

  jest.spyOn(storage, 'set').mockImplementationOnce(() => {
    throw new Error('full');
  });
  await act(() => result.current[1]('visible'));
  expect([result.current[0], getShowNotificationBanner()]).toEqual(['visible', 'hidden']);
  await act(() => result.current[1]('hidden'));
  expect(result.current[0]).toBe('hidden');
});
