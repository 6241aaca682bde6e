import { requireNativeModule } from 'expo';

interface PhoneSystem {
  clearCookies(): Promise<void>;
  areNotificationsAllowed(): Promise<boolean>;
  /** Android only. Web views of iOS always do. */
  doWebViewsAvoidKeyboard(): boolean;
  /** Headphones were unplugged, or are out of reach: what plays would go on aloud. */
  addListener(event: 'headphonesGone', listener: () => void): { remove: () => void };
}

/** The app's own native code, in `modules/phone-system`. Every phone build has it. */
export const phoneSystem = () => requireNativeModule<PhoneSystem>('PhoneSystem');
