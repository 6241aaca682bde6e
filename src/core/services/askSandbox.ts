import type { SocialProof } from './googleSignIn';
import { isSandbox } from './sandbox';
import { showSandboxDialog } from './sandboxDialog';

const EMAIL = 'dealer@sandbox.example';

/**
 * The providers' phone SDKs have no browser side. In a sandbox build this dialog takes the place of their page, and the
 * local back end takes its answer for a proof. Null when it was cancelled.
 */
export async function askSandbox(provider: string): Promise<SocialProof | null> {
  if (!isSandbox) return null;

  const dialog = await showSandboxDialog(
    provider,
    `<button value="${EMAIL}">${EMAIL}</button><button>Cancel</button>`,
  );
  return dialog.returnValue ? { email: EMAIL, accessToken: `sandbox-${provider}` } : null;
}
