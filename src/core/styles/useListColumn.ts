import { useIsLargeLayout, useWindowSizes } from '#/core/windowSize';
import { column } from './column';

const narrow = column(720);
const wide = column(1152);

/** Keeps a list, and what stands above it, no wider than its rows need. Beyond that the window shows margins. */
export const useListColumn = () => (useIsLargeLayout() ? wide : narrow);

/** For a list inside a card of that width: it reaches the window's edges, so that the margins scroll as well. */
export const useListReach = () => ({ flex: 1, width: useWindowSizes().width, alignSelf: 'center' }) as const;

/** What the rows of such a list keep clear of the card's edges. */
export const cardPadding = { paddingHorizontal: 16 } as const;
