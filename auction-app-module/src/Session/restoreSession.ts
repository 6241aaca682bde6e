import { getUserDetail } from '../Api/users';
import { updateHeaders } from '../Client/sessionHeaders';
import { ConfigManager } from '../Config/ConfigManager';
import type { AuctionStore } from '../State/AuctionStore';
import { ensureTenant } from '../Tenant/setUpTenant';
import { getCurrentSession } from './currentSession';
import { handleLoginSuccess } from './handleLoginSuccess';
import { readStoredSession } from './storedSession';

/** Opens the session of the last run again. When that fails, the next sign-on fills the user state. */
export async function restoreSession(store: AuctionStore) {
  const session = getCurrentSession();
  // A sign-on brings newer tokens than the stored ones.
  const isStillWanted = () => session === getCurrentSession() && !session.isSignedOn;
  try {
    const stored = await readStoredSession();
    if (!stored || !isStillWanted()) return;
    session.externalId ??= stored.externalId;
    if (session.externalId !== stored.externalId) return;
    updateHeaders(stored.tokens);

    if (!ConfigManager.GEARLOFT_API_URL) await ConfigManager.setEnvs();
    const user = await getUserDetail(stored.user);
    if (!isStillWanted()) return;
    await handleLoginSuccess(store, { user, headers: stored.tokens }, isStillWanted);
    ensureTenant(store);
  } catch (failure) {
    ConfigManager.report(failure);
  }
}
