/** One identity's time in the auctions. Whatever began under another one must not be taken over any more. */
export interface AuctionSession {
  /** Unknown until the stored session was read or a sign-on has begun. */
  externalId?: string;
  /** The sign-on that is under way. */
  signOn?: Promise<void>;
  isSignedOn?: boolean;
}

let current: AuctionSession = {};

export const getCurrentSession = () => current;

export function beginSession(externalId?: string): AuctionSession {
  current = { externalId };
  return current;
}
