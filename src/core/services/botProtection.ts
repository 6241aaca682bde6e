import { requireOptionalNativeModule } from 'expo';

interface BotProtection {
  getXDToken(address: string): Promise<string>;
}

/** The vendor's SDK is not public: builds that have it bring it as a native module. Without it there is no token. */
export async function getXDToken(address: string) {
  const sdk = requireOptionalNativeModule<BotProtection>('BotProtection');
  return sdk ? sdk.getXDToken(address) : '';
}
