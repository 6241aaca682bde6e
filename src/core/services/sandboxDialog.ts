import type { SocialProof } from './googleSignIn';
import { isSandbox } from './sandbox';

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

/** A plain dialog of the browser, in the place of a page that only a phone has. Resolves once it was closed. */
export async function showSandboxDialog(title: string, controls: string) {
  const dialog = document.createElement('dialog');
  dialog.dir = 'ltr';
  dialog.style.cssText = 'width: 280px; padding: 24px; border: 0; border-radius: 16px; font: 16px system-ui';
  dialog.innerHTML = `
    <form method="dialog" style="display: grid; gap: 12px">
      <b>${title} (sandbox)</b>
      ${controls.replaceAll('<button', '<button style="height: 44px; font: inherit"')}
    </form>`;

  document.body.append(dialog);
  dialog.showModal();
  await new Promise(resolve => dialog.addEventListener('close', resolve));
  dialog.remove();
  return dialog;
}
