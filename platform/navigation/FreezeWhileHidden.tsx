import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { isDrawnByBrowser } from '../device';
import { isFocusByKeyboard } from '../keyboardFocus';
import { GROUND, useTopLayer } from '../overlay/layers';
import { Freeze } from './Freeze';

/** Phones freeze hidden screens themselves. A browser would go on drawing them, and a list drawn while hidden loses its place. */
function FreezeWhileHidden({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  useReturnOfFocus(isFocused);
  useEffect(() => {
    if (isFocused) reportPlaces();
  }, [isFocused]);

  // A sheet that is still leaving would stay for good, over the next screen.
  const isClear = useTopLayer() === GROUND;
  const [isFrozen, setFrozen] = useState(false);
  const mustFreeze = !isFocused && (isFrozen || isClear);
  if (mustFreeze !== isFrozen) setFrozen(mustFreeze);

  return <Freeze freeze={mustFreeze}>{children}</Freeze>;
}

/** A hidden element loses the focus, and the keyboard would start again at the top of the screen. */
function useReturnOfFocus(isFocused: boolean) {
  const left = useRef<Element>(null);
  useLayoutEffect(() => {
    if (!isFocused) return;
    return () => {
      left.current = document.activeElement;
    };
  }, [isFocused]);
  useEffect(() => {
    const isFree = document.activeElement === document.body;
    if (isFocused && isFree && isFocusByKeyboard()) {
      (left.current as HTMLElement | null)?.focus({ preventScroll: true });
    }
  }, [isFocused]);
}

const scrollers = new Set<Element>();
if (isDrawnByBrowser) {
  document.addEventListener('scroll', ({ target }) => scrollers.add(target as Element), { capture: true });
}

/** A hidden scroller reports nothing, so its last move may have gone unheard by the header or list that follows it. */
function reportPlaces() {
  for (const scroller of scrollers) {
    if (scroller.isConnected) scroller.dispatchEvent(new Event('scroll'));
    else scrollers.delete(scroller);
  }
}

/** Whether the navigators freeze hidden screens themselves. */
export const freezeOnBlur = !isDrawnByBrowser;

export const freezeWhileHidden = isDrawnByBrowser
  ? ({ children }: { children: ReactElement }) => <FreezeWhileHidden>{children}</FreezeWhileHidden>
  : undefined;
