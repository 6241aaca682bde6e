import type { Range } from '../../Records/FilterField';

/** The range after the user leaves a field. A number out of bounds frees that end, a minimum above the maximum both. */
export function rangeAfterEntry(
  end: 0 | 1,
  typed: number | undefined,
  range: Range,
  [min, max]: Range,
): Range {
  const withEnd = (value: number): Range => (end === 0 ? [value, range[1]] : [range[0], value]);
  if (typed === undefined || typed < min || typed > max) return withEnd(end === 0 ? min : max);
  const [lower, upper] = withEnd(typed);
  return lower > upper ? [min, max] : [lower, upper];
}
