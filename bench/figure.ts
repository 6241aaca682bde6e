/** What was measured, and the most that it may be. */
export interface Figure {
  name: string;
  value: number;
  unit: string;
  /** The same of the bare app. With it, the limit is a multiple of it. */
  reference?: number;
  limit: number;
}

export const median = (values: number[]) => {
  const sorted = [...values].sort((first, second) => first - second);
  const middle = (sorted.length - 1) / 2;
  return (sorted[Math.floor(middle)]! + sorted[Math.ceil(middle)]!) / 2;
};

/** Prints the figure, and says whether it keeps its limit. */
export function print({ name, value, unit, reference, limit }: Figure) {
  const written = (number: number) => `${Number(number.toPrecision(3))} ${unit}`.trim();
  const isKept = (reference === undefined ? value : value / reference) <= limit;
  const figures =
    reference === undefined
      ? `${written(value)} (at most ${written(limit)})`
      : `${written(value)} against ${written(reference)}: ${(value / reference).toFixed(2)} (at most ${limit})`;
  console.log(`${isKept ? '✔' : '✘'} ${name}: ${figures}${isKept ? '' : '  MISSED'}`);
  return isKept;
}
