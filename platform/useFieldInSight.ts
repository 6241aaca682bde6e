import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, TextInput, type View } from 'react-native';
import { isIOS } from './device';

/** Between the field in use and the lower edge. */
const MARGIN = 16;

/** Props for a scrolling page above the keyboard. iOS leaves a field that the keyboard covers where it is; this brings it back. */
export function useFieldInSight() {
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null!);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isIOS) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_left, top, _width, height) => {
      const y = top + height + MARGIN - nativeEvent.layout.height;
      if (y > 0) page.current?.scrollTo({ y });
    });
  };

  return { ref: page, innerViewRef: content, onLayout };
}
