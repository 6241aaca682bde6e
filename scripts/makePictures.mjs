/**
 * Makes the app's artwork from the SVG files in assets/sources:
 *
 *   pieces/*.svg       what several pictures share: a car, a phone, a badge
 *   drawings/*.svg     become components in src/components/icons
 *   pictures/**.svg    become PNG files, at the same place in assets
 *   auction/*.svg      become PNG files of the auction module, which carries its own pictures
 *
 *   node scripts/makePictures.mjs [part of a path]
 *
 * A source places a piece with `<use href="#suv" style="--paint: #CBD5E1"/>`; the piece reads the colour with
 * `var(--paint, #E52B2B)`. Pictures come at three times their size unless `data-scale` says otherwise: browsers get
 * only the plain file, never an `@3x`, and phones scale it down. `data-directed` adds a mirrored twin for Arabic,
 * in which parts of the class "upright" stay as they are. Lettering is set in bold Inter or Cairo.
 */
import { mkdir, readFile, readdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { findBrowser } from './browser.mjs';
import { makeComponents } from './svgComponents.mjs';

const USUAL_SCALE = 3;
const MOST_BYTES = 60 * 1024;
/** Where the PNG files of each folder of sources go. */
const DESTINATIONS = { pictures: 'assets', auction: 'auction-app-module/src/Assets/Images' };

const root = new URL('..', import.meta.url).pathname;
const wanted = process.argv[2] ?? '';

/** Names and texts of a folder's sources. */
async function sourcesIn(folder) {
  const path = join(root, 'assets/sources', folder);
  const files = (await readdir(path, { recursive: true })).filter(file => file.endsWith('.svg')).sort();
  return Promise.all(
    files.map(async file => [file.replace(/\.svg$/, ''), await readFile(join(path, file), 'utf8')]),
  );
}

const [pieces, drawings] = await Promise.all(['pieces', 'drawings'].map(sourcesIn));
const only = (folder, sources) => sources.filter(([name]) => `${folder}/${name}`.includes(wanted));

const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: ['--no-sandbox'],
});

await makeComponents({
  page: await browser.newPage(),
  drawings: only('drawings', drawings),
  pieces: new Map(pieces),
  folder: join(root, 'src/components/icons'),
});

const shapes = svg => svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));
const shared = pieces.map(([name, svg]) => `<g id="${name}" fill="none">${shapes(svg)}</g>`).join('');

const canvas = await browser.newPage({ viewport: { width: 2400, height: 1100 } });
await canvas.setContent(
  `<body style="margin: 0"><svg width="0" height="0" style="position: absolute">${shared}</svg>
   <main style="display: flex"></main>`,
);
await Promise.all(['Inter', 'Cairo'].map(loadFont));

for (const [folder, destination] of Object.entries(DESTINATIONS)) {
  for (const [name, svg] of only(folder, await sourcesIn(folder))) {
    await canvas.locator('main').evaluate((main, source) => (main.innerHTML = source), svg);
    await canvas.evaluate(enlarge, Number(/data-scale="(.*?)"/.exec(svg)?.[1] ?? USUAL_SCALE));
    await save(`${destination}/${name}.png`);
    if (!svg.includes('data-directed')) continue;
    await canvas.evaluate(mirror);
    await save(`${destination}/${name}-rtl.png`);
  }
}
await browser.close();

/** The app's own font, so that lettering comes out the same on every machine. */
async function loadFont(family) {
  const file = `node_modules/@expo-google-fonts/${family.toLowerCase()}/700Bold/${family}_700Bold.ttf`;
  const source = `url(data:font/ttf;base64,${await readFile(join(root, file), 'base64')})`;
  await canvas.evaluate(
    async font => void document.fonts.add(await new FontFace(font.family, font.source).load()),
    { family, source },
  );
}

/** Runs in the page. */
function enlarge(scale) {
  const svg = document.querySelector('main > svg');
  const { width, height } = svg.getBoundingClientRect();
  if (!svg.hasAttribute('viewBox')) svg.setAttribute('viewBox', `0 0 ${width} ${height}`);
  svg.setAttribute('width', width * scale);
  svg.setAttribute('height', height * scale);
}

/** Runs in the page. */
function mirror() {
  const svg = document.querySelector('main > svg');
  const flip = (element, middle) => {
    const before = element.getAttribute('transform') ?? '';
    element.setAttribute('transform', `${before} translate(${2 * middle} 0) scale(-1 1)`);
  };
  for (const part of svg.querySelectorAll('.upright')) {
    const { x, width } = part.getBBox();
    flip(part, x + width / 2);
  }
  const all = document.createElementNS(svg.namespaceURI, 'g');
  all.append(...svg.childNodes);
  svg.append(all);
  flip(all, svg.viewBox.baseVal.width / 2);
}

async function save(path) {
  const shot = await canvas.locator('main > svg').screenshot({ omitBackground: true });
  const picture = await sharp(shot)
    .png({ palette: true, dither: 0, quality: 90, effort: 10, compressionLevel: 9 })
    .toBuffer();
  if (picture.length > MOST_BYTES) throw new Error(`${path} takes ${picture.length} bytes.`);
  const file = join(root, path);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, picture);
}
