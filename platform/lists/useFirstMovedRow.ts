import { isIOS } from '../device';
import { useAimedAt, useHasJustChanged } from '../overlay/aimedAt';
import type { Paging } from './paging';

/** From this place on, other rows have just come to stand where the user may be about to tap. */
export function useFirstMovedRow<Row>(
  rows: readonly Row[],
  keyOf: (row: Row) => unknown,
  { failedPart, isRefreshing }: Paging,
  held: unknown,
) {
  const before = useAimedAt(rows);
  // When the list has scrolled to hold a row in its place, those above have come down.
  const isHeldAnew = useAimedAt(held) !== held;
  // A failure is told above the rows, and an iPhone keeps them lower while it refreshes.
  const areLowered = useHasJustChanged(`${failedPart === 'list'} ${isIOS && isRefreshing}`);
  if (isHeldAnew || areLowered) return 0;
  const firstMoved = before.findIndex(
    (row, place) => place < rows.length && keyOf(rows[place]!) !== keyOf(row),
  );
  return firstMoved < 0 ? Infinity : firstMoved;
}
