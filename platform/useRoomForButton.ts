import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** What a field with its label needs, and a main button under it. */
const ENOUGH = 200;

/**
 * Whether a form's main button can stay in sight under the fields. It cannot while the keyboard is open on a phone that
 * lies on its side: then it scrolls with them. `onLayout` goes to the view that the keyboard makes smaller.
 */
export function useRoomForButton() {
  const [hasRoom, setHasRoom] = useState(true);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A hidden screen has no height.
    if (layout.height) setHasRoom(layout.height >= ENOUGH);
  };
  return { hasRoom, onLayout };
}
