import { sandboxProof } from './sandboxProof';

let signedIn = false;

export async function signIn() {
  const proof = sandboxProof('google');
  signedIn = proof !== null;
  return proof;
}

export const isSignedIn = () => signedIn;

export async function signOut() {
  signedIn = false;
}
