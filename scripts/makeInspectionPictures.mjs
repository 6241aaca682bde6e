/**
 * Draws the pictures of the sandbox's inspection reports from assets/sources/cars/inspection.mjs.
 *
 *   node scripts/makeInspectionPictures.mjs
 */
import sharp from 'sharp';
import {
  PAINTS,
  chips,
  dashboard,
  dent,
  engine,
  outline,
  scratch,
  wheel,
} from '../assets/sources/cars/inspection.mjs';

const fileOf = name => new URL(`../sandbox/pictures/inspection-${name}`, import.meta.url).pathname;
/**
 * SVG counts 72 dots to the inch by default, so a density of 108 draws the photos at one and a
 * half times their stated size.
 */
const savePhoto = (name, svg) =>
  sharp(Buffer.from(svg), { density: 108 })
    .webp({ quality: 80 })
    .toFile(fileOf(`${name}.webp`));

await sharp(Buffer.from(outline())).png({ palette: true }).toFile(fileOf('outline.png'));
await savePhoto('dashboard', dashboard());
await savePhoto('engine', engine());
// Each of these four is drawn once per paint, and the name joins both, as in `scratch-` and the
// paint's key.
for (const [name, draw] of Object.entries({ scratch, dent, chips, wheel })) {
  for (const [colour, paint] of Object.entries(PAINTS)) await savePhoto(`${name}-${colour}`, draw(paint));
}
