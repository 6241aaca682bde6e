import { isRTL } from '@sellvane/platform/mirror';
import type { ViewProps } from 'react-native';

interface KeyPress {
  key: string;
  ctrlKey: boolean;
  metaKey: boolean;
  altKey: boolean;
  currentTarget: HTMLElement;
  preventDefault: () => void;
}

const CHOICES = ['option', 'menuitem', 'menuitemcheckbox', 'tab']
  .map(role => `[role="${role}"]:not([aria-disabled="true"])`)
  .join();

const steps: Record<string, number> = {
  ArrowDown: 1,
  ArrowUp: -1,
  ArrowRight: isRTL ? -1 : 1,
  ArrowLeft: isRTL ? 1 : -1,
};

function onKeyDown(event: KeyPress) {
  const choices = Array.from(event.currentTarget.querySelectorAll<HTMLElement>(CHOICES));
  const current = choices.indexOf(document.activeElement as HTMLElement);

  // Shortcuts, and what is typed into a field of the list, are not meant for it.
  if (event.ctrlKey || event.metaKey || event.altKey) return;
  if (current < 0 && event.key !== 'ArrowDown') return;

  const next = () => {
    if (event.key === 'Home') return choices[0];
    if (event.key === 'End') return choices.at(-1);
    const step = steps[event.key];
    if (step) return choices.at((current + step + choices.length) % choices.length);
    if (event.key.length > 1 || event.key === ' ') return;
    const letter = event.key.toLowerCase();
    return [...choices.slice(current + 1), ...choices].find(choice =>
      choice.textContent.trim().toLowerCase().startsWith(letter),
    );
  };

  const choice = next();
  if (!choice) return;
  event.preventDefault();
  choice.focus();
}

/** In browsers, arrow keys and first letters move the focus among the choices of a list. */
export const choiceKeys = { onKeyDown } as ViewProps;
