import { NavigationContext } from '@react-navigation/native';
import { createListeners } from '@sellvane/platform/createListeners';
import {
  type ReactElement,
  type ReactNode,
  use,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';

interface HeaderParts {
  title?: string;
  left?: ReactElement;
  right?: ReactElement;
  /** Milliseconds until they show. */
  delay?: number;
}

/**
 * What the header of this page shows beside what its navigator has given it. A page in a dialog or a panel has no
 * header, and nothing happens.
 *
 *     useHeader({ title: fullName, right: <ContactButton onPress={openSheet} /> });
 */
export function useHeader({ title, left, right, delay }: HeaderParts) {
  const navigation = use(NavigationContext);
  const [leftSlot] = useState(createSlot);
  const [rightSlot] = useState(createSlot);
  useLayoutEffect(() => {
    leftSlot.fill(left);
    rightSlot.fill(right);
  });

  const hasLeft = left !== undefined;
  const hasRight = right !== undefined;
  useLayoutEffect(() => {
    const show = () =>
      navigation?.setOptions({
        ...(title !== undefined && { headerTitle: title }),
        ...(hasLeft && { headerLeft: () => <leftSlot.Slot /> }),
        ...(hasRight && { headerRight: () => <rightSlot.Slot /> }),
      });
    if (!delay) return show();
    const timer = setTimeout(show, delay);
    return () => clearTimeout(timer);
  }, [navigation, title, hasLeft, hasRight, delay, leftSlot, rightSlot]);
}

/** Setting a header's options draws its page again. So they are set once, and a button in them changes by itself. */
function createSlot() {
  const listeners = createListeners();
  let content: ReactNode;
  const read = () => content;
  return {
    fill: (next: ReactNode) => {
      content = next;
      listeners.notify();
    },
    Slot: () => useSyncExternalStore(listeners.subscribe, read, read),
  };
}
