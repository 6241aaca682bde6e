/**
 * Draws the sandbox's car pictures from the bodies in assets/sources/cars.
 *
 *   node scripts/makeCarPictures.mjs [--only saloon-red-front] [--out folder] [--scale 2] [--png]
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { chromium } from 'playwright-core';
import { bodies, paints } from '../assets/sources/cars/bodies.mjs';
import { scenes } from '../assets/sources/cars/scenes.mjs';
import { endSkin, sideSkin, topSkin } from '../assets/sources/cars/skins.mjs';
import { distanceField, read, through } from '../assets/sources/cars/spline.mjs';
import { findBrowser } from './browser.mjs';

/**
 * Gives the word after the flag, or `true` when the flag is the last word. Values from the command
 * line are strings, hence the `Number` around the scale.
 */
const option = (name, otherwise) => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? otherwise : (process.argv[at + 1] ?? true);
};
/**
 * Used as a regular expression on names such as saloon-red-front, so part of a name is enough, and
 * the empty default matches every shot.
 */
const only = option('only', '');
const out = option('out', new URL('../sandbox/pictures', import.meta.url).pathname);
const scale = Number(option('scale', 2));
const png = process.argv.includes('--png');
const source = name => readFile(new URL(`../assets/sources/cars/${name}`, import.meta.url), 'utf8');

/**
 * One triangle that reaches past the picture, to 3 on both axes, covers all of it without any
 * vertex data. The version line must be the very first thing in the shader.
 */
const FULL_SCREEN = `#version 300 es
void main() { gl_Position = vec4(vec2[3](vec2(-1, -1), vec2(3, -1), vec2(-1, 3))[gl_VertexID], 0, 1); }`;

/**
 * Bodies are measured in centimetres, the shader's scene in metres.
 */
const cm = value => value / 100;

/**
 * Distances to the two outlines, in the first two of four channels per cell. The grid of 600 by
 * 250 cells of 1 cm, starting at -30 and -20, is the same area as `box` in metres. `uOutlineBox`
 * in `bodyNumbers` repeats that box, so all three change together.
 */
function outlineData(body) {
  const grid = { left: -30, bottom: -20, width: 600, height: 250, cell: 1 };
  const lower = distanceField(through(body.lower, { closed: true, steps: 8 }), grid);
  const cabin = distanceField(through(body.cabin, { closed: true, steps: 8 }), grid);
  const values = new Array(grid.width * grid.height * 4).fill(0);
  lower.forEach((value, i) => {
    values[i * 4] = cm(value);
    values[i * 4 + 1] = cm(cabin[i]);
  });
  return { values, width: grid.width, height: grid.height, box: [-0.3, -0.2, 6, 2.5] };
}

/**
 * Samples three tables into one row of 512 points with four channels. The section is read over 0
 * to 240 and the tapers over 0 to 600, so whatever reads the row has to scale by the same lengths.
 */
function sectionData(body) {
  const values = [];
  // Averages nine readings from `x - reach` to `x + reach`, which rounds off kinks in the table. A
  // reach of 25 reads at every 6.25.
  const smooth = (table, x, reach) => {
    let sum = 0;
    for (let i = -4; i <= 4; i++) sum += read(table, x + (i * reach) / 4);
    return sum / 9;
  };
  for (let i = 0; i < 512; i++) {
    // The middle of each sample, where a texture's texels have their centres.
    const t = (i + 0.5) / 512;
    values.push(
      cm(smooth(body.section, t * 240, 1.2)),
      cm(smooth(body.taper, t * 600, 25)),
      cm(smooth(body.cabinTaper, t * 600, 25)),
      0,
    );
  }
  return values;
}

/**
 * Lengths go through `cm`; ratios and counts, such as the rise, the lean or the number of spokes,
 * must not. A body without a bed or rails sends zeros in their place.
 */
function bodyNumbers(body) {
  const c = body.cabinShape;
  return {
    uOutlineBox: [-0.3, -0.2, 6, 2.5],
    uLength: cm(body.length),
    uHalf: cm(body.half),
    uBelt: cm(body.belt),
    uRise: body.rise,
    uBow: cm(body.bow),
    uBowRear: cm(body.bowRear),
    uCrown: cm(body.crown),
    uCabin: [cm(c.half), c.lean, c.curve, cm(c.crown)],
    uCabinBow: [
      cm(body.cabinBow.front),
      cm(body.cabinBow.rear),
      cm(body.cabinBow.corner),
      cm(body.cabinBow.middle),
    ],
    uWheel: [...body.axles, body.wheel.tyre, body.wheel.rim].map(cm),
    uSpokes: [body.spokes.count, cm(body.spokes.width), body.spokes.taper, cm(body.spokes.twin)],
    uArch: [cm(body.arch.gap), cm(body.arch.flare), 0, 0],
    uBed: (body.bed ?? [0, 0, 0, 0]).map(cm),
    uMirror: [cm(body.mirror.x), cm(body.mirror.y), cm(body.mirror.z), body.mirror.size],
    uRails: (body.rails ?? [0, 0, 0, 0]).map(cm),
  };
}

/**
 * Degrees around the car's middle, counted from its length axis, then distance and eye height in
 * metres. At -142 the camera stands beyond the end where x is 0, at -38 beyond the other; all
 * three look from the same side.
 */
const VIEWS = {
  front: { turn: -142, far: 7.6, height: 1.5 },
  side: { turn: -90, far: 9.5, height: 1.3 },
  rear: { turn: -38, far: 7.6, height: 1.6 },
};
const cross = (a, b) => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]];
const dot = (a, b) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const unit = v => v.map(x => x / Math.hypot(...v));

/** Stands the camera by the view's rule, then frames the car: every body fills the picture alike. */
function camera(body, view) {
  const { turn, far, height } = VIEWS[view];
  const middle = [cm(body.length) / 2, 0, 0.7];
  const a = (turn * Math.PI) / 180;
  const eye = [middle[0] + Math.cos(a) * far, Math.sin(a) * far, height];
  const ahead = unit(middle.map((value, i) => value - eye[i]));
  // Crossing with the vertical keeps the horizon level. `up` needs no `unit`, as it comes from two
  // unit vectors at right angles.
  const right = unit(cross(ahead, [0, 0, 1]));
  const up = cross(right, ahead);
  // The outline's points on both sides of the car, and the points where the wheels touch the
  // ground, stand in for the whole body when it is measured.
  const points = [...body.lower, ...body.cabin, ...body.axles.map(x => [x, 0])].flatMap(([x, z]) =>
    [1, -1].map(side => {
      // The outline has no depth of its own, so a width is assumed: a narrower one for points more
      // than 10 cm above the belt, where the cabin is.
      const width = z > body.belt + 10 ? body.cabinShape.half * 0.8 : body.half * 0.94;
      const d = [cm(x) - eye[0], side * cm(width) - eye[1], cm(z) - eye[2]];
      // Dividing by the distance ahead gives the place in the picture at a zoom of 1.
      return [dot(d, right) / dot(d, ahead), dot(d, up) / dot(d, ahead)];
    }),
  );
  const reach = k => [Math.min(...points.map(p => p[k])), Math.max(...points.map(p => p[k]))];
  const [[left, end], [low, high]] = [reach(0), reach(1)];
  // The picture is 2 high and 2 * 4/3 wide, to match the 640 by 480 of the shots. The car may fill
  // 86% of the width or 66% of the height, whichever is reached first: a reach of 0.6 by 0.2
  // allows 3.82 and 6.6, so the zoom is 3.82.
  const zoom = Math.min((2 * (4 / 3) * 0.86) / (end - left), (2 * 0.66) / (high - low));
  return {
    uEye: eye,
    uTarget: middle,
    uZoom: zoom,
    // A little more room above than below, as a photographer leaves it.
    uShift: [((left + end) / 2) * zoom, ((low + high) / 2) * zoom + 0.06],
  };
}

/**
 * SwiftShader draws WebGL in software, so no graphics card is needed.
 */
const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--no-sandbox'],
});
const page = await browser.newPage();
page.on('console', message => console.log(message.text()));
await page.addScriptTag({ content: await source('studio.js') });
// `studio` comes from the script added just before. The camera stays on `window`, so what one
// `evaluate` sets is still there for the next.
await page.evaluate(
  async ([vertex, fragment]) => {
    window.camera = await window.studio(vertex, fragment);
  },
  [FULL_SCREEN, await source('car.frag')],
);
await mkdir(out, { recursive: true });

const sceneNames = Object.keys(scenes);
// Scenes take turns by body and paint: body 1 with paint 2 gets scene 3, counted around. The three
// views of a car share one scene, and `--scene` puts all shots in the same one.
for (const [bodyIndex, [bodyName, body]] of Object.entries(bodies).entries()) {
  const shots = Object.keys(paints).flatMap((paint, paintIndex) =>
    ['front', 'side', 'rear'].map(view => ({
      name: `${bodyName}-${paint}-${view}`,
      paint: paints[paint],
      view,
      scene: option('scene', sceneNames[(bodyIndex + paintIndex) % sceneNames.length]),
    })),
  );
  // Chosen before the distance fields and skins are made, so that a body without wanted shots
  // costs nothing.
  const wanted = shots.filter(({ name }) => new RegExp(only).test(name));
  if (!wanted.length) continue;
  const outline = outlineData(body);
  const skins = { uSide: sideSkin(body), uEnds: endSkin(body), uTop: topSkin(body) };
  // What belongs to the body is sent once for all its shots. Each skin makes two pictures, such as
  // `uSide` and `uSideKind`.
  await page.evaluate(
    async ({ outline, section, skins, numbers }) => {
      const c = window.camera;
      c.numbers('uOutline', outline.width, outline.height, outline.values);
      c.numbers('uSection', 512, 1, section);
      for (const [name, skin] of Object.entries(skins)) {
        await c.picture(name, skin.color, true);
        await c.picture(`${name}Kind`, skin.kind, true);
      }
      c.set(numbers);
      c.floorShade();
    },
    { outline, section: sectionData(body), skins, numbers: bodyNumbers(body) },
  );
  // Shots are grouped by scene, so each backdrop and floor is loaded once per body.
  for (const sceneName of new Set(wanted.map(shot => shot.scene))) {
    const scene = scenes[sceneName];
    await page.evaluate(
      async ({ scene, numbers }) => {
        await window.camera.picture('uBackdrop', scene.backdrop, true, true);
        await window.camera.picture('uFloor', scene.floor, true);
        window.camera.set(numbers);
      },
      {
        scene,
        numbers: {
          uSun: unit(scene.sun),
          uSunColor: scene.sunColor,
          uSkyTop: scene.skyTop,
          uSkyLow: scene.skyLow,
          uGround: scene.ground,
          uScene: scene.look,
          uWall: scene.wall,
        },
      },
    );
    for (const { name, paint, view } of wanted.filter(shot => shot.scene === sceneName)) {
      const start = Date.now();
      const data = await page.evaluate(
        async ({ numbers, scale, type }) => {
          window.camera.set(numbers);
          return window.camera.shoot(640, 480, scale, 0.72, type);
        },
        {
          scale,
          type: png ? 'image/png' : 'image/webp',
          numbers: {
            ...camera(body, view),
            uPaint: paint.color,
            uPaintLook: [paint.metal, paint.gloss, 0, 0],
          },
        },
      );
      // The picture crosses from the page as base64 text, since `evaluate` can return only what
      // can be serialised.
      const file = Buffer.from(data, 'base64');
      await writeFile(`${out}/${name}.${png ? 'png' : 'webp'}`, file);
      console.log(`${name} ${(file.length / 1024).toFixed(1)} KB ${Date.now() - start} ms`);
    }
  }
}
await browser.close();
