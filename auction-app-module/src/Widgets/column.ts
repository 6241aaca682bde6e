import { isDrawnByBrowser } from '@sellvane/platform/device';
import { createContext, use } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_CONTENT_WIDTH, useCardRow } from '../Helpers/window';

/** Whether the screen's frame has room for two cards in a row. */
export const CardsContext = createContext(false);

/** How far the window goes on at each side of a frame's column. */
export function useBesideColumn(isWide = false) {
  const { width } = useWindowDimensions();
  const { left, right } = useSafeAreaInsets();
  const { rowWidth } = useCardRow();
  return Math.max(left, right, (width - (isWide ? rowWidth : MAX_CONTENT_WIDTH)) / 2);
}

/**
 * For what scrolls: `reach` takes it to the edges of the window, so that a wheel or a finger beside the column moves it
 * too, and `column` keeps its content where it was. A browser's scrollbars may take up room in the margin at its end.
 */
export function useColumn() {
  const { width } = useWindowDimensions();
  const beside = useBesideColumn(use(CardsContext));
  return {
    reach: { marginHorizontal: -beside },
    column: {
      marginStart: beside,
      marginEnd: isDrawnByBrowser ? undefined : beside,
      maxWidth: width - 2 * beside,
    },
  };
}
