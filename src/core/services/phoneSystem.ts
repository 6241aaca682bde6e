import { requireNativeModule } from 'expo';

interface PhoneSystem {
  clearCookies(): Promise<void>;
  areNotificationsAllowed(): Promise<boolean>;
}

/** The app's own native code, in `modules/phone-system`. Every phone build has it. */
export const phoneSystem = () => requireNativeModule<PhoneSystem>('PhoneSystem');
