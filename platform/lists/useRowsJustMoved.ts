import { useState } from 'react';
import { isIOS } from '../device';
import { useHasJustChanged } from '../overlay/useHasJustChanged';
import type { Paging } from './paging';

/** Whether other rows have come to stand where the user may be about to tap. */
export function useRowsJustMoved<Row>(
  rows: readonly Row[],
  keyOf: (row: Row) => unknown,
  { failedPart, isRefreshing }: Paging,
) {
  const [known, setKnown] = useState({ rows, moves: 0 });
  if (known.rows !== rows) {
    // Rows that follow at the end leave the others where they are.
    const hasMoved = rows.some((row, place) => {
      const before = known.rows[place];
      return before !== undefined && keyOf(before) !== keyOf(row);
    });
    setKnown({ rows, moves: known.moves + Number(hasMoved) });
  }
  // A failure is told above the rows, and an iPhone keeps them lower while it refreshes.
  return useHasJustChanged(`${known.moves} ${failedPart === 'list'} ${isIOS && isRefreshing}`);
}
