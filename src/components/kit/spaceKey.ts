const PRESSED_BY_SPACE = ['checkbox', 'radio', 'menuitem', 'option', 'tab'];

function pressWithSpace(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  if (event.key !== ' ' || event.repeat || !PRESSED_BY_SPACE.includes(target.role ?? '')) return;
  event.preventDefault();
  target.click();
}

// In browsers the toolkit itself lets the space bar press buttons only.
if (typeof document !== 'undefined') document.addEventListener('keydown', pressWithSpace);
