import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { isDrawnByBrowser } from '../device';
import { isTyping } from '../typing/isTyping';

/**
 * Puts the keyboard's focus on the first thing in a view that takes it: when it opens, and when new content has taken the
 * place of what had the focus. A browser's dialog begins at its close button, and loses the focus with what had it.
 */
export function useFirstFocus(content: unknown, isOn = true) {
  const view = useRef<View>(null);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isOn || !isDrawnByBrowser || !element) return;
    // The keys that were meant for the field must not press what would get the focus.
    if (isTyping() || element.closest('[aria-modal]')?.contains(document.activeElement)) return;
    for (const candidate of Array.from(element.querySelectorAll<HTMLElement>('*'))) {
      candidate.focus();
      if (document.activeElement === candidate) return;
    }
  }, [content, isOn]);
  return view;
}
