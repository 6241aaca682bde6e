import { useIsLargeLayout } from '#/core/windowSize';
import { column } from './column';

const narrow = column(720);
const wide = column(1152);

/** Keeps a list, and what stands above it, no wider than its rows need. Beyond that the window shows margins. */
export const useListColumn = () => (useIsLargeLayout() ? wide : narrow);
