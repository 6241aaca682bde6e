import { isSandbox } from './sandbox';
import { askSandbox } from './sandboxDialog';

export const isAvailable = () => isSandbox;

let signedIn = false;

export async function signIn() {
  const proof = await askSandbox('Google');
  signedIn = proof !== null;
  return proof;
}

export const isSignedIn = () => signedIn;

export async function signOut() {
  signedIn = false;
}
