import { ConfigManager } from './ConfigManager';

/** Whether the module runs inside the dealer app, which has its own place for the dealer's picture. */
export const useIsZiredoDed = () => ConfigManager.isZiredoDed === 'true';
