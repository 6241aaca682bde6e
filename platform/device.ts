import { Platform } from 'react-native';

export type DeviceOS = 'android' | 'ios' | 'web';

/**
 * The system that the app behaves for. The phone preview runs in a browser but behaves as a phone,
 * so every branch on the system reads this constant and nothing else reads `Platform.OS`.
 */
export const deviceOS = (process.env.EXPO_PUBLIC_DEVICE_OS || Platform.OS) as DeviceOS;

export const isWeb = deviceOS === 'web';
export const isIOS = deviceOS === 'ios';
export const isAndroid = deviceOS === 'android';

/** What draws the app: also true in the phone preview. For the toolkit's own differences, never for behaviour. */
export const isDrawnByBrowser = Platform.OS === 'web';

/** The same for a real Android phone, not its preview. */
export const isDrawnByAndroid = Platform.OS === 'android';
