import { isSandbox } from './sandbox';
import { askSandbox } from './sandboxDialog';

export const isAvailable = () => isSandbox;

let email: string | null = null;

export async function logIn() {
  const proof = await askSandbox('Facebook');
  email = proof?.email ?? null;
  return proof?.accessToken ?? null;
}

export const fetchEmail = async (_accessToken: string) => email;
