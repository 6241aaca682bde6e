import { isConnected, isSomebodySignedIn } from './connection';

/** "unreached": the network failed it, so that it is worth another try by itself. */
export type SignInOutcome = 'done' | 'refused' | 'unreached';

type SignIn = () => Promise<SignInOutcome>;

let signIn: SignIn = async () => 'done';
let attempt: Promise<SignInOutcome> | undefined;
let outcome: SignInOutcome | undefined;

/** Leaves the sign-in to the first listener, unless the database is open already: most starts of the app never need it. */
export async function signInOnDemand(next: SignIn) {
  signIn = next;
  attempt = undefined;
  outcome = undefined;
  if (isConnected()) await settleSignIn();
}

/**
 * Resolves once whoever signed on to the auctions last is signed in to the database too, or was refused. When the
 * network has failed it, the next call tries again.
 */
export function settleSignIn(): Promise<SignInOutcome> {
  if (attempt) return attempt;
  const mine = signIn().then(result => {
    // A newer sign-on has taken its place, and has brought it to nothing.
    if (attempt !== mine) return settleSignIn();
    outcome = result;
    if (result === 'unreached') attempt = undefined;
    return result;
  });
  attempt = mine;
  return mine;
}

/**
 * The sign-in was refused, or the vendor has ended it since, as it does when the account changes. Only another sign-on to
 * the auctions brings new credentials.
 */
export const needsNewCredentials = () =>
  outcome === 'refused' || (outcome === 'done' && !isSomebodySignedIn());
