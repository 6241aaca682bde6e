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

/** Whether this identity is signed on, or on its way to it. */
export const hasSessionOf = (externalId: string) =>
  current.externalId === externalId && Boolean(current.isSignedOn || current.signOn);

export function beginSession(externalId?: string): AuctionSession {
  current = { externalId };
  return current;
}
