import { sandboxProof } from './sandboxProof';

export const logIn = async () => sandboxProof('facebook')?.accessToken ?? null;

export const fetchEmail = async (_accessToken: string) => sandboxProof('facebook')?.email ?? null;
