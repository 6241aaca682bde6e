import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Whether a strip that scrolls sideways is wider than its window, so that its contents can move. `measure` is for the scroller. */
export function useOverflow() {
  const [{ strip, window }, setWidths] = useState({ strip: 0, window: 0 });
  return {
    overflows: strip > window,
    measure: {
      onContentSizeChange: (width: number) => setWidths(widths => ({ ...widths, strip: width })),
      onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        setWidths(widths => ({ ...widths, window: layout.width })),
    },
  };
}
