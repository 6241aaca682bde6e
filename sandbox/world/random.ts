/** A small seeded generator (mulberry32): the same seed gives the same world at every start. */
export type Random = ReturnType<typeof makeRandom>;

/**
 * All methods draw from one `state`, so an added or moved call changes every later result of the
 * same generator.
 */
export function makeRandom(seed: number) {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    // `>>> 0` makes the number unsigned; the division then gives at least 0 and less than 1.
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  const whole = (least: number, most: number) => least + Math.floor(next() * (most - least + 1));
  return {
    next,
    whole,
    chance: (share: number) => next() < share,
    pick: <T>(list: readonly T[]): T => list[whole(0, list.length - 1)]!,
    /** Picks by weight: `weighted({ live: 8, paused: 1 })`. */
    weighted: <T extends string>(weights: Record<T, number>): T => {
      // With `{ live: 8, paused: 1 }` a draw of 0.95 gives 8.55: `live` leaves 0.55, `paused` goes
      // below zero and wins. A weight of 0 cannot win in the loop.
      const entries = Object.entries<number>(weights) as [T, number][];
      let left = next() * entries.reduce((sum, [, weight]) => sum + weight, 0);
      for (const [value, weight] of entries) if ((left -= weight) < 0) return value;
      return entries[entries.length - 1]![0];
    },
    uuid: () => {
      const digits = Array.from({ length: 32 }, () => whole(0, 15).toString(16));
      digits[12] = '4';
      digits[16] = '89ab'[whole(0, 3)]!;
      const text = digits.join('');
      return [
        text.slice(0, 8),
        text.slice(8, 12),
        text.slice(12, 16),
        text.slice(16, 20),
        text.slice(20),
      ].join('-');
    },
  };
}
