import { clearHeaders } from '../Client/sessionHeaders';
import { ConfigManager } from '../Config/ConfigManager';
import { signOutOfRealtime } from '../Realtime/realtimeUser';
import type { AuctionStore } from '../State/AuctionStore';
import { signedOut } from '../State/userState';
import { beginSession } from './currentSession';
import { removeStoredSession } from './storedSession';

/** Ends the auction session on this device and begins the next one's. Resolves when nothing of it is stored any more. */
export async function dropSession({ dispatch }: AuctionStore, nextExternalId?: string) {
  beginSession(nextExternalId);
  clearHeaders();
  dispatch(signedOut());
  signOutOfRealtime().catch(failure => ConfigManager.report(failure, 'FIREBASE_AUTH_LOGOUT_EXCEPTION'));
  await removeStoredSession().catch(ConfigManager.report);
}
