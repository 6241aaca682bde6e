import { partsOf, type RealtimeDatabase } from './database';

/** The access rules. A node is read whole or not at all, so nobody reads one that holds what belongs to others. */
export function mayRead(userId: string | null, path: string, { read }: Pick<RealtimeDatabase, 'read'>) {
  if (!userId) return false;
  const [root, key] = partsOf(path);
  if (root === 'users') return key === userId;
  if (root === 'negotiations') return read(`negotiations/${key}/started_by_id`) === Number(userId);
  return root === 'auctions' || root === 'live_auctions' || root === 'upcoming_auctions';
}

/** What an id token of the realtime sign-in says; nothing when it is none. */
export function claimsOf(idToken: string): { sub?: string; email?: string } {
  try {
    return Object(JSON.parse(Buffer.from(idToken.split('.')[1] ?? '', 'base64url').toString()));
  } catch {
    return {};
  }
}
