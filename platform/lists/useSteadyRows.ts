import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { onceLaidOut } from './onceLaidOut';

/** So many pixels below its top a list still looks as it does there, and a hand that scrolls back often stops so. */
const NEARLY_TOP = 20;

interface SeenRow {
  key: string | number;
  index: number;
  /** How far below the upper edge of the list it stands. */
  y: number;
}

/** Where a row begins in all that can be scrolled. */
const startOf = (list: Pick<FlashListRef<unknown>, 'getFirstItemOffset' | 'getLayout'>, index: number) =>
  list.getFirstItemOffset() + (list.getLayout(index)?.y ?? 0);

/**
 * Keeps what is in sight where it stands when rows come or go above it, or when another number of them stands side by
 * side. At its top a list shows what is new. `noteRows` has to hear of every scroll; `held` is the row for which the
 * list has last scrolled by itself.
 */
export function useSteadyRows<Row>(
  view: RefObject<FlashListRef<Row> | null>,
  rows: readonly Row[],
  keyOf: (row: Row) => string | number,
  columns = 1,
) {
  /** What the user has scrolled to; nothing at the top. The first one keeps its place. */
  const seen = useRef<SeenRow[]>([]);
  const drawn = useRef({ rows, columns });
  const [held, setHeld] = useState<SeenRow>();

  const noteRows = () => {
    const list = view.current;
    if (!list) return;
    const offset = list.getAbsoluteLastScrollOffset();
    const { startIndex, endIndex } = list.computeVisibleIndices();
    const inSight = rows.slice(startIndex, endIndex + 1).map((row, place) => ({
      key: keyOf(row),
      index: startIndex + place,
      y: startOf(list, startIndex + place) - offset,
    }));
    // When the list itself has scrolled, the first one stays the same: side by side, another may stand before it now.
    const first = seen.current.slice(0, 1);
    const kept = first.filter(({ index, y }) => Math.abs(startOf(list, index) - offset - y) < 1);
    seen.current = offset < NEARLY_TOP ? [] : [...kept, ...inSight];
  };
  const onDrawn = useEffectEvent(noteRows);

  useLayoutEffect(() => {
    const { rows: oldRows, columns: oldColumns } = drawn.current;
    drawn.current = { rows, columns };
    if (!seen.current.length) return;

    const old = new Set(oldRows.map(keyOf));
    const keys = rows.map(keyOf);
    const stayed = keys.filter(key => old.has(key));
    const left = seen.current
      .filter(({ key }) => keys.includes(key))
      .map(row => ({
        ...row,
        index: keys.indexOf(row.key),
        oldIndex: row.index,
        shift: Math.abs(stayed.indexOf(row.key) - row.index),
      }));
    // A car that alone has gone to the top does not take the list along, however many new ones have come there.
    left.sort((first, second) => first.shift - second.shift);
    seen.current = left;

    const list = view.current;
    const [first] = left;
    if (list && first && (first.index !== first.oldIndex || columns !== oldColumns)) {
      const { index, y } = first;
      setHeld(first);
      void list.scrollToIndex({ index, viewOffset: -y, animated: false });
      // That draws the rows before it shows them, but takes the last one for the end: there may be room below.
      const putBack = () => list.scrollToOffset({ offset: startOf(list, index) - y, animated: false });
      requestAnimationFrame(() => onceLaidOut(putBack));
    }
    // The others may stand elsewhere now.
    requestAnimationFrame(() => onDrawn());
  }, [view, rows, keyOf, columns]);

  return { noteRows, held, isAtTop: () => !seen.current.length };
}
