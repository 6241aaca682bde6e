/**
 * Makes the two animations of the home screen's auction banner, English and Arabic, as Lottie files, and a picture of
 * how each begins. Texts become shapes, so that every phone draws them alike. `node scripts/makeAuctionBanner.mjs`
 */
import { writeFile } from 'node:fs/promises';
import { openSync } from 'fontkit';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { findBrowser } from './browser.mjs';

const root = new URL('..', import.meta.url).pathname;

// Wider than any phone: the banner shows the middle, and the ground goes on to both sides in wide windows. All else lies
// within 152 of the middle, which the narrowest phones show too.
const [WIDTH, HEIGHT] = [1440, 60];
const MIDDLE = WIDTH / 2;
/**
 * At the 30 frames a second that `banner` sets, this is 6 seconds. The last steps of all movements
 * must come before it.
 */
const FRAMES = 180;
const GROUND = '#23262A';

/**
 * The file is read at once, so a missing font package stops the script before a browser is
 * started.
 */
const font = (family, file) => openSync(`${root}node_modules/@expo-google-fonts/${family}/${file}.ttf`);

/**
 * `side` mirrors the layout about the middle: 1 puts the gavel on the left and the button on the
 * right, -1 the other way round. The keys become the file names.
 */
const banners = {
  en: {
    side: 1,
    bold: font('inter', '600SemiBold/Inter_600SemiBold'),
    plain: font('inter', '400Regular/Inter_400Regular'),
    titleSize: 16,
    title: 'Live car auctions',
    line: 'Inspected cars, fair prices',
    call: 'Bid now',
  },
  ar: {
    side: -1,
    bold: font('cairo', '700Bold/Cairo_700Bold'),
    plain: font('cairo', '400Regular/Cairo_400Regular'),
    titleSize: 15,
    // The joiner keeps two letters from a ligature that this font draws apart.
    title: 'مزادات السيارات المباش\u200Dرة',
    line: 'سيارات مفحوصة بأسعار مناسبة',
    call: 'زايد الآن',
  },
};

/**
 * Two decimals keep the JSON short. Colour channels pass through here too, so they come in steps
 * of 0.01.
 */
const round = value => Math.round(value * 100) / 100;
/**
 * A Lottie value that does not change: `a` is 0 and `k` holds the value itself. With `a` at 1, as
 * in `moving`, `k` is a list of keyframes.
 */
const fixed = k => ({ a: 0, k });

/** Values at frames, with a soft start and end in between. */
const moving = (...steps) => ({
  a: 1,
  k: steps.map(([t, value]) => ({
    t,
    s: [value].flat(),
    i: { x: [0.4], y: [1] },
    o: { x: [0.6], y: [0] },
  })),
});

/**
 * Lottie counts each channel from 0 to 1: '#E00000' has 224 / 255 = 0.878 for red, which gives
 * [0.88, 0, 0]. It needs all six digits after the #.
 */
const color = hex => [1, 3, 5].map(at => round(parseInt(hex.slice(at, at + 2), 16) / 255));
const fill = (hex, opacity = 100) => ({ ty: 'fl', c: fixed([...color(hex), 1]), o: fixed(opacity), r: 1 });
const rectangle = (x, y, w, h, r = 0) => ({ ty: 'rc', p: fixed([x, y]), s: fixed([w, h]), r: fixed(r) });
const circle = (x, y, size) => ({ ty: 'el', p: fixed([x, y]), s: fixed([size, size]) });

/**
 * `at` and `turned` are plain values here, and the group turns about its own origin. The transform
 * has to stand in the list with the shapes, and comes last.
 */
const group = (shapes, { at = [0, 0], turned = 0 } = {}) => ({
  ty: 'gr',
  it: [
    ...shapes,
    {
      ty: 'tr',
      p: fixed(at),
      a: fixed([0, 0]),
      s: fixed([100, 100]),
      r: fixed(turned),
      o: fixed(100),
    },
  ],
});

/**
 * Unlike in `group`, the options must already be wrapped by `fixed` or `moving`, since a layer can
 * move. The anchor stays at the origin, so a layer that turns or grows needs its shapes drawn
 * around [0, 0] and its place given in `at`.
 */
const layer = (
  name,
  shapes,
  { at = fixed([0, 0]), turned = fixed(0), size = fixed([100, 100]), opacity = fixed(100) } = {},
) => ({
  ty: 4,
  nm: name,
  ks: { p: at, a: fixed([0, 0]), r: turned, s: size, o: opacity },
  shapes,
  ip: 0,
  op: FRAMES,
  st: 0,
  sr: 1,
  bm: 0,
});

/** The outlines of a text, its start (or end, or middle) at `x`. */
function text(font, words, size, x, baseline, align) {
  const scale = size / font.unitsPerEm;
  const { glyphs, positions, advanceWidth } = font.layout(words);
  const width = advanceWidth * scale;
  // The pen moves from left to right for every alignment, so a text that ends at `x` starts its
  // full width before it.
  let pen = { left: x, right: x - width, center: x - width / 2 }[align];
  const outlines = [];
  glyphs.forEach((glyph, index) => {
    const { xAdvance, xOffset, yOffset } = positions[index];
    // Fonts count upwards from the baseline and the picture counts downwards, hence the minus for
    // y alone.
    const place = (gx, gy) => [pen + (gx + xOffset) * scale, baseline - (gy + yOffset) * scale];
    outlines.push(...contours(glyph.path.commands, place));
    pen += xAdvance * scale;
  });
  return { width, shapes: outlines.map(ks => ({ ty: 'sh', ks: fixed(ks) })) };
}

/** Lottie wants each corner with its two handles, given from the corner. */
function contours(commands, place) {
  const found = [];
  let open;
  const from = ([x, y], [cx, cy]) => [round(x - cx), round(y - cy)];
  // Adds a corner with its incoming handle. The outgoing one stays at zero, which means a straight
  // line, until a following curve fills it in.
  const add = (corner, handle = corner) => {
    open.v.push(corner.map(round));
    open.i.push(from(handle, corner));
    open.o.push([0, 0]);
    open.last = corner;
  };
  for (const { command, args } of commands) {
    const points = [];
    for (let at = 0; at < args.length; at += 2) points.push(place(args[at], args[at + 1]));
    if (command === 'moveTo') {
      // The path is marked as closed from the start, which is why `closePath` needs no step of its
      // own below.
      open = { v: [], i: [], o: [], c: true };
      found.push(open);
      add(points[0]);
    } else if (command === 'lineTo') {
      add(points[0]);
    } else if (command !== 'closePath') {
      const end = points.at(-1);
      // A quadratic curve has one control point, Lottie's cubic ones have two. The same curve
      // results when each lies two thirds of the way from its end to that point: from 0 towards 3
      // gives 2.
      const third = (point, other) => point.map((value, axis) => value + (2 / 3) * (other[axis] - value));
      const [first, second] =
        command === 'quadraticCurveTo' ? [third(open.last, points[0]), third(end, points[0])] : points;
      // This handle belongs to the corner before, so it must be set before `add` appends the next
      // corner and replaces `open.last`.
      open.o[open.o.length - 1] = from(first, open.last);
      add(end, second);
    }
  }
  // Leaves out `last`, which only served while the outline was being built.
  return found.map(({ v, i, o, c }) => ({ v, i, o, c }));
}

function banner({ side, bold, plain, titleSize, title, line, call }) {
  // Places a signed distance from the middle: x(-127) is 593 in English and 847 in Arabic.
  const x = distance => MIDDLE + side * distance;
  const start = side > 0 ? 'left' : 'right';
  // Made ahead of its layer because the pill's width follows from the width of this text.
  const button = text(bold, call, 12, x(118), 34.5, 'center');

  // The head's foot lies at the layer's origin, so the gavel swings about the point where it
  // strikes. It is down at frames 14 and 34, and ends at the angle it began with, so a repeat
  // shows no jump.
  const gavel = layer(
    'gavel',
    [
      group([rectangle(0, -9, 11, 15, 2), fill('#FFFFFF')]),
      group([rectangle(0, -18, 15, 3, 1.5), rectangle(0, 0, 15, 3, 1.5), fill('#FFFFFF')]),
      group([rectangle(side * -13, -9, 17, 3.5, 1.75), fill('#FFFFFF')]),
    ],
    {
      at: fixed([x(-127), 38]),
      // Two strokes, then a rest.
      turned: moving([0, side * -38], [14, 0], [24, side * -24], [34, 0], [150, 0], [179, side * -38]),
    },
  );
  const block = layer('block', [group([rectangle(x(-127), 42, 22, 3, 1.5), fill('#FFFFFF')])]);
  const disc = layer('disc', [group([circle(x(-130), 30, 44), fill('#E00000')])]);
  // Hidden until the first stroke lands at frame 14, then grows from 44 to 66 across while it
  // fades out. Both lists must follow the gavel's timing.
  const ring = layer('ring', [group([circle(0, 0, 44), fill('#E00000')])], {
    at: fixed([x(-130), 30]),
    size: moving([14, [100, 100]], [60, [150, 150]]),
    opacity: moving([0, 0], [13, 0], [14, 45], [60, 0]),
  });
  const words = layer('words', [
    group([...text(bold, title, titleSize, x(-97), 28, start).shapes, fill('#FFFFFF')]),
    group([...text(plain, line, 11, x(-97), 45, start).shapes, fill('#C2C4C7')]),
  ]);
  // Lettering comes before the rectangle because earlier shapes lie in front. The pill leaves 11
  // on each side of the text, and a radius of half its height makes the ends round.
  const pill = layer('call', [
    group([...button.shapes, fill(GROUND)]),
    group([rectangle(x(118), 30, button.width + 22, 28, 14), fill('#FFFFFF')]),
  ]);
  // Two faint slanted bars cross in the reading direction. They start and stop 180 beyond the
  // edges, so nothing of them shows before frame 40 or after 170.
  const shine = layer(
    'shine',
    [group([rectangle(0, 0, 60, 200), rectangle(90, 0, 20, 200), fill('#FFFFFF', 6)], { turned: 24 })],
    { at: moving([40, [x(-900), 30]], [170, [x(900), 30]]) },
  );
  const ground = layer('ground', [group([rectangle(MIDDLE, HEIGHT / 2, WIDTH, HEIGHT), fill(GROUND)])]);

  // The first layer is drawn on top. The ring thus comes out from behind the disc, and the shine
  // passes over the ground only.
  const layers = [pill, words, gavel, block, disc, ring, shine, ground];
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: FRAMES,
    w: WIDTH,
    h: HEIGHT,
    nm: 'auction banner',
    ddd: 0,
    assets: [],
    layers: layers.map((one, index) => ({ ...one, ind: index + 1 })),
  };
}

/** The middle of the first frame, at three times its size. */
async function firstFrame(page, animation) {
  // New content clears away the animation of the language before.
  await page.setContent('<body style="margin:0">');
  await page.addScriptTag({ path: `${root}node_modules/lottie-web/build/player/lottie_light.min.js` });
  await page.evaluate(animationData => {
    const rendererSettings = { preserveAspectRatio: 'xMidYMid slice' };
    window.lottie.loadAnimation({
      container: document.body,
      animationData,
      rendererSettings,
      autoplay: false,
    });
  }, animation);
  return sharp(await page.screenshot())
    .png({ palette: true, effort: 10 })
    .toBuffer();
}

const browser = await chromium.launch({ executablePath: findBrowser() });
/**
 * Three times 480 by 60 gives a PNG of 1440 by 180. The player's "slice" keeps the height and cuts
 * the sides evenly, so 480 of the 1440 are seen.
 */
const page = await browser.newPage({ viewport: { width: 480, height: HEIGHT }, deviceScaleFactor: 3 });
for (const [language, texts] of Object.entries(banners)) {
  const animation = banner(texts);
  const files = {
    [`auction-app-module/src/Animations/auctionBanner.${language}.json`]: `${JSON.stringify(animation)}\n`,
    [`assets/images/auction-banner/${language}.png`]: await firstFrame(page, animation),
  };
  for (const [file, content] of Object.entries(files)) {
    await writeFile(root + file, content);
    console.log(file);
  }
}
await browser.close();
