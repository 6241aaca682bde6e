import { requireNativeModule } from 'expo';

interface PhoneSystem {
  clearCookies(): Promise<void>;
  areNotificationsAllowed(): Promise<boolean>;
  /** Android only. Web views of iOS always do. */
  doWebViewsAvoidKeyboard(): boolean;
}

/** The app's own native code, in `modules/phone-system`. Every phone build has it. */
export const phoneSystem = () => requireNativeModule<PhoneSystem>('PhoneSystem');
