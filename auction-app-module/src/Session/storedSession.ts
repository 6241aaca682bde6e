import { inTurn } from '@sellvane/platform/requests/inTurn';
import type { SessionTokens } from '../Client/sessionHeaders';
import type { UserRecord } from '../Records/UserRecord';
import { getData, removeKeyFromStorage, setData } from '../State/deviceStorage';
import { protectedStore } from './protectedStore';

const KEY = 'AuctionUser';

export interface StoredSession {
  user: Omit<UserRecord, 'firebase_email' | 'firebase_password'>;
  tokens: SessionTokens;
  /** The marketplace user whose session it is; earlier versions did not keep it. */
  externalId?: string;
}

// A session that is still being written when the dealer logs out must not come back after its removal.
const next = inTurn();

export const storeSession = (session: StoredSession) => next(() => write(session));

export const readStoredSession = () =>
  next(async (): Promise<StoredSession | null> => {
    const entry = await getData<Omit<StoredSession, 'tokens'> & { tokens?: SessionTokens }>(KEY);
    if (!entry?.user) return null;
    if (entry.tokens) {
      const session = { ...entry, tokens: entry.tokens };
      // Earlier versions left the tokens open on the phone.
      if (protectedStore) await write(session);
      return session;
    }
    const tokens = await protectedStore?.getItem(KEY);
    return tokens ? { ...entry, tokens: JSON.parse(tokens) as SessionTokens } : null;
  });

export const removeStoredSession = () =>
  next(async () => {
    await Promise.all([removeKeyFromStorage(KEY), protectedStore?.removeItem(KEY)]);
  });

async function write({ tokens, ...entry }: StoredSession) {
  if (!protectedStore) return setData(KEY, { ...entry, tokens });
  await protectedStore.setItem(KEY, JSON.stringify(tokens));
  await setData(KEY, entry);
}
