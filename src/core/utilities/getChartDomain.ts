/** The y-axis range of a graph, with room above and below its values. */
export function getChartDomain(lowest: number, highest: number): [number, number] {
  const middle = Math.floor((lowest + highest) / 2);
  const half = 2 * Math.floor((highest - lowest) / 2);
  // Rounded down twice, values that differ by one would have no room at all.
  return [Math.max(middle - half, 0), Math.max(middle + half, highest)];
}
