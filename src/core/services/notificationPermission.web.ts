import { isSandbox } from './sandbox';
import { showSandboxDialog } from './sandboxDialog';

// The web build has no notifications. In the phone preview the browser's storage stands in for the system.
const DENIED = 'system-denies-notifications';

const isAllowed = () => isSandbox && !localStorage.getItem(DENIED);

export const checkNotificationPermission = async () => isAllowed();

/** In a sandbox build this dialog takes the place of the app's page in the system's settings. */
export async function openSystemSettings() {
  if (!isSandbox) return;

  const dialog = await showSandboxDialog(
    'System settings',
    `<label><input type="checkbox" ${isAllowed() ? 'checked' : ''}> Allow notifications</label>
     <button>Back to the app</button>`,
  );
  if (dialog.querySelector('input')?.checked) localStorage.removeItem(DENIED);
  else localStorage.setItem(DENIED, 'yes');
  // This is how the app hears that it is in front again.
  document.dispatchEvent(new Event('visibilitychange'));
}
