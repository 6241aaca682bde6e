import { createListeners } from '@sellvane/platform/createListeners';

/** One identity's time in the auctions. Whatever began under another one must not be taken over any more. */
export interface AuctionSession {
  /** Unknown until the stored session was read or a sign-on has begun. */
  externalId?: string;
  /** The sign-on that is under way. */
  signOn?: Promise<void>;
  isSignedOn?: boolean;
  /** Signs the same identity on once more. */
  signOnAgain?: () => Promise<void>;
}

let current: AuctionSession = {};
const signOns = createListeners();

export const getCurrentSession = () => current;

/** Whether this identity is signed on, or on its way to it. */
export const hasSessionOf = (externalId: string) =>
  current.externalId === externalId && Boolean(current.isSignedOn || current.signOn);

export function beginSession(externalId?: string): AuctionSession {
  current = { externalId };
  return current;
}

/** Several callers share one sign-on. */
export function shareSignOn(session: AuctionSession, run: () => Promise<void>) {
  session.signOn ??= run().finally(() => {
    session.signOn = undefined;
    signOns.notify();
  });
  signOns.notify();
  return session.signOn;
}

/** Hears of every sign-on that begins or ends. */
export const followSignOns = signOns.subscribe;
