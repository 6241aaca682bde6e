/**
 * `npm run fonts`: cuts the fonts down to what the app draws, and writes the names of its glyphs, which the types follow.
 *
 * Android gets a Cairo of its own, whose letters stand higher in their lines.
 *
 * A glyph is in use when its whole name stands in quotes somewhere in `src`. That takes along some words which are no
 * icons, at about a hundred bytes each, and misses a name that is put together at run time.
 *
 * With `--check` it writes nothing, and fails when the fonts do not hold the glyphs that are listed. An icon whose name is
 * not listed is a type error, so a word that happens to be a glyph's name needs no new fonts.
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { format, resolveConfig } from 'prettier';
import subsetFont from 'subset-font';

const GLYPHS = 'src/core/glyphs.ts';
const ICONS = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons';
const ICON_SETS = { materialGlyphs: 'MaterialIcons', communityGlyphs: 'MaterialCommunityIcons' };
const WEIGHTS = ['300Light', '400Regular', '500Medium', '600SemiBold', '700Bold'];

/** What Inter keeps. The system's own font draws any other letter. */
const LETTERS = [
  [0x20, 0x17f], // Latin, with the accents of Europe and Turkey
  [0x218, 0x21b], // Romanian
  [0x300, 0x30c], // accents that follow their letter
  [0x400, 0x45f], // Cyrillic
  [0x490, 0x491],
  [0x2000, 0x206f], // dashes, quotation marks, bullets, spaces
  [0x20ac, 0x20ac], // €
  [0x2122, 0x2122], // ™
  [0x2190, 0x2193], // arrows
  [0x2212, 0x2212], // minus
  [0x2713, 0x2713], // tick
].flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, index) => first + index));

/** Spacing, the placing of accents, and digits of one width; none of the alternative letter forms. */
const FEATURES = ['kern', 'calt', 'ccmp', 'locl', 'mark', 'mkmk', 'tnum'];

const cut = (path, codePoints, keepFeatures) =>
  subsetFont(readFileSync(path), String.fromCodePoint(...codePoints), { keepFeatures });

/**
 * Android cuts off what sticks out of a line. Where Cairo's lines are drawn close, that is the dots under a final ي, while
 * there is room above: so its letters move up, by this many thousandths of their size.
 */
const RISE = 75;

function raised(path) {
  const font = readFileSync(path);
  // Both tables hold how far a line reaches above the letters' foot, and after it how far below, as a negative number.
  for (const [table, place] of [
    ['hhea', 4],
    ['OS/2', 68],
  ]) {
    const above = font.readUInt32BE(font.indexOf(table) + 8) + place;
    for (const reach of [above, above + 2]) font.writeInt16BE(font.readInt16BE(reach) - RISE, reach);
  }
  return font;
}

const isCheck = process.argv.includes('--check');

const quotedWords = () =>
  readdirSync('src', { recursive: true })
    .map(name => join('src', name))
    .filter(path => /(?<!\.test)\.tsx?$/.test(path) && resolve(path) !== resolve(GLYPHS))
    .flatMap(path => readFileSync(path, 'utf8').match(/(?<=['"`])[a-z0-9-]+(?=['"`])/g) ?? []);

const listedNames = () => readFileSync(GLYPHS, 'utf8').match(/[a-z0-9-]+(?='?: \d)/g);

const wanted = new Set(isCheck ? listedNames() : quotedWords());

const files = new Map();

let source =
  '// Written by `npm run fonts`. Run it when a name is missing here, and after a merge conflict.\n';
for (const [constant, set] of Object.entries(ICON_SETS)) {
  const all = JSON.parse(readFileSync(`${ICONS}/glyphmaps/${set}.json`, 'utf8'));
  const used = Object.entries(all).filter(([name]) => wanted.has(name));
  const codePoints = used.map(([, codePoint]) => codePoint);
  files.set(`assets/fonts/${set}.ttf`, await cut(`${ICONS}/Fonts/${set}.ttf`, codePoints, []));
  source += `\nexport const ${constant} = ${JSON.stringify(Object.fromEntries(used), null, 2)};\n`;
}
files.set(GLYPHS, Buffer.from(await format(source, { ...(await resolveConfig(GLYPHS)), filepath: GLYPHS })));

for (const weight of WEIGHTS) {
  const whole = `node_modules/@expo-google-fonts/inter/${weight}/Inter_${weight}.ttf`;
  files.set(`assets/fonts/Inter_${weight}.ttf`, await cut(whole, LETTERS, FEATURES));
  const cairo = raised(`node_modules/@expo-google-fonts/cairo/${weight}/Cairo_${weight}.ttf`);
  // All of it: this only writes its checksums anew.
  files.set(`assets/fonts/Cairo_${weight}.ttf`, await subsetFont(cairo, '', { keepAllGlyphs: true }));
}

const stale = [...files].filter(
  ([path, content]) => !existsSync(path) || !content.equals(readFileSync(path)),
);
for (const [path, content] of stale) {
  if (isCheck) {
    console.error(`${path} is out of date: run \`npm run fonts\`.`);
    process.exitCode = 1;
  } else {
    writeFileSync(path, content);
    console.log(`Wrote ${path}`);
  }
}
