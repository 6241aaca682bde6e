import { ConfigManager } from './ConfigManager';

/** Ids of the tenants that a build can be made for. */
export const SELLVANE_TENANT = 'sellvane';
export const QUORRA_AUTOS_TENANT = 'quorra';
export const QUORRA_LB_TENANT = 'QUORRA-LB';

export const getTermsAndConditionsUrl = (isRtl: boolean) =>
  `${ConfigManager.webOrigin}${isRtl ? '/ar' : ''}/vehicle-auction-terms/`;

/** Whether the module runs inside the dealer app, which has its own place for the dealer's picture. */
export const useIsZiredoDed = () => ConfigManager.isZiredoDed === 'true';
