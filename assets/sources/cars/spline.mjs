/** A smooth line through the points; a point with a third value keeps its corner. */
export function through(points, { closed = false, steps = 12 } = {}) {
  // On a closed line the index wraps, so with four points at(-1) is points[3] and at(5) is
  // points[1]. On an open line it is clamped, so the end points stand in for the neighbours they
  // lack.
  const at = i => {
    const n = points.length;
    return closed ? points[(i + n) % n] : points[Math.min(Math.max(i, 0), n - 1)];
  };
  const out = [];
  const last = closed ? points.length : points.length - 1;
  for (let i = 0; i < last; i++) {
    const [p1, p2] = [at(i), at(i + 1)];
    // A corner point serves as its own outer neighbour. The gap to it then falls to the 1e-4
    // floor, below the 1e-3 test in `tangent`, and the curve leaves or enters the corner along the
    // straight chord.
    const p0 = p1[2] ? p1 : at(i - 1);
    const p3 = p2[2] ? p2 : at(i + 2);
    // The square root of the distance, so points 4 apart have a gap of 2; this spaces the knots as
    // in a centripetal Catmull-Rom curve. The floor keeps coinciding points from dividing by zero.
    const gap = (a, b) => Math.max(Math.hypot(a[0] - b[0], a[1] - b[1]) ** 0.5, 1e-4);
    const [d1, d2, d3] = [gap(p0, p1), gap(p1, p2), gap(p2, p3)];
    const tangent = k => {
      // The slopes at p1 and p2, multiplied by d2 so that they fit a parameter that runs from 0 to
      // 1 between these two points.
      const m1 =
        d1 < 1e-3
          ? p2[k] - p1[k]
          : d2 * ((p1[k] - p0[k]) / d1 - (p2[k] - p0[k]) / (d1 + d2) + (p2[k] - p1[k]) / d2);
      const m2 =
        d3 < 1e-3
          ? p2[k] - p1[k]
          : d2 * ((p2[k] - p1[k]) / d2 - (p3[k] - p1[k]) / (d2 + d3) + (p3[k] - p2[k]) / d3);
      return [m1, m2];
    };
    const [tx, tz] = [tangent(0), tangent(1)];
    // t stops short of 1 because the next stretch starts on p2 itself; going on to 1 would put
    // each joint in twice.
    for (let s = 0; s < steps; s++) {
      const t = s / steps;
      const h = [
        2 * t ** 3 - 3 * t ** 2 + 1,
        t ** 3 - 2 * t ** 2 + t,
        -2 * t ** 3 + 3 * t ** 2,
        t ** 3 - t ** 2,
      ];
      out.push([
        h[0] * p1[0] + h[1] * tx[0] + h[2] * p2[0] + h[3] * tx[1],
        h[0] * p1[1] + h[1] * tz[0] + h[2] * p2[1] + h[3] * tz[1],
      ]);
    }
  }
  // An open line still lacks its end: three points at 12 steps give 2 * 12 + 1 = 25. A closed one
  // gives 36 and does not repeat its first point. The slice drops the corner mark.
  if (!closed) out.push(points[points.length - 1].slice(0, 2));
  return out;
}

/** Value at `x` of a table of [x, value] rows, eased between them. */
export function read(table, x) {
  // The rows must ascend in x. Outside the table the value of the nearest end row holds.
  if (x <= table[0][0]) return table[0][1];
  for (let i = 1; i < table.length; i++) {
    const [x1, v1] = table[i];
    if (x <= x1) {
      const [x0, v0] = table[i - 1];
      // With rows [0, 10] and [4, 30], x = 1 gives 10 + 20 * 1 / 4 = 15.
      return v0 + ((v1 - v0) * (x - x0)) / (x1 - x0);
    }
  }
  return table[table.length - 1][1];
}

/** Signed distance (negative inside) from each cell of a grid to a closed line. */
export function distanceField(line, { left, bottom, width, height, cell }) {
  const n = line.length;
  const field = new Float32Array(width * height);
  for (let row = 0; row < height; row++) {
    const z = bottom + (row + 0.5) * cell;
    for (let column = 0; column < width; column++) {
      const x = left + (column + 0.5) * cell;
      let nearest = Infinity;
      let inside = false;
      for (let i = 0, j = n - 1; i < n; j = i++) {
        const [ax, az] = line[j];
        const [bx, bz] = line[i];
        const ex = bx - ax;
        const ez = bz - az;
        // How far along the edge the nearest point lies, held between 0 and 1 so that it stays on
        // the edge. The `|| 1` covers an edge whose two ends coincide.
        const t = Math.min(Math.max(((x - ax) * ex + (z - az) * ez) / (ex * ex + ez * ez || 1), 0), 1);
        const dx = x - ax - ex * t;
        const dz = z - az - ez * t;
        nearest = Math.min(nearest, dx * dx + dz * dz);
        // Counts the edges that a ray towards greater x crosses; an odd number means inside.
        // Comparing both ends with the same `>` counts a shared corner once, and skips level
        // edges, whose bz - az would be zero.
        if (az > z !== bz > z && x < ((bx - ax) * (z - az)) / (bz - az) + ax) inside = !inside;
      }
      field[row * width + column] = Math.sqrt(nearest) * (inside ? -1 : 1);
    }
  }
  return field;
}
