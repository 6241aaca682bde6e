import { ConfigManager } from './ConfigManager';

export const getTermsAndConditionsUrl = (isRtl: boolean) =>
  `${ConfigManager.webOrigin}${isRtl ? '/ar' : ''}/vehicle-auction-terms/`;
