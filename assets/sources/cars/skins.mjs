/*
 * Turns the measures of a car body into flat SVG sheets for its side, its two ends and its top.
 * Each skin function collects marks in a list, and `sheets` then writes that list twice, as colour
 * and as kind. The order of the list is the order of painting, so a later mark covers an earlier
 * one. Bodies are measured with z upwards while SVG counts downwards, so heights are negated on
 * the way, by `flip` or in the path itself, but not by both.
 */
import { through } from './spline.mjs';

const line = (points, closed = true) =>
  'M' + points.map(([x, y]) => `${x.toFixed(2)} ${y.toFixed(2)}`).join('L') + (closed ? 'Z' : '');
/**
 * The third entry of a point, its corner flag, matters only to `through`; `line` drops it.
 */
const smooth = (points, closed = true) => line(through(points, { closed }), closed);
const flip = points => points.map(([x, z, corner]) => [x, -z, corner]);

/**
 * Each mark is painted twice: with its colour, and with its kind (red: gloss, green: wraps
 * around the corner, blue: glows) on the same place of a second sheet.
 */
function sheets(marks, view, size) {
  const draw = kind =>
    marks
      .map(({ d, fill = 'none', stroke, width, opacity = 1, gloss = 0, wrap = 0, glow = 0, only, clip }) => {
        // Returns nothing for the other sheet, so such a mark leaves no trace there.
        if (only && only !== kind) return '';
        // A gloss of 0.6 becomes red 153, a glow of 0.75 blue 191.
        const code = `rgb(${Math.round(gloss * 255)},${Math.round(wrap * 255)},${Math.round(glow * 255)})`;
        // An absent fill or stroke stays absent on both sheets, so that the shapes match; any
        // other colour gives way to the code.
        const paint = own => (own === undefined || own === 'none' ? 'none' : kind === 'kind' ? code : own);
        // On the kind sheet a half-transparent code would mix with the one below and give a false
        // value, so it is painted solid, except for marks with `clip`.
        return `<path d="${d}" fill="${paint(fill)}" stroke="${paint(stroke)}" stroke-width="${width ?? 0}" stroke-linecap="round" stroke-linejoin="round" opacity="${kind === 'kind' && !clip ? 1 : opacity}"/>`;
      })
      .join('');
  const wrapSvg = body =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size[0]}" height="${size[1]}" viewBox="${view.join(' ')}">${body}</svg>`;
  return { color: wrapSvg(draw('color')), kind: wrapSvg(draw('kind')) };
}

const GLASS = '#14181b';
const DARK = '#1b1d1f';
/**
 * The width of one end: the front takes −112 to 112 of the sheet, the rear 112 to 336.
 */
const REAR = 224;
const GAP = '#0b0c0d';

/**
 * Two half arcs, because SVG draws nothing for an arc that ends where it starts. It negates z
 * itself.
 */
const circle = (x, z, r) => `M${x - r} ${-z}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
const gap = { stroke: GAP, width: 1, opacity: 0.72 };

export function sideSkin(body) {
  const marks = [];
  for (const lamp of [body.headlamp, body.taillamp]) {
    // The black is never seen: the fill only has to be present for the code to be painted.
    marks.push({ d: smooth(flip(lamp.wrap)), fill: '#000', wrap: 1, only: 'kind' });
  }
  if (body.sillTrim) marks.push({ d: line(flip(body.sillTrim)), fill: DARK, gloss: 0.12 });
  if (body.archTrim) {
    const { tyre } = body.wheel;
    for (const x of body.axles) {
      marks.push({
        d: circle(x, tyre, tyre + body.arch.gap + body.archTrim / 2),
        stroke: DARK,
        width: body.archTrim,
        gloss: 0.12,
      });
    }
  }
  for (const seam of body.lines) marks.push({ d: smooth(flip(seam), false), ...gap });
  // The window band: dark surround or bright strip, then the panes.
  const band = line(flip(through(body.glass, { closed: true })));
  marks.push({
    d: band,
    fill: '#0c0d0e',
    stroke: body.trim ?? '#0c0d0e',
    width: body.trim ? 1.8 : 2.6,
    gloss: 0.6,
  });
  // Covers the inner half of the stroke below, so of a 1.8 wide trim 0.9 stays visible outside the
  // glass.
  marks.push({ d: band, fill: GLASS, gloss: 1 });
  for (const [x, width] of body.pillars) {
    // Ends just under the highest glass point, so the pillar does not cut through the strip above.
    const top = Math.max(...body.glass.map(([, z]) => z)) - 0.6;
    marks.push({
      d: line(
        flip([
          [x - width / 2, top],
          [x + width / 2, top],
          [x + width / 2, body.belt + 6],
          [x - width / 2, body.belt + 6],
        ]),
      ),
      fill: '#050606',
      gloss: 0.35,
    });
  }
  for (const [x, z] of body.handles) {
    marks.push({
      d: smooth(
        flip([
          [x - 9, z - 1.4],
          [x, z - 2.2],
          [x + 9, z - 1.4],
          [x + 9, z + 0.6],
          [x - 9, z + 0.6],
        ]),
      ),
      fill: '#000',
      opacity: 0.5,
      gloss: 0.3,
    });
    // A body with trim but no handle colour gets the default bright bar; one with neither gets
    // only the dark hollow.
    if (body.handleColor !== undefined || body.trim) {
      marks.push({
        d: line(
          flip([
            [x - 9, z + 1.2],
            [x + 9, z + 1.6],
          ]),
          false,
        ),
        stroke: body.handleColor ?? '#c9ccd0',
        width: 1.7,
        gloss: 0.9,
      });
    }
  }
  return sheets(marks, [-20, -215, 600, 225], [2400, 900]);
}

// Strokes of the number plate's digits, 4 wide and 6 high, from their top left corner.
const DIGITS = {
  0: 'h4v6h-4Z',
  1: 'm2 0v6',
  2: 'h4v3h-4v3h4',
  3: 'h4v6h-4m0 -3h4',
  4: 'v3h4m0 -3v6',
  5: 'm4 0h-4v3h4v3h-4',
  6: 'm4 0h-4v6h4v-3h-4',
  7: 'h4l-2.4 6',
  8: 'h4v6h-4Zm0 3h4',
  9: 'm4 3h-4v-3h4v6h-4',
};

const mirrored = points => points.map(([y, z, corner]) => [-y, z, corner]);

/** The front, drawn around y = 0, and the rear, drawn around y = 224, share one sheet. */
export function endSkin(body) {
  const marks = [];
  const draw = at => {
    // Moves first and flips after, while the points are still in body measures.
    const move = points => flip(points.map(([y, z, corner]) => [y + at, z, corner]));
    // A `shape` is closed, a `line` stays open. A mark with `gap` takes the common seam look, and
    // its own is dropped.
    const one = ({ shape, line: seam, gap: isGap, ...look }, points) =>
      marks.push({ d: smooth(move(points), Boolean(shape)), ...(isGap ? gap : look) });
    return mark => {
      const points = mark.shape ?? mark.line;
      one(mark, points);
      // Mirrored before the move: at the rear, y 60 gives 284 and 164, on either side of 224.
      if (mark.twice) one(mark, mirrored(points));
    };
  };

  const front = draw(0);
  const { headlamp, grille, emblem, taillamp } = body;
  body.front.forEach(front);
  front({ shape: headlamp.lens, fill: '#2b3035', stroke: '#0d0f11', width: 1, gloss: 1, twice: true });
  for (const [y, z, r] of headlamp.lamps) {
    for (const side of [y, -y]) {
      marks.push({ d: circle(side, z, r), fill: '#e4ebf0', stroke: '#7c868e', width: 1.2, gloss: 1 });
    }
  }
  front({ line: headlamp.drl, stroke: '#ffffff', width: 1.7, gloss: 0.3, glow: 0.75, twice: true });
  front({ shape: grille.frame, fill: '#060707', stroke: grille.edge ?? '#cfd3d7', width: 1.8, gloss: 0.8 });
  const heights = grille.frame.map(([, z]) => z);
  const widest = Math.max(...grille.frame.map(([y]) => y));
  const [low, high] = [Math.min(...heights), Math.max(...heights)];
  // `bars` is the spacing and has to be above zero. From 20 to 50 at 5 apart, bars lie at 24, 29,
  // 34, 39 and 44; 49 is too near the top.
  for (let z = low + grille.bars * 0.8; z < high - 1.4; z += grille.bars) {
    // From 0.8 of the widest half at the bottom to 0.93 at the top.
    const w = widest * (0.93 - 0.13 * ((high - z) / (high - low)));
    front({
      line: [
        [-w, z],
        [w, z],
      ],
      stroke: grille.mesh ? '#3a3e42' : '#8b9095',
      width: grille.barWidth ?? 0.8,
      gloss: 0.7,
    });
  }
  marks.push({
    d: `M${emblem[0] - 4.6} ${-emblem[1] - 3.6}h9.2v4.4l-4.6 3.8l-4.6 -3.8Z`,
    fill: '#eceff1',
    gloss: 0.8,
  });

  const rear = draw(REAR);
  body.rear.forEach(rear);
  rear({
    shape: taillamp.lens,
    fill: '#8f060b',
    stroke: '#3a0305',
    width: 1,
    gloss: 1,
    glow: 0.15,
    twice: true,
  });
  rear({ line: taillamp.glow, stroke: '#ff3b30', width: 2.4, gloss: 0.5, glow: 0.7, twice: true });
  if (body.backPane) rear({ shape: body.backPane, fill: GLASS, stroke: '#0b0c0d', width: 3, gloss: 1 });

  for (const [at, z] of [
    [0, body.plate.front],
    [REAR, body.plate.rear],
  ]) {
    marks.push({
      d: `M${at - 26} ${-z - 5.6}h52v11.2h-52Z`,
      fill: '#f4f4f2',
      stroke: '#1c1e20',
      width: 1,
      gloss: 0.2,
    });
    // Six characters fill the plate evenly, from −22.6 to 22.4 about its middle. The number has to
    // be a text of digits and spaces; a space draws nothing but keeps its place.
    [...body.plate.number].forEach((digit, i) => {
      if (digit !== ' ')
        marks.push({ d: `M${at - 22.6 + i * 8.2} ${-z - 3}${DIGITS[digit]}`, stroke: '#24272a', width: 1.5 });
    });
  }
  return sheets(marks, [-112, -215, 448, 225], [1792, 900]);
}

/**
 * Seen from above, with y across. Nothing is flipped, as each shape here is symmetrical about y 0.
 */
export function topSkin(body) {
  const marks = [];
  const { screen, back, bonnet } = body;
  for (const s of [1, -1]) {
    marks.push({
      d: smooth(
        [
          [bonnet.from, s * bonnet.half * 0.7],
          [bonnet.from + 24, s * bonnet.half * 0.94],
          [bonnet.to, s * bonnet.half],
        ],
        false,
      ),
      ...gap,
    });
  }
  // Both ends bow the same way, the second by 0.6 as much. A positive bow points to smaller x, so
  // the back pane passes a negative one.
  const pane = (x0, half0, x1, half1, bow) =>
    smooth([
      [x0, half0, 1],
      [x0 - bow, 0],
      [x0, -half0, 1],
      [x1, -half1, 1],
      [x1 - bow * 0.6, 0],
      [x1, half1, 1],
    ]);
  marks.push({
    d: pane(screen.base + 12, screen.baseHalf, screen.head + 9, screen.headHalf, 14),
    fill: GLASS,
    stroke: '#08090a',
    width: 4,
    gloss: 1,
  });
  if (back)
    marks.push({
      d: pane(back.base - 9, back.baseHalf, back.head - 7, back.headHalf, -10),
      fill: GLASS,
      stroke: '#08090a',
      width: 3,
      gloss: 1,
    });
  if (body.sunroof) {
    const [x0, x1, half] = body.sunroof;
    marks.push({
      d: line([
        [x0, -half],
        [x1, -half],
        [x1, half],
        [x0, half],
      ]),
      fill: '#0c0e10',
      gloss: 1,
    });
  }
  return sheets(marks, [-20, -112, 600, 224], [2400, 896]);
}
