import { sandboxProof } from './sandboxProof';

export const signIn = async () => sandboxProof('apple');
