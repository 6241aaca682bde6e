import type { PushTap } from './pushSdk';

// One handler at a time, as the vendor's package has it.
const mockSdk = {
  handler: undefined as ((tap: PushTap) => unknown) | undefined,
  setEventListener: (_: string, handler: (tap: PushTap) => unknown) => void (mockSdk.handler = handler),
  removeEventListener: () => void (mockSdk.handler = undefined),
  logout: jest.fn(),
};

jest.mock('react-native-moengage', () => ({ default: mockSdk }));
jest.mock('./native', () => ({ hasNativeModule: (name: string) => name === 'MoEReactBridge' }));
jest.mock('#/core/settings', () => ({ ...jest.requireActual('#/core/settings'), MOENGAGE_APP_ID: 'app' }));

const tap = { data: { payload: { gcm_webUrl: 'ziredoded://leads' } } };

/** A fresh start of the app. */
function start() {
  jest.resetModules();
  mockSdk.handler = undefined;
  mockSdk.logout.mockClear();
  const { onPushTap } = require('./push') as typeof import('./push');
  const storage = require('#/core/storage') as typeof import('#/core/storage');
  return { onPushTap, ...storage };
}

test('a tap that opens the app is kept until somebody can act on it', async () => {
  const { getPushNotificationPayload } = start();
  await mockSdk.handler?.(tap);
  expect(getPushNotificationPayload()).toEqual(tap);
  expect(mockSdk.handler).toBeUndefined();
  // Nobody is signed in.
  expect(mockSdk.logout).toHaveBeenCalledTimes(1);
});

test('the early handler does not take the later one with it', async () => {
  const { onPushTap, saveTokens } = start();
  saveTokens({ access_token: 'a', refresh_token: 'r' });
  const early = mockSdk.handler?.(tap);
  const later = jest.fn();
  onPushTap(later);
  await early;
  expect(mockSdk.handler).toBe(later);
  expect(mockSdk.logout).not.toHaveBeenCalled();
});
