import { isTyping } from './typing/isTyping';

/** Whoever has not typed for so long, in milliseconds, has looked up. */
const PAUSE = 1000;

/** The browser names the button itself, and any Space or Enter presses it: also one that was meant for a field. */
export async function showAlert(title: string, message: string) {
  if (isTyping()) await typingPaused();
  window.alert(`${title}\n\n${message}`);
}

const typingPaused = () =>
  new Promise<void>(resolve => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(end, PAUSE);
    };
    const end = () => {
      document.removeEventListener('keydown', wait, true);
      resolve();
    };
    document.addEventListener('keydown', wait, true);
    wait();
  });
