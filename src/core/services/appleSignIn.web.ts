import { isSandbox } from './sandbox';
import { askSandbox } from './sandboxDialog';

export const isAvailable = () => isSandbox;

/** As on Android, where Apple's page tells no address. */
export async function signIn() {
  const proof = await askSandbox('Apple');
  return proof && { ...proof, email: '' };
}

export const isAuthorized = async () => true;
