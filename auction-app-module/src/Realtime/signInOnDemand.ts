import { isConnected } from './connection';

let waiting: (() => Promise<void>) | undefined;
let signIn = Promise.resolve();

/** Leaves the sign-in to the first listener, unless the database is open already: most starts of the app never need it. */
export async function signInOnDemand(next: () => Promise<void>) {
  waiting = next;
  if (isConnected()) await settleSignIn();
}

/** Resolves once whoever signed on to the auctions last is signed in to the database too, or could not be. */
export function settleSignIn() {
  if (waiting) signIn = waiting();
  waiting = undefined;
  return signIn;
}
