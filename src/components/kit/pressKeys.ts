const PRESSED_BY: Record<string, string[] | undefined> = {
  ' ': ['checkbox', 'radio', 'menuitem', 'menuitemcheckbox', 'option', 'switch', 'tab'],
  Enter: ['link'],
};

function pressWithKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const roles = PRESSED_BY[event.key];
  // The toolkit's own switch is an input, which knows its keys.
  if (event.repeat || !roles?.includes(target.role ?? '') || target.matches('input')) return;
  event.preventDefault();
  target.click();
}

/** A browser presses a button again and again while Enter is held, and so whatever the first press has opened. */
function pressOnce(event: KeyboardEvent) {
  const isButton = (event.target as HTMLElement).matches('button, a');
  if (event.repeat && event.key === 'Enter' && isButton) event.preventDefault();
}

if (typeof document !== 'undefined') {
  // In browsers the toolkit itself lets the space bar press buttons only, and no key press a link within a sentence.
  document.addEventListener('keydown', pressWithKey);
  // On its way down: buttons let no key press out.
  document.addEventListener('keydown', pressOnce, true);
}
