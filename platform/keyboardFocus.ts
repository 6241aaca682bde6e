let isByKeyboard = false;

if (typeof document !== 'undefined') {
  document.addEventListener('keydown', () => (isByKeyboard = true), true);
  document.addEventListener('pointerdown', () => (isByKeyboard = false), true);
}

/** Whether the focus last moved by keyboard; only then a browser shows where it is. */
export const isFocusByKeyboard = () => isByKeyboard;
