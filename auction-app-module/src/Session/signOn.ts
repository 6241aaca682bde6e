/*
 * Moves the app to one marketplace identity's session, logs it in and spreads the answer to the
 * store, the device storage and the tenant set-up. `signOn` first settles which session object is
 * current, then hangs a repeatable sign-on on it and runs that once. Because another call can
 * replace the session during a wait, `run` carries its own session object along and stops quietly
 * once that is no longer the current one.
 */
import { setSiteExtensionForSellvane } from '../Analytics/triggerEvent';
import { loginExternalUser } from '../Api/session';
import { sessionTokensOf } from '../Client/sessionHeaders';
import { ConfigManager } from '../Config/ConfigManager';
import type { AuctionStore } from '../State/AuctionStore';
import { ensureTenant } from '../Tenant/setUpTenant';
import { type AuctionSession, getCurrentSession, shareSignOn } from './currentSession';
import { dropSession } from './dropSession';
import type { AuctionIdentity } from './getAuctionIdentity';
import { handleLoginSuccess } from './handleLoginSuccess';
import { readStoredSession, storeSession } from './storedSession';

/**
 * Signs a dealer of the marketplace in to the auctions. It never rejects: callers go on with or without auctions.
 * Another identity's session ends before its own begins; several calls for one identity share one sign-on.
 */
export async function signOn(store: AuctionStore, identity: AuctionIdentity, siteExtension: string) {
  const session = await takeOver(store, identity.externalId);
  session.signOnAgain = () =>
    shareSignOn(session, () =>
      run(store, session, identity, siteExtension).catch(failure => ConfigManager.report(failure)),
    );
  await session.signOnAgain();
}

async function takeOver(store: AuctionStore, externalId: string) {
  // A session without an identity may still belong to the dealer kept in storage. A failed read
  // counts as nothing stored.
  if (!getCurrentSession().externalId) {
    const stored = await readStoredSession().catch(() => null);
    getCurrentSession().externalId ??= stored?.externalId;
  }
  if (getCurrentSession().externalId === externalId) return getCurrentSession();
  const ended = dropSession(store, externalId);
  // Taken before the wait: if another call replaces the session meanwhile, this one keeps the
  // older object and `run` turns it away.
  const session = getCurrentSession();
  await ended;
  return session;
}

async function run(
  store: AuctionStore,
  session: AuctionSession,
  { externalId, email }: AuctionIdentity,
  siteExtension: string,
) {
  // Compares the objects, not the ids, so a new session of the same dealer also ends this run.
  const isStillWanted = () => session === getCurrentSession();
  if (!isStillWanted()) return;
  if (!(await ConfigManager.hasAuctions())) return;

  const answer = await loginExternalUser(externalId, email);
  if (!isStillWanted()) return;
  setSiteExtensionForSellvane(siteExtension);
  if (!answer) return;

  session.isSignedOn = true;
  await handleLoginSuccess(store, answer, isStillWanted);
  if (!isStillWanted()) return;
  // The Firebase credentials are left out of what is written to the device.
  const { firebase_email: _email, firebase_password: _password, ...user } = answer.user;
  storeSession({ user, tokens: sessionTokensOf(answer.headers), externalId }).catch(ConfigManager.report);
  ensureTenant(store);
}
