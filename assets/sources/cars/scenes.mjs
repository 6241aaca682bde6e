/**
 * Where the cars stand. `backdrop` is the round wall of the horizon, unrolled, in
 * centimetres: its first half lies behind the camera and shows only in the paint, its
 * second half is the view. `floor` is 40 × 40 m seen from above, the car in its middle.
 */
const around = radius => Math.round(2 * Math.PI * radius * 100);
/**
 * Radius and height come in metres, `body` gets centimetres: a radius of 21 makes 13195. The
 * ground is y 0 and up is negative, so a thing of height h starts at −h. The picture keeps 8192 ×
 * 512 whatever the wall's shape, so the two scales differ: for the street 0.62 pixels to a
 * centimetre along and 0.57 up. Duplicated edges keep the blur from fading out at the borders.
 */
const backdrop = (radius, height, blur, body) => {
  const length = around(radius);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="8192" height="512" preserveAspectRatio="none" viewBox="0 ${-height * 100} ${length} ${height * 100}">
<defs><filter id="far" filterUnits="userSpaceOnUse" x="0" y="${-height * 100}" width="${length}" height="${height * 100}"><feGaussianBlur stdDeviation="${blur}" edgeMode="duplicate"/></filter></defs><g filter="url(#far)">${body(length, height * 100)}</g></svg>`;
};
/**
 * The origin is the middle, so coordinates are centimetres from the car's centre, about two to a
 * pixel. What reaches past 2000 is cut off.
 */
const floor = body =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="2048" height="2048" viewBox="-2000 -2000 4000 4000">${body}</svg>`;

/**
 * `to` limits where a piece starts, not where it ends: the last one can reach past it. The step
 * has to be above zero, or the loop never ends.
 */
const repeat = (from, to, step, draw) => {
  let out = '';
  for (let x = from, i = 0; x < to; x += step, i++) out += draw(x, i);
  return out;
};
/**
 * x and y are the upper left corner, so something that stands on the ground has y = −height.
 */
const box = (x, y, width, height, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
/**
 * An id has to be unique only within its own SVG: the street and the desert each have a `sky`.
 */
const fade = (id, ...stops) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.map(([at, color]) => `<stop offset="${at}" stop-color="${color}"/>`).join('')}</linearGradient>`;
/**
 * A row of ellipses centred `base` above the ground. A negative base puts them below y 0, which is
 * how the desert floor gets its ridges at 1250.
 */
const mounds = (from, to, step, base, rise, fills) =>
  repeat(from, to, step, (x, i) => {
    // Between 0.75 and 1.05 of the step, so two neighbours overlap and leave no gap. For i = 3: 87
    // % 7 = 3 gives 0.9.
    const r = step * (0.75 + ((i * 29) % 7) / 20);
    // The height varies from 0.8 to 1.2 of `rise`, so the highest crest possible is base + 1.2 ×
    // rise.
    return `<ellipse cx="${x}" cy="${-base}" rx="${r}" ry="${rise * (0.8 + ((i * 17) % 5) / 10)}" fill="${fills[i % fills.length]}"/>`;
  });

/**
 * `x` is the foot; `lean` moves the crown sideways, and the trunk bends after it.
 */
const palm = (x, height, lean, light) => {
  const [tx, ty] = [x + lean, -height];
  // Degrees, fanned from left to right. They are negative because up is negative here.
  const fronds = [-172, -150, -128, -104, -78, -52, -30, -8].map((angle, i) => {
    const a = (angle * Math.PI) / 180;
    // The added 110 lets the tip droop: at −172 degrees it ends about 93 below the crown, at −78
    // about 7 above it.
    const [ex, ey] = [tx + Math.cos(a) * 210, ty + Math.sin(a) * 120 + 110];
    // The bend lies higher than the tip, so that a frond rises before it falls.
    const [cx, cy] = [tx + Math.cos(a) * 140, ty + Math.sin(a) * 165 - 10];
    // Out along one curve and back along another whose bend is 50 lower, which gives the blade its
    // breadth.
    return `<path d="M${tx} ${ty}Q${cx} ${cy} ${ex} ${ey}Q${cx} ${cy + 50} ${tx} ${ty + 16}Z" fill="${i % 2 ? '#5c6f45' : light}"/>`;
  });
  return `<path d="M${x - 15} 0Q${x - 4} ${-height / 2} ${tx - 9} ${ty}h18Q${x + 16} ${-height / 2} ${x + 17} 0Z" fill="#8f7c65"/>${fronds.join('')}`;
};

const street = backdrop(21, 9, 13, (length, height) => {
  const half = length / 2;
  // At most 1420 wide, while they start 1720 apart, so sky stays visible between them.
  const villa = (x, i) => {
    const width = 980 + (i % 3) * 220;
    const tall = 470 + ((i * 37) % 4) * 70;
    const wall = ['#d8ccb8', '#e4dccd', '#cbbda5'][i % 3];
    return (
      box(x, -tall, width, tall, wall) +
      box(x - 12, -tall - 16, width + 24, 24, '#efe8dc') +
      box(x + width * 0.62, -tall - 120, width * 0.38, tall + 120, '#c6b79f') +
      box(x + 90, -tall + 80, 260, 130, '#6d8390') +
      box(x + width * 0.7, -tall - 50, 120, 210, '#7b909c') +
      box(x + 470, -tall + 80, 90, 130, '#7b909c')
    );
  };
  // Far to near, as later shapes cover earlier ones. The hedge has to precede the wall: its
  // crests, 226 to 264 high, look over the top at 176 while its lower part is hidden.
  return (
    `<defs>${fade('sky', [0, '#a4c8e6'], [0.75, '#dfeaf0'], [1, '#efeee8'])}${fade('wall', [0, '#ddd2c0'], [1, '#c3b59e'])}</defs>` +
    box(0, -height, length, height, 'url(#sky)') +
    box(0, -240, half, 240, '#8d8a80') +
    mounds(0, half, 420, 210, 120, ['#59654c', '#667058', '#525d47']) +
    repeat(half + 120, length, 1720, villa) +
    repeat(half + 60, length, 1240, (x, i) => palm(x, 560 + (i % 3) * 90, (i % 2) * 50 - 25, '#73885a')) +
    mounds(half, length, 260, 150, 95, ['#5f7449', '#6c8154', '#566b42']) +
    box(half, -165, half, 165, 'url(#wall)') +
    box(half, -176, half, 16, '#eae1d2') +
    repeat(half, length, 520, x => box(x, -176, 34, 176, '#d3c7b3'))
  );
});
/**
 * The kerb begins 3.3 m from the car's middle; paving with joints every 150 follows.
 */
const streetFloor = floor(
  `<defs>${fade('road', [0, '#8b8a87'], [0.55, '#979591'], [1, '#8b8a87'])}</defs>` +
    box(-2000, -2000, 4000, 4000, 'url(#road)') +
    box(-2000, 330, 4000, 36, '#d2cdc3') +
    box(-2000, 366, 4000, 1700, '#c2b8a7') +
    repeat(-2000, 2000, 150, x => box(x, 366, 4, 1700, '#b1a796')) +
    repeat(366, 2000, 150, y => box(-2000, y, 4000, 4, '#b1a796')),
);

const showroom = backdrop(10.5, 5, 3.5, (length, height) => {
  const half = length / 2;
  // The bar reaches 2 past the pane, under the next one, so no slit opens between them.
  const pane = x =>
    box(x, -400, 300, 385, 'url(#out)') +
    box(x, -150, 300, 135, '#b9c3bb') +
    box(x + 292, -400, 10, 400, '#3f4448');
  // In the view, glass, wood and glass follow one another. The last row stops starting panes 300,
  // one pane's width, before the end, so that none is cut.
  return (
    `<defs>${fade('out', [0, '#eef5fa'], [1, '#dfe8e8'])}${fade('plain', [0, '#cfd1d2'], [0.5, '#dcdddd'], [1, '#c5c7c8'])}${fade('wood', [0, '#a98763'], [1, '#8e6f4f'])}</defs>` +
    box(0, -height, length, height, '#c9cbcc') +
    box(0, -height, half, height, '#777b7e') +
    repeat(0, half, 660, x => box(x, -380, 420, 300, '#dfe6ea')) +
    box(0, -90, half, 90, '#55595c') +
    box(0, -height, length, 100, '#8f9396') +
    box(half, -400, half, 400, 'url(#plain)') +
    repeat(half + 200, half + 1100, 300, pane) +
    box(half + 1160, -400, 940, 400, 'url(#wood)') +
    repeat(half + 1160, half + 2100, 24, x => box(x, -400, 7, 400, '#7b5f43')) +
    box(half + 1160, -292, 940, 9, '#fff6e4') +
    repeat(half + 2260, length - 300, 300, pane) +
    box(half, -408, half, 12, '#f7f8f8') +
    box(half, -14, half, 14, '#8a8e91')
  );
});
/**
 * The floor is square, so one loop draws the joints both ways.
 */
const showroomFloor = floor(
  box(-2000, -2000, 4000, 4000, '#c3c5c6') +
    repeat(-2000, 2000, 120, x => box(x, -2000, 1.6, 4000, '#b2b5b7') + box(-2000, x, 4000, 1.6, '#b2b5b7')),
);

const desert = backdrop(42, 14, 16, (length, height) => {
  const half = length / 2;
  // From 420 to 980 high and up to 266 wide at a step of 250, so some overlap. Every fourth
  // carries a mast.
  const tower = (x, i) => {
    const tall = 420 + ((i * 53) % 9) * 70;
    const width = 130 + ((i * 31) % 5) * 34;
    return (
      box(x, -tall, width, tall, i % 2 ? '#c3cbd0' : '#b7c1c8') +
      (i % 4 ? '' : box(x + width / 2 - 6, -tall - 160, 12, 160, '#b7c1c8'))
    );
  };
  // The dunes follow the towers to cover their feet. They start before the half and run on past
  // the end, so that no bare edge shows at either border.
  return (
    `<defs>${fade('sky', [0, '#9fc3df'], [0.7, '#dfe3de'], [1, '#eee3d0'])}${fade('dune', [0, '#dcbf94'], [1, '#c9a877'])}</defs>` +
    box(0, -height, length, height, 'url(#sky)') +
    box(0, -430, half, 430, '#a58f70') +
    mounds(0, half, 900, 330, 260, ['#8d7a60', '#9b876a']) +
    repeat(half + length * 0.2, half + length * 0.37, 250, tower) +
    mounds(half - 400, length + 800, 1500, 60, 330, ['#dcc09a', '#d3b58b', '#e0c8a4']) +
    mounds(half - 300, length + 800, 1100, 0, 190, ['url(#dune)', '#d6b88c']) +
    repeat(
      half + 300,
      length,
      620,
      (x, i) =>
        `<ellipse cx="${x + (i % 3) * 120}" cy="-20" rx="${90 + (i % 4) * 20}" ry="70" fill="#8b8a5f"/>`,
    ) +
    repeat(
      half + 700,
      length,
      2600,
      x => box(x, -900, 22, 900, '#8f959a') + box(x - 150, -905, 300, 16, '#8f959a'),
    )
  );
});
/**
 * The upright lines stand 660 apart, at −330 and 330 among others, so the car lies midway between
 * two.
 */
const desertFloor = floor(
  box(-2000, -2000, 4000, 4000, '#cdb088') +
    mounds(-2000, 2000, 300, -1250, 60, ['#d4b990', '#c6a87e']) +
    box(-2000, -2000, 4000, 2440, '#85847f') +
    box(-2000, 440, 4000, 30, '#cfcac0') +
    repeat(-1650, 2000, 330 * 2, x => box(x, -150, 12, 560, '#e6e4dd')) +
    box(-2000, -1100, 4000, 12, '#e6e4dd'),
);

/**
 * `wall` repeats the radius and height given to `backdrop`; change them together. Colours may
 * exceed 1, and the `sun` directions are only close to length one: 0.988 for the street.
 */
export const scenes = {
  street: {
    backdrop: street,
    floor: streetFloor,
    wall: [21, 9],
    sun: [-0.4, -0.42, 0.8],
    sunColor: [1.65, 1.52, 1.3],
    skyTop: [0.3, 0.42, 0.62],
    skyLow: [0.72, 0.8, 0.86],
    ground: [1.05, 1.02, 0.96],
    look: [0, 0.5, 0.78, 0],
  },
  showroom: {
    backdrop: showroom,
    floor: showroomFloor,
    wall: [10.5, 5],
    sun: [-0.25, -0.4, 0.88],
    sunColor: [0.42, 0.42, 0.41],
    skyTop: [0.62, 0.63, 0.64],
    skyLow: [0.34, 0.35, 0.36],
    ground: [0.95, 0.95, 0.95],
    look: [0.26, 0.5, 0.86, 1.7],
  },
  desert: {
    backdrop: desert,
    floor: desertFloor,
    wall: [42, 14],
    sun: [-0.62, -0.42, 0.62],
    sunColor: [1.95, 1.68, 1.3],
    skyTop: [0.28, 0.4, 0.58],
    skyLow: [0.78, 0.78, 0.74],
    ground: [1.05, 1, 0.92],
    look: [0, 0.5, 0.76, 0],
  },
};
