import { performLogoutCall } from '../Api/session';
import { ConfigManager } from '../Config/ConfigManager';
import type { AuctionStore } from '../State/AuctionStore';
import { removeKeyFromStorage } from '../State/deviceStorage';
import { dropSession } from './dropSession';

/** The logout of an auction app that stands alone. It ends on this device whatever the back office answers. */
export const logOut =
  () => async (dispatch: AuctionStore['dispatch'], getState: AuctionStore['getState']) => {
    await performLogoutCall('').catch(ConfigManager.report);
    await dropSession({ dispatch, getState });
    await removeKeyFromStorage('locale');
  };
