import { useIsLargeLayout } from '#/core/windowSize';

const column = { width: '100%', alignSelf: 'center' } as const;
const narrow = { ...column, maxWidth: 720 } as const;
const wide = { ...column, maxWidth: 1152 } as const;

/** Keeps a list, and what stands above it, no wider than its rows need. Beyond that the window shows margins. */
export const useListColumn = () => (useIsLargeLayout() ? wide : narrow);
