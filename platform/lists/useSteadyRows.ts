import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useLayoutEffect, useRef } from 'react';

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
 * side. At its very top a list shows what is new. Returns what has to hear of every scroll.
 */
export function useSteadyRows<Row>(
  view: RefObject<FlashListRef<Row> | null>,
  rows: readonly Row[],
  keyOf: (row: Row) => string | number,
  columns = 1,
) {
  /** What the user has scrolled to. The first one keeps its place. */
  const seen = useRef<SeenRow[]>([]);
  const drawnColumns = useRef(columns);

  useLayoutEffect(() => {
    const places = new Map(rows.map((row, index) => [keyOf(row), index]));
    const left = seen.current.flatMap(row => {
      const index = places.get(row.key);
      return index === undefined ? [] : { ...row, index, shift: Math.abs(index - row.index) };
    });
    // A car that alone has gone to the top does not take the list along.
    left.sort((first, second) => first.shift - second.shift);
    seen.current = left;
    const isSplitAnew = columns !== drawnColumns.current;
    drawnColumns.current = columns;

    const list = view.current;
    const [first] = left;
    if (!list || !first || !(first.shift || isSplitAnew)) return;
    const { index, y } = first;
    void list.scrollToIndex({ index, viewOffset: -y, animated: false });
    // That draws the rows before it shows them, but takes the last one for the end: there may be room below.
    requestAnimationFrame(() => list.scrollToOffset({ offset: startOf(list, index) - y, animated: false }));
  }, [view, rows, keyOf, columns]);

  return () => {
    const list = view.current;
    if (!list) return;
    const offset = list.getAbsoluteLastScrollOffset();
    // Android tells fractions of a pixel: the last step to the top may be less than one.
    const isAtTop = offset < 1;
    const [first] = seen.current;
    // The list itself has scrolled: side by side, another row may have become the first.
    if (!isAtTop && first && Math.abs(startOf(list, first.index) - offset - first.y) < 1) return;
    const { startIndex, endIndex } = list.computeVisibleIndices();
    const inSight = isAtTop ? [] : rows.slice(startIndex, endIndex + 1);
    seen.current = inSight.map((row, place) => ({
      key: keyOf(row),
      index: startIndex + place,
      y: startOf(list, startIndex + place) - offset,
    }));
  };
}
