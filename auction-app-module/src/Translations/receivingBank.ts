import Constants from 'expo-constants';
import type { AuctionSettingKey } from '../Config/settingKeys';

const settings = (Constants.expoConfig?.extra ?? {}) as Partial<Record<AuctionSettingKey, string>>;

/** A build that names no receiver tells the dealer to ask: a wrong name could send money astray. */
const receiver = (name?: string, arabicName?: string) => ({
  en: name || 'Ask your account manager',
  ar: arabicName || name || 'اسأل مدير حسابك',
});

export const RECEIVING_BANK = receiver(settings.receiving_bank_name, settings.receiving_bank_name_ar);
export const RECEIVING_ACCOUNT = receiver(
  settings.receiving_account_name,
  settings.receiving_account_name_ar,
);
