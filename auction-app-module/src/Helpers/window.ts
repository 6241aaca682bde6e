import { Dimensions, useWindowDimensions } from 'react-native';

/** In a wide window the screens stand in a column of this width. */
export const MAX_CONTENT_WIDTH = 720;

/** The width that a screen has for its content. It follows a resize. */
export const useContentWidth = () => Math.min(useWindowDimensions().width, MAX_CONTENT_WIDTH);

/** Lists of cards have two in a row from this width of the window on, as the dealer's own lists do. */
const LARGE_WINDOW = 1280;
const TWO_CARDS = 1152;

/** How cards stand in the window: how many in a row, and how wide the row is at most. */
export function useCardRow() {
  const isLarge = useWindowDimensions().width >= LARGE_WINDOW;
  return isLarge ? { cardsInRow: 2, rowWidth: TWO_CARDS } : { cardsInRow: 1, rowWidth: MAX_CONTENT_WIDTH };
}

// The window's size at this moment. What draws with it takes a hook, to be drawn anew.
export const getScreenWidth = () => Dimensions.get('window').width;
export const getScreenHeight = () => Dimensions.get('window').height;

/** @public */
export function getBottomSheetDynamicHeight(rowCount: number, windowHeight = getScreenHeight()) {
  const rowsHeight = rowCount * 40;
  return rowsHeight >= windowHeight ? windowHeight / 1.5 : rowsHeight + 100;
}
