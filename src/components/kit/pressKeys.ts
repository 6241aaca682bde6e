const PRESSED_BY: Record<string, string[] | undefined> = {
  ' ': ['checkbox', 'radio', 'menuitem', 'menuitemcheckbox', 'option', 'tab'],
  Enter: ['link'],
};

function pressWithKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const roles = PRESSED_BY[event.key];
  if (event.repeat || !roles?.includes(target.role ?? '')) return;
  event.preventDefault();
  target.click();
}

// In browsers the toolkit itself lets the space bar press buttons only, and no key press a link within a sentence.
if (typeof document !== 'undefined') document.addEventListener('keydown', pressWithKey);
