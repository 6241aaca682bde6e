const isStructured = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Compares records and lists by what they hold, everything else by identity. */
export function deepEqual(one: unknown, other: unknown): boolean {
  if (!isStructured(one) || !isStructured(other) || Array.isArray(one) !== Array.isArray(other)) {
    return one === other;
  }
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every(key => Object.hasOwn(other, key) && deepEqual(one[key], other[key]))
  );
}
