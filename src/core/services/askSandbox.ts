import type { SocialProof } from './googleSignIn';
import { isSandbox } from './sandbox';

const EMAIL = 'dealer@sandbox.example';

/**
 * The providers' phone SDKs have no browser side. In a sandbox build this dialog takes the place of their page, and the
 * local back end takes its answer for a proof. Null when it was cancelled.
 */
export async function askSandbox(provider: string): Promise<SocialProof | null> {
  if (!isSandbox) return null;

  const dialog = document.createElement('dialog');
  dialog.dir = 'ltr';
  dialog.style.cssText = 'width: 280px; padding: 24px; border: 0; border-radius: 16px; font: 16px system-ui';
  const button = 'width: 100%; height: 44px; margin-top: 12px; font: inherit';
  dialog.innerHTML = `
    <form method="dialog">
      <b>${provider} (sandbox)</b>
      <button style="${button}" value="${EMAIL}">${EMAIL}</button>
      <button style="${button}">Cancel</button>
    </form>`;

  document.body.append(dialog);
  dialog.showModal();
  await new Promise(resolve => dialog.addEventListener('close', resolve));
  dialog.remove();
  return dialog.returnValue ? { email: EMAIL, accessToken: `sandbox-${provider}` } : null;
}
