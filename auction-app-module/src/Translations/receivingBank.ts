/**
 * Where dealers send the booking payment: settings of the build. Without them the dealer is told to ask,
 * as a wrong name could send money astray.
 */
const bank = process.env.EXPO_PUBLIC_RECEIVING_BANK_NAME;
const account = process.env.EXPO_PUBLIC_RECEIVING_ACCOUNT_NAME;

export const RECEIVING_BANK = {
  en: bank || 'Ask your account manager',
  ar: process.env.EXPO_PUBLIC_RECEIVING_BANK_NAME_AR || bank || 'اسأل مدير حسابك',
};

export const RECEIVING_ACCOUNT = {
  en: account || 'Ask your account manager',
  ar: process.env.EXPO_PUBLIC_RECEIVING_ACCOUNT_NAME_AR || account || 'اسأل مدير حسابك',
};
