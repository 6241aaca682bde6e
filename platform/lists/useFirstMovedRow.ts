import { useState } from 'react';
import { isIOS } from '../device';
import { useHasJustChanged } from '../overlay/useHasJustChanged';
import type { Paging } from './paging';

/** From this place on, other rows have just come to stand where the user may be about to tap. */
export function useFirstMovedRow<Row>(
  rows: readonly Row[],
  keyOf: (row: Row) => unknown,
  { failedPart, isRefreshing }: Paging,
) {
  const [last, setLast] = useState({ rows, moves: 0, firstMoved: 0 });
  const haveJustMoved = useHasJustChanged(last.moves);
  if (last.rows !== rows) {
    const isOther = (row: Row, place: number) =>
      place < last.rows.length && keyOf(last.rows[place]!) !== keyOf(row);
    const firstMoved = rows.findIndex(isOther);
    // Rows that follow at the end leave the others where they are.
    if (firstMoved < 0) setLast({ ...last, rows });
    else {
      const isLater = haveJustMoved && last.firstMoved < firstMoved;
      setLast({ rows, moves: last.moves + 1, firstMoved: isLater ? last.firstMoved : firstMoved });
    }
  }
  // A failure is told above the rows, and an iPhone keeps them lower while it refreshes.
  const areLowered = useHasJustChanged(`${failedPart === 'list'} ${isIOS && isRefreshing}`);
  if (areLowered) return 0;
  return haveJustMoved ? last.firstMoved : Infinity;
}
