/** How far a fling carries on, in seconds of its speed. */
const CARRY = 0.15;

export const within = (page: number, last: number) => {
  'worklet';
  return Math.min(Math.max(page, 0), last);
};

/** The page on which a swipe comes to rest: a neighbour of the one that it began on, at most. Speed is in pages a second. */
export function pageAfterSwipe(from: number, position: number, speed: number, last: number) {
  'worklet';
  const start = Math.round(from);
  const aim = Math.round(position + speed * CARRY);
  return within(Math.min(Math.max(aim, start - 1), start + 1), last);
}
