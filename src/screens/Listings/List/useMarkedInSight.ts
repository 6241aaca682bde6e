import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import type { Listing } from '#/features/listings';

/**
 * Brings a car that was just marked into sight: the panel with the products takes the lower part of the list. At the top
 * of the list the car can also be seen above the sheet that asks for the credits.
 */
export function useMarkedInSight(listings: Listing[]) {
  const list = useRef<FlashListRef<Listing>>(null);
  const marked = useRef(new Set<string>());

  useEffect(() => {
    const before = marked.current;
    marked.current = new Set(listings.filter(({ isSelected }) => isSelected).map(({ id }) => id));
    // When all are marked at once, the list stays where it is.
    if (marked.current.size !== before.size + 1) return;
    const place = listings.findIndex(({ id, isSelected }) => isSelected && !before.has(id));
    // Android scrolls first, and makes room for the panel afterwards.
    const frame = requestAnimationFrame(() => list.current && showRow(list.current, place));
    return () => cancelAnimationFrame(frame);
  }, [listings]);

  return list;
}

function showRow(list: FlashListRef<Listing>, place: number) {
  const { y, height } = list.getLayout(place)!;
  const top = list.getAbsoluteLastScrollOffset();
  const isWhole = y >= top && y + height <= top + list.getWindowSize().height;
  if (!isWhole) list.scrollToOffset({ offset: y, animated: true });
}
