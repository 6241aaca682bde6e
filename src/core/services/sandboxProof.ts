import type { SocialProof } from './googleSignIn';
import { isSandbox } from './sandbox';

/** The providers' phone SDKs have no browser side. The local back end takes this in place of their proofs. */
export const sandboxProof = (provider: string): SocialProof | null =>
  isSandbox ? { email: 'dealer@sandbox.example', accessToken: `sandbox-${provider}` } : null;
