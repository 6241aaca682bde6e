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
