import type { ImageRequireSource } from 'react-native';
import { IC_QUORRA_AUTOS, IC_QUORRA_LB_AUTOS, IC_SELLVANE_MAIN } from '../Assets/Images';
import { ConfigManager } from '../Config/ConfigManager';
import { QUORRA_AUTOS_TENANT, QUORRA_LB_TENANT, SELLVANE_TENANT } from '../Config/tenants';

const LOGOS: Record<string, ImageRequireSource> = {
  [SELLVANE_TENANT]: IC_SELLVANE_MAIN,
  [QUORRA_AUTOS_TENANT]: IC_QUORRA_AUTOS,
  [QUORRA_LB_TENANT]: IC_QUORRA_LB_AUTOS,
};

/** The logo of the build's tenant; an unknown tenant has none. */
export const getMainLogo = () => LOGOS[ConfigManager.TENANT];
