jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('expo-secure-store', () => {
  // The library's stand-in cannot encrypt a store that had no key yet.
  const kept = new Map([['dealer-app-store-key', 'the key of an earlier start, 32.']]);
  return {
    __esModule: true,
    setItem: (key, value) => void kept.set(key, value),
    getItem: key => kept.get(key) ?? null,
    setItemAsync: async (key, value) => void kept.set(key, value),
    getItemAsync: async key => kept.get(key) ?? null,
    deleteItemAsync: async key => void kept.delete(key),
    isAvailableAsync: async () => true,
  };
});
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
require('react-native-gesture-handler/jestSetup');
require('@shopify/flash-list/jestSetup');
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@sellvane/platform/phoneSystem', () => ({
  phoneSystem: () => ({
    clearCookies: async () => {},
    areNotificationsAllowed: async () => true,
    doWebViewsAvoidKeyboard: () => true,
    addListener: () => ({ remove() {} }),
  }),
}));
jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));
