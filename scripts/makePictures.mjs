/**
 * Makes the app's artwork from the SVG files in assets/sources:
 *
 *   pieces.svg         what several pictures share: cars, people, phones
 *   drawings/*.svg     become components in src/components/icons
 *   pictures/**.svg    become assets/images/**.png at one, two and three times their size
 *
 * `node scripts/makePictures.mjs [part of a name]` makes all of them, or those that match.
 * A source places a piece with `<use href="#name" style="--color: …"/>`.
 */
import { mkdir, readFile, readdir, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { chromium } from 'playwright-core';
import prettier from 'prettier';
import sharp from 'sharp';

const root = new URL('..', import.meta.url).pathname;
const sources = join(root, 'assets/sources');
const icons = join(root, 'src/components/icons');
const wanted = process.argv[2] ?? '';

const svgFiles = async folder =>
  (await readdir(join(sources, folder), { recursive: true }))
    .filter(file => file.endsWith('.svg') && join(folder, file).includes(wanted))
    .map(file => join(folder, file));

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
});
const pieces = await readFile(join(sources, 'pieces.svg'), 'utf8');

/** Runs in the page: the elements of a drawing as the text of a component's body. */
function toElements([text, isPiece]) {
  const svg = new DOMParser().parseFromString(text, 'image/svg+xml').documentElement;
  const used = new Set(['Canvas']);
  const placed = new Set();
  const variables = new Set();
  let hasIds = false;
  const upper = name => name[0].toUpperCase() + name.slice(1);
  const component = name => name.split('-').map(upper).join('');
  const camel = name => name.replace(/-(.)/g, (_, letter) => letter.toUpperCase());
  const value = (name, raw) => {
    const variable = /^var\(--([\w-]+)\)$/.exec(raw);
    if (variable) {
      variables.add(camel(variable[1]));
      return `{${camel(variable[1])}}`;
    }
    const reference = /^url\(#(.+)\)$/.exec(raw);
    if (reference || name === 'id') {
      hasIds = true;
      return reference ? `{\`url(#\${id}${reference[1]})\`}` : `{\`\${id}${raw}\`}`;
    }
    return /^-?[\d.]+$/.test(raw) ? `{${Number(raw)}}` : JSON.stringify(raw);
  };
  const walk = element => {
    if (element.tagName === 'use') {
      const name = component(element.getAttribute('href').slice(1));
      placed.add(name);
      const props = [...element.style].map(
        property => `${camel(property.slice(2))}="${element.style.getPropertyValue(property).trim()}"`,
      );
      const piece = `<${name} ${props.join(' ')} />`;
      const around = [...element.attributes].filter(({ name: key }) => !['href', 'style'].includes(key));
      if (!around.length) return piece;
      used.add('G');
      return `<G ${around.map(({ name: key, value: raw }) => `${camel(key)}=${value(key, raw)}`).join(' ')}>${piece}</G>`;
    }
    const tag = { g: 'G' }[element.tagName] ?? upper(element.tagName);
    used.add(tag);
    const attributes = [...element.attributes].map(
      ({ name, value: raw }) => `${camel(name)}=${value(name, raw)}`,
    );
    return `<${tag} ${attributes.join(' ')}>${[...element.children].map(walk).join('')}</${tag}>`.replace(
      new RegExp(`></${tag}>$`),
      element.children.length ? `></${tag}>` : '/>',
    );
  };
  const shapes = [...(isPiece ? svg.firstElementChild : svg).children].map(walk).join('');
  const canvas = Object.fromEntries(['width', 'height', 'viewBox'].map(key => [key, svg.getAttribute(key)]));
  used.delete('Canvas');
  return {
    shapes,
    canvas,
    fixed: svg.dataset.fixed !== undefined,
    inherits: svg.getAttribute('fill'),
    used: [...used].sort(),
    placed: [...placed].sort(),
    variables: [...variables],
    hasIds,
  };
}

const page = await browser.newPage();
const write = async (file, code) => {
  const options = await prettier.resolveConfig(file);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, await prettier.format(code, { ...options, parser: 'typescript' }));
};
const importLines = ({ used, placed, hasIds }, from) =>
  [
    `import { ${used.join(', ')} } from 'react-native-svg';`,
    hasIds && `import { useDrawingId } from '${from}/useDrawingId';`,
    ...placed.map(name => `import { ${name} } from '${from}/pieces/${name}';`),
  ]
    .filter(Boolean)
    .join('\n');

const needed = new Set();
for (const file of await svgFiles('drawings')) {
  const name = basename(file, '.svg');
  const drawing = await page.evaluate(toElements, [await readFile(join(sources, file), 'utf8'), false]);
  drawing.placed.forEach(piece => needed.add(piece));
  const size = Object.entries(drawing.canvas)
    .filter(([, value]) => value !== null)
    .map(([key, value]) => `${key}=${key === 'viewBox' ? `"${value}"` : `{${Number(value)}}`}`)
    .join(' ');
  const takes = drawing.fixed ? '' : 'props: DrawingProps';
  await write(
    join(icons, `${name}.tsx`),
    `// Made by scripts/makePictures.mjs from assets/sources/${file}.
${importLines(drawing, '.')}
import { Canvas${drawing.fixed ? '' : ', type DrawingProps'} } from './Canvas';

export function ${name}(${takes}) {
  ${drawing.hasIds ? 'const id = useDrawingId();' : ''}
  return <Canvas ${size}${drawing.fixed ? '' : ' {...props}'}>${drawing.shapes}</Canvas>;
}
`,
  );
}

/** Each piece that a component places becomes a component of its own. */
const pieceTexts = await page.evaluate(text => {
  const all = new DOMParser().parseFromString(text, 'image/svg+xml').documentElement;
  return [...all.children].map(piece => {
    const name = piece.id
      .split('-')
      .map(word => word[0].toUpperCase() + word.slice(1))
      .join('');
    piece.removeAttribute('id');
    return [name, `<svg xmlns="http://www.w3.org/2000/svg">${piece.outerHTML}</svg>`];
  });
}, pieces);
const texts = new Map(pieceTexts);
for (const name of needed) {
  const piece = await page.evaluate(toElements, [texts.get(name), true]);
  piece.placed.forEach(inner => needed.add(inner));
  const props = piece.variables.length
    ? `{ ${piece.variables.join(', ')} }: { ${piece.variables.map(variable => `${variable}: string`).join('; ')} }`
    : '';
  await write(
    join(icons, 'pieces', `${name}.tsx`),
    `// Made by scripts/makePictures.mjs from assets/sources/pieces.svg.
${importLines(piece, '..')}

export function ${name}(${props}) {
  ${piece.hasIds ? 'const id = useDrawingId();' : ''}
  return <>${piece.shapes}</>;
}
`,
  );
}

let total = 0;
for (const file of await svgFiles('pictures')) {
  const text = await readFile(join(sources, file), 'utf8');
  const [, width, height] = /<svg[^>]* width="([\d.]+)" height="([\d.]+)"/.exec(text).map(Number);
  const target = join(root, 'assets/images', file.replace(/^pictures\//, '').replace(/\.svg$/, ''));
  await mkdir(dirname(target), { recursive: true });
  for (const scale of [1, 2, 3]) {
    const shot = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
    await shot.setContent(
      `<body style="margin:0"><div style="position:absolute;width:0;height:0;overflow:hidden">${pieces}</div>${text.replace('<svg', '<svg style="display:block"')}</body>`,
    );
    const png = await shot.screenshot({ omitBackground: true });
    await shot.close();
    const small = await sharp(png)
      .png({ palette: true, quality: 90, effort: 10, compressionLevel: 9 })
      .toBuffer();
    if (small.length > 60 * 1024) throw new Error(`${file} at ${scale} takes ${small.length} bytes.`);
    total += small.length;
    await writeFile(`${target}${scale > 1 ? `@${scale}x` : ''}.png`, small);
  }
}
console.log(`${(total / 1024).toFixed(0)} KB of pictures`);
await browser.close();
