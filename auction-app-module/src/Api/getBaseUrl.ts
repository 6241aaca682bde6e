import { ConfigManager } from '../Config/ConfigManager';

/** The back office's address, with a "/" at its end. */
export const getBaseUrl = () => ConfigManager.GEARLOFT_API_URL;
