export interface Scroll {
  /** Selects the rows. */
  rows: string;
  /** Pixels, or to the end of the list. */
  distance?: number;
  /** Measuring the rows takes time of its own. */
  looksForBlanks: boolean;
}

/** Runs in the page: scrolls a list as fast as a flick does, and counts the frames that were late or had a blank place. */
export async function scrollThrough({ rows, distance = Infinity, looksForBlanks }: Scroll) {
  const SPEED = 4000;
  const LATE = 1.5 * (1000 / 60);
  /** More than lies between two rows. */
  const GAP = 32;
  /** The footer and the room below the last row. */
  const TAIL = 200;

  const boxes = () =>
    Array.from(document.querySelectorAll(rows), row => row.getBoundingClientRect())
      .filter(({ height }) => height > 0)
      .sort((first, second) => first.top - second.top);
  let scroller = Array.from(document.querySelectorAll(rows)).find(row => row.checkVisibility())!;
  while (
    scroller.scrollHeight <= scroller.clientHeight ||
    !/auto|scroll/.test(getComputedStyle(scroller).overflowY)
  ) {
    scroller = scroller.parentElement!;
  }
  const first = boxes();
  const rowHeight = (first.at(-1)!.top - first[0]!.top) / (first.length - 1);
  const head = first[0]!.top - scroller.getBoundingClientRect().top;

  const hasBlank = () => {
    const { top, bottom } = scroller.getBoundingClientRect();
    const end = Math.min(bottom, top + scroller.scrollHeight - scroller.scrollTop - TAIL);
    let covered = Math.max(top, top + head - scroller.scrollTop);
    for (const box of boxes()) if (box.top - covered <= GAP) covered = Math.max(covered, box.bottom);
    return end - covered > GAP;
  };

  const count = { frames: 0, late: 0, blank: 0 };
  let waited = 0;
  let last = await new Promise<number>(requestAnimationFrame);
  // The next page takes the back end a moment: only a list that stays at its end has ended.
  while (waited < 120 && scroller.scrollTop < distance) {
    const now = await new Promise<number>(requestAnimationFrame);
    const before = scroller.scrollTop;
    scroller.scrollTop += (SPEED * Math.min(now - last, 50)) / 1000;
    const isMoving = scroller.scrollTop > before;
    waited = isMoving ? 0 : waited + 1;
    if (isMoving) {
      count.frames += 1;
      if (now - last > LATE) count.late += 1;
      if (looksForBlanks && hasBlank()) count.blank += 1;
    }
    last = now;
  }
  return { ...count, rows: scroller.scrollTop / rowHeight };
}
