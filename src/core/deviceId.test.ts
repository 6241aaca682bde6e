import { getIosIdForVendorAsync } from 'expo-application';
import { getDeviceId } from './deviceId';
import { saveBrowserId } from './storage';

jest.mock('@sellvane/platform/device', () => ({
  ...jest.requireActual('@sellvane/platform/device'),
  isIOS: true,
}));
jest.mock('expo-application', () => ({ getIosIdForVendorAsync: jest.fn() }));

test.each([
  ['goes by its own id', 'own'],
  ['has none until it is unlocked, and goes by the one that it was given', null],
])('an iPhone %s', async (_, own) => {
  saveBrowserId('given');
  jest.mocked(getIosIdForVendorAsync).mockResolvedValue(own);
  expect(await getDeviceId()).toBe(own ?? 'given');
});
