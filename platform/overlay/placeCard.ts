export interface Size {
  width: number;
  height: number;
}
/** Counted from the start edge, so that it holds in a mirrored layout as well. */
export interface Box extends Size {
  start: number;
  top: number;
}

export interface Wish {
  side?: 'above' | 'below';
  align?: 'start' | 'center';
  gap?: number;
}

/** Cards keep this far from the edges of the window. */
const EDGE = 8;

const within = (value: number, length: number, room: number) =>
  Math.max(EDGE, Math.min(value, room - EDGE - length));

/** Where a card goes beside its anchor: on the other side where the wished one has no room, and never outside. */
export function placeCard(anchor: Box, card: Size, window: Size, wish: Wish = {}) {
  const { side = 'below', align = 'start', gap = 4 } = wish;
  const above = anchor.top - gap - card.height;
  const below = anchor.top + anchor.height + gap;
  const fits = { above: above >= EDGE, below: below + card.height <= window.height - EDGE };
  const other = side === 'above' ? 'below' : 'above';
  const chosen = !fits[side] && fits[other] ? other : side;
  const start = align === 'start' ? anchor.start : anchor.start + (anchor.width - card.width) / 2;
  return {
    side: chosen,
    start: within(start, card.width, window.width),
    top: within(chosen === 'above' ? above : below, card.height, window.height),
  };
}
