import { isConnected } from './connection';

/** Resolves with false when the network failed it. */
type SignIn = () => Promise<boolean>;

let signIn: SignIn = async () => true;
let attempt: Promise<boolean> | undefined;

/** Leaves the sign-in to the first listener, unless the database is open already: most starts of the app never need it. */
export async function signInOnDemand(next: SignIn) {
  signIn = next;
  attempt = undefined;
  if (isConnected()) await settleSignIn();
}

/**
 * Resolves with true once whoever signed on to the auctions last is signed in to the database too, or was refused.
 * After a failure of the network, the next call tries again.
 */
export function settleSignIn() {
  if (attempt) return attempt;
  const mine = signIn().then(isSettled => {
    if (!isSettled && attempt === mine) attempt = undefined;
    return isSettled;
  });
  attempt = mine;
  return mine;
}
