export interface Point {
  x: number;
  y: number;
}

const middle = (a: Point, b: Point) => `${(a.x + b.x) / 2} ${(a.y + b.y) / 2}`;

/** A smooth line through the places that a finger has touched, as path data. */
export function pathOf(stroke: Point[]) {
  const [start, ...others] = stroke;
  if (!start) return '';
  const end = stroke.at(-1)!;
  const curves = others
    .slice(0, -1)
    .map((point, i) => `Q ${point.x} ${point.y} ${middle(point, others[i + 1]!)}`);
  // The end is drawn even where it is the start: a touch without a move leaves a dot.
  return [`M ${start.x} ${start.y}`, ...curves, `L ${end.x + 0.01} ${end.y}`].join(' ');
}
