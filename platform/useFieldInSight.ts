import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, TextInput, type View } from 'react-native';
import { isDrawnByBrowser, isIOS } from './device';
import { isTyping } from './typing/isTyping';

/** Between the field in use and the lower edge. */
const MARGIN = 16;

/**
 * Props for a scrolling page above the keyboard. iOS leaves a field that the keyboard covers where it is, and a browser
 * looks for it only once, before the page has taken its new shape; this brings it back.
 */
export function useFieldInSight() {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null!);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (isDrawnByBrowser && isTyping()) document.activeElement!.scrollIntoView({ block: 'nearest' });
    if (isDrawnByBrowser || !isIOS) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_left, top, _width, height) => {
      const y = top + height + MARGIN - nativeEvent.layout.height;
      if (y > 0) page.current?.scrollTo({ y });
    });
  };

  return { ref: page, innerViewRef: content, onLayout };
}
