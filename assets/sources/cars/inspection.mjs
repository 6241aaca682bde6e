/** What an inspector photographs, and the outline on which damage is marked. Each drawing is an SVG text. */

export const PAINTS = {
  white: '#DDE0E3',
  black: '#1C1E23',
  silver: '#A9AEB5',
  grey: '#565B63',
  red: '#A5141C',
  blue: '#1B3A75',
  beige: '#B39F7F',
  green: '#1D4736',
};

/**
 * Joins the pieces with nothing between them. `draw` gets 0 up to count − 1, and a count of 0
 * gives an empty text.
 */
const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/**
 * A stop without a third value is opaque, so only the see-through ones have to give it.
 */
const stops = list =>
  list
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');
/**
 * The end point turns SVG's left-to-right default downwards. The gradient spans the box of the
 * shape it fills, so one id serves shapes of different sizes.
 */
const fade = (id, ...list) => `<linearGradient id="${id}" x2="0" y2="1">${stops(list)}</linearGradient>`;
/**
 * Runs from the middle of the filled shape's box outwards, and stop 1 lies on its edge.
 */
const glow = (id, ...list) => `<radialGradient id="${id}">${stops(list)}</radialGradient>`;

/**
 * Gives the photographs their frame and the ids their shapes refer to: `url(#metal)` or
 * `url(#soft)` finds nothing outside it. The blur's area is fixed in drawing units and reaches 40
 * past each side, so that soft shapes are not cut off at the picture's edge. The last rectangle
 * has to stay on top, as it shades the corners: centred on 320, 240 and 430 by 330 from its
 * middle, it starts to darken 301 to the side and reaches its full 0.3 in the corners.
 */
const photo = shapes => `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="480">
  <defs>
    <filter id="soft" filterUnits="userSpaceOnUse" x="-40" y="-40" width="720" height="560"><feGaussianBlur stdDeviation="9"/></filter>
    ${fade('gloss', [0, '#fff', 0.42], [0.27, '#fff', 0.1], [0.3, '#fff', 0.3], [0.33, '#000', 0.16], [0.6, '#000', 0.02], [1, '#000', 0.4])}
    ${fade('metal', [0, '#F1F3F5'], [1, '#858B94'])}
    ${fade('plastic', [0, '#454A52'], [1, '#1A1C20'])}
    ${fade('sky', [0, '#A9C8E6'], [1, '#EFE6D6'])}
    ${glow('rubber', [0.7, '#101113'], [0.85, '#33363B'], [1, '#17181B'])}
    ${glow('corners', [0.7, '#000', 0], [1, '#000', 0.3])}
  </defs>
  ${shapes}
  <rect x="-110" y="-90" width="860" height="660" fill="url(#corners)"/>
</svg>`;

/**
 * The gloss is stretched over the whole picture, not over a panel, so its narrow band of light,
 * stops 0.27 to 0.33, falls between y 130 and 158. It needs the `gloss` that `photo` defines.
 */
const painted = paint =>
  `<rect width="640" height="480" fill="${paint}"/><rect width="640" height="480" fill="url(#gloss)"/>`;

/** A door from close by, with a ruler stuck under the damage. */
const door = (paint, damage) =>
  photo(`${painted(paint)}
  <path d="M548 0c16 150 14 330-14 480" fill="none" stroke="#0B0C0E" stroke-width="6"/>
  <path d="M553 0c16 150 14 330-14 480" fill="none" stroke="#fff" stroke-opacity=".3" stroke-width="2"/>
  <ellipse cx="420" cy="92" rx="54" ry="32" fill="#000" opacity=".35" filter="url(#soft)"/>
  <rect x="336" y="66" width="168" height="30" rx="15" fill="url(#metal)"/>
  ${damage}
  <g transform="rotate(-2 280 390)">
    <rect x="140" y="374" width="280" height="36" rx="3" fill="#F4CE3E"/>
    ${times(27, i => `<path d="M${150 + i * 10} 374v${i % 5 ? 9 : 18}" stroke="#26282C" stroke-width="1.5"/>`)}
  </g>`);

/**
 * For open strokes: without the empty fill, SVG would fill the area they enclose with black.
 */
const MARK = 'stroke-linecap="round" fill="none"';
/**
 * Three strokes in one path, each begun by its own M, so that `scratch` can lay shadow and line on
 * the same course.
 */
const scratches = 'M150 306c80-30 170-46 262-48M196 308c52-17 100-26 150-30M250 258c40-9 76-13 110-15';

/**
 * The dark stroke lies 2 lower and is a little wider, so it shows as an edge below the light one
 * and through its gaps. The uneven dashes, 70 on, 3 off, 26 on, 5 off, break the line up.
 */
export const scratch = paint =>
  door(
    paint,
    `<path d="${scratches}" ${MARK} stroke="#000" stroke-opacity=".5" stroke-width="3" transform="translate(0 2)"/>
  <path d="${scratches}" ${MARK} stroke="#F4F4F2" stroke-width="2.2" stroke-dasharray="70 3 26 5"/>`,
  );

/**
 * The order makes it look pressed in: a faint halo, the dark hollow, then a bright lower rim over
 * the hollow's foot. The blur is set on the group, so the three melt into one another instead of
 * being softened one by one.
 */
export const dent = paint =>
  door(
    paint,
    `<g filter="url(#soft)">
    <ellipse cx="280" cy="268" rx="84" ry="52" fill="#fff" opacity=".14"/>
    <path d="M206 276c6-58 134-66 150-8-40-14-104-12-150 8z" fill="#000" opacity=".62"/>
    <path d="M216 284c40-8 94-8 132-6-16 48-114 48-132 6z" fill="#fff" opacity=".55"/>
  </g>`,
  );

/**
 * The places come from arithmetic on the index, not from chance, so the same paint gives the same
 * text at each run.
 */
export const chips = paint =>
  door(
    paint,
    times(14, i => {
      // The remainders keep the chips within x 170 to 399 and y 216 to 335, above the ruler. For i
      // = 3: 249 % 230 = 19 gives x 189, 261 % 120 = 21 gives y 237, turned by 201 degrees at
      // scale 1.25.
      const place = `translate(${170 + ((i * 83) % 230)} ${216 + ((i * i * 29) % 120)}) rotate(${i * 67}) scale(${0.5 + (i % 4) * 0.25})`;
      // Drawn around 0 0, so that it turns and grows about its own middle before it is moved. The
      // outline is scaled as well, from 0.9 to 2.25 wide.
      return `<path transform="${place}" d="M-6-2l5-4 7 2 1 6-6 4-6-2z" fill="#6E6A64" stroke="#F1F1EE" stroke-width="1.8"/>`;
    }),
  );

/**
 * The paint fills the whole picture, so the clip ends it at y 372 and leaves the ground and its
 * shadow visible below. The wheel is drawn around its own centre. Spokes stand 72 degrees apart
 * from 12 on, and the small circles begin at 48, which is 36 further and so halfway between two
 * spokes. The first shade of `rubber` ends at 0.7 × 176 = 123, just inside the rim, so its lighter
 * ring falls on the tyre.
 */
export const wheel = paint =>
  photo(`<rect y="380" width="640" height="100" fill="#8B8883"/>
  <ellipse cx="320" cy="420" rx="420" ry="48" fill="#000" opacity=".7" filter="url(#soft)"/>
  <clipPath id="body"><path d="M0 0h640v372H0z"/></clipPath>
  <g clip-path="url(#body)">
    ${painted(paint)}
    <circle cx="320" cy="272" r="228" fill="none" stroke="#fff" stroke-opacity=".3" stroke-width="12" filter="url(#soft)"/>
  </g>
  <path d="M116 392V272a204 204 0 0 1 408 0v120z" fill="#08090A"/>
  <g transform="translate(320 278)">
    <circle r="176" fill="url(#rubber)"/>
    <circle r="152" fill="none" stroke="#41454B" stroke-width="2"/>
    <circle r="126" fill="#0C0D0F" stroke="url(#metal)" stroke-width="9"/>
    <circle r="72" fill="none" stroke="#5C6068" stroke-width="44"/>
    <path d="M84-52a99 99 0 0 1 8 88L62 24a66 66 0 0 0-6-58z" fill="#2B2E33"/>
    ${times(5, i => `<path transform="rotate(${i * 72 + 12})" d="M-18-22l-11-99 14-3L0-50l15-74 14 3-11 99z" fill="url(#metal)"/>`)}
    <circle r="38" fill="url(#metal)"/>
    ${times(5, i => `<circle transform="rotate(${i * 72 + 48})" cy="-26" r="5" fill="#33363B"/>`)}
    <circle r="14" fill="#23262B"/>
  </g>`);

/**
 * `needle` is in degrees from upright, on the scale of the marks: 13 of them, 20 degrees apart,
 * from −120 to 120. Even ones are long, and the last two, at 100 and 120, are red. A needle at
 * −120 rests on the first mark.
 */
const dial = (x, needle) => `<g transform="translate(${x} 226)">
  <circle r="44" fill="#08090B" stroke="url(#metal)" stroke-width="3"/>
  ${times(13, i => `<path transform="rotate(${i * 20 - 120})" d="M0-38v${i % 2 ? 4 : 8}" stroke="${i > 10 ? '#E5484D' : '#E8EDF2'}" stroke-width="2"/>`)}
  <path transform="rotate(${needle})" d="M0 6v-38" ${MARK} stroke="#E5484D" stroke-width="3"/><circle r="6" fill="#3A3E45"/>
</g>`;

/**
 * The slats lie at y 281, 290 and 299, inside the opening from 272 to 308, with 7 free on either
 * side.
 */
const vent =
  x => `<rect x="${x}" y="272" width="74" height="36" rx="8" fill="#0B0C0E" stroke="#8B9099" stroke-width="2"/>
  ${times(3, i => `<path d="M${x + 7} ${281 + i * 9}h60" stroke="#4B5058" stroke-width="3"/>`)}`;

/**
 * Painted from far to near. The blurred blocks end at y 160 or lower, so the panel, whose upper
 * edge stays above that, hides their feet. The steering wheel comes last because its rim passes in
 * front of the dials.
 */
export const dashboard = () =>
  photo(`<rect width="640" height="170" fill="url(#sky)"/>
  <g fill="#B9B4AC" opacity=".7" filter="url(#soft)">${times(7, i => `<rect x="${40 + i * 92}" y="${70 + ((i * 37) % 50)}" width="56" height="90"/>`)}</g>
  <path d="M0 0h22l44 150c170-24 400-22 574-4v334H0z" fill="url(#plastic)"/>
  <path d="M0 326h640v20H0z" fill="#8A6A4A"/><path d="M0 348h640" stroke="#B5BAC2" stroke-width="2"/>
  <path d="M96 284c-14-150 254-150 240 0z" fill="#121317"/>
  ${dial(164, -96)}${dial(268, -120)}
  <rect x="408" y="140" width="190" height="116" rx="10" fill="#0A0B0D"/>
  <rect x="418" y="150" width="170" height="96" rx="4" fill="#1C2B3E"/>
  <path d="M418 214l170-30M466 150l20 96M544 150l-8 96M418 172l170 54" stroke="#36506F" stroke-width="4"/>
  <path d="M484 238l-7-34 63-11 3-32" ${MARK} stroke="#58B4FF" stroke-width="5"/>
  ${vent(420)}${vent(512)}
  ${times(3, i => `<circle cx="${443 + i * 60}" cy="394" r="17" fill="#17191C" stroke="url(#metal)" stroke-width="4"/>`)}
  <circle cx="216" cy="330" r="156" fill="none" stroke="#000" stroke-opacity=".6" stroke-width="36" filter="url(#soft)"/>
  <path d="M64 304l100-8h104l100 8v46l-88 18-38 112h-52l-38-112-88-18z" fill="#202328" stroke="#7C828B" stroke-width="2"/>
  <circle cx="216" cy="316" r="158" fill="none" stroke="#121316" stroke-width="30"/>
  <circle cx="216" cy="313" r="160" fill="none" stroke="url(#plastic)" stroke-width="12"/>
  <rect x="158" y="288" width="116" height="96" rx="40" fill="url(#plastic)"/>
  <circle cx="216" cy="332" r="16" fill="none" stroke="url(#metal)" stroke-width="4"/>`);

/**
 * The lighter stroke is 0.6 of the width. At width 26 its dashes are 1 long and 5.2 apart, and the
 * round ends from `MARK` reach 7.8 past each dash: they close the gaps and leave a rippled edge.
 */
const hose = (path, width) => `<path d="${path}" ${MARK} stroke="#050506" stroke-width="${width}"/>
  <path d="${path}" ${MARK} stroke="#3C4047" stroke-width="${width * 0.6}" stroke-dasharray="1 ${width * 0.2}"/>`;

/**
 * What lies deeper comes first. The four upright pipes start at y 270, and the cover, which
 * reaches down to 300, has to follow them to hide their upper ends; its soft shadow goes between
 * the two. The round pair at 46 and 594 is mirrored about the middle, 320.
 */
export const engine = () =>
  photo(`<rect width="640" height="480" fill="#0E0F11"/>
  <path d="M0 0h640v52C440 24 200 24 0 52z" fill="url(#plastic)"/>
  ${times(24, i => `<path d="M${136 + i * 16} 8v14" stroke="#0A0B0C" stroke-width="7"/>`)}
  ${[46, 594].map(x => `<circle cx="${x}" cy="124" r="54" fill="url(#plastic)"/><circle cx="${x}" cy="124" r="17" fill="url(#metal)"/>`).join('')}
  ${hose('M130 96c40-40 340-44 390 10', 12)}${hose('M500 200c10 90-50 160-140 200', 26)}${hose('M170 300c-10 50 30 70 60 110', 24)}
  ${times(4, i => `<rect x="${216 + i * 54}" y="270" width="38" height="92" rx="18" fill="url(#metal)" opacity=".75"/>`)}
  <rect x="180" y="100" width="280" height="210" rx="30" fill="#000" filter="url(#soft)"/>
  <path d="M212 84h216q26 0 30 26l14 160q2 30-28 30H196q-30 0-28-30l14-160q4-26 30-26z" fill="url(#plastic)"/>
  ${times(5, i => `<rect x="${258 + i * 27}" y="112" width="16" height="160" rx="8" fill="url(#metal)"/>`)}
  <circle cx="214" cy="250" r="21" fill="#0C0D0F" stroke="#565B63" stroke-width="3"/><rect x="198" y="245" width="32" height="10" rx="4" fill="#E9B825"/>
  <rect x="20" y="216" width="124" height="158" rx="8" fill="url(#plastic)"/>
  <rect x="38" y="268" width="88" height="60" rx="3" fill="#D9DDE2"/><rect x="38" y="268" width="88" height="16" fill="#2B62B5"/>
  <rect x="34" y="226" width="34" height="28" rx="6" fill="#C9252C"/><circle cx="114" cy="240" r="11" fill="url(#metal)"/>
  <rect x="522" y="230" width="98" height="128" rx="28" fill="#DCD6C4"/><path d="M522 306h98v24q0 28-28 28h-42q-28 0-28-28z" fill="#D9909A"/>
  <circle cx="571" cy="270" r="21" fill="#1F5FBF"/>
  <path d="M0 388c200 26 440 26 640 0v92H0z" fill="url(#plastic)"/>
  ${times(6, i => `<circle cx="${70 + i * 100}" cy="440" r="7" fill="url(#metal)"/>`)}`);

/** The panels folded out flat, the front at the top. `PANELS` in sandbox/auctions/checklist.ts names their middles. */
export function outline() {
  // Overrides the pale fill that the panels inherit from the root element.
  const glass = 'fill="#DCE9F5"';
  // The height has to match the arch cut into the panels: the front one runs from 134 back to 80,
  // so its middle is 107.
  const tyre = y =>
    `<circle cx="30" cy="${y}" r="22" fill="#E3E6EA"/><circle cx="30" cy="${y}" r="12" fill="#fff"/>`;
  // The left side only. It has to stay left of 165, the middle of the sheet, or it would run into
  // its own mirror image.
  const half = `
    <path d="M32 52q2-12 16-12h14q14 2 17 18l7 82H32v-6a27 27 0 0 0 0-54z"/>
    <path d="M32 143h54v71H32z"/>
    <path d="M32 217h54v71H46q-4-8-14-9z"/>
    <path d="M48 291h38l-4 76q-2 16-16 17H48q-14 0-16-12v-34a27 27 0 0 0 16-47z"/>
    <path d="M89 146q16 24 19 46v22H89z" ${glass}/>
    <path d="M89 217h19v40q-4 20-19 34z" ${glass}/>
    <rect x="22" y="140" width="7" height="140" rx="3"/>
    <path d="M80 198v10M80 272v10" stroke-width="2.5"/>
    ${tyre(107)}${tyre(311)}
    <path d="M114 25q10-5 24-6v9q-14 1-24 5z" ${glass}/>
    <path d="M114 389q10 3 24 4v8q-14-1-24-5z" fill="#F8DCDC"/>`;
  // Three pixels to a unit. The middle panels are drawn across the axis, while the side is drawn
  // twice: the second time x becomes 330 − x, so a tyre at 30 also stands at 300.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="990" height="1260" viewBox="0 0 330 420"
    fill="#F7F8FA" stroke="#8D95A1" stroke-width="1.2" stroke-linejoin="round" stroke-linecap="round">
    <path d="M108 24q57-22 114 0v20q-57-14-114 0z"/>
    <path d="M120 48q45-12 90 0q8 36 8 88q-53-16-106 0q0-52 8-88z"/>
    <path d="M138 54q-6 34-5 66M192 54q6 34 5 66" fill="none" stroke="#CDD2D9"/>
    <path d="M113 141q52-17 104 0l-10 42q-42-9-84 0z" ${glass}/>
    <path d="M123 187q42-9 84 0v88q-42 7-84 0z"/>
    <path d="M123 279q42 7 84 0l8 32q-50 14-100 0z" ${glass}/>
    <path d="M114 315q51 15 102 0q0 32-5 55q-46 11-92 0q-5-23-5-55z"/>
    <path d="M108 376q57 14 114 0v24q-57 20-114 0z"/>
    ${half}<g transform="translate(330) scale(-1 1)">${half}</g>
  </svg>`;
}
