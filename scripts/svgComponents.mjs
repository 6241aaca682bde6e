import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { ESLint } from 'eslint';
import prettier from 'prettier';

const pascal = name => name.replace(/(^|-)(.)/g, (_, dash, letter) => letter.toUpperCase());

/** Writes each drawing as a component, and each piece that one of them places. */
export async function makeComponents({ page, drawings, pieces, folder }) {
  const placed = new Set();
  const parse = async svg => {
    const parsed = await page.evaluate(toElements, svg);
    parsed.pieces.forEach(piece => placed.add(piece));
    return parsed;
  };

  for (const [name, svg] of drawings) {
    const drawing = await parse(svg);
    const isFixed = svg.includes('data-fixed');
    await write(join(folder, `${name}.tsx`), [
      `// Made by scripts/makePictures.mjs from assets/sources/drawings/${name}.svg.`,
      ...importsOf(drawing, '.'),
      `import { Canvas${isFixed ? '' : ', type DrawingProps'} } from './Canvas';`,
      `export function ${name}(${isFixed ? '' : 'props: DrawingProps'}) {`,
      drawing.hasIds && 'const id = useDrawingId();',
      `return <Canvas ${drawing.canvas} ${isFixed ? '' : '{...props}'}>${drawing.elements}</Canvas>;`,
    ]);
  }

  // The set grows while pieces place others.
  for (const name of placed) {
    const piece = await parse(pieces.get(name));
    const colors = piece.colors.map(([color, value]) => `${color} = '${value}'`);
    const types = piece.colors.map(([color]) => `${color}?: string`);
    await write(join(folder, 'pieces', `${pascal(name)}.tsx`), [
      `// Made by scripts/makePictures.mjs from assets/sources/pieces/${name}.svg.`,
      ...importsOf({ ...piece, tags: [...new Set(['G', ...piece.tags])] }, '..'),
      `export function ${pascal(name)}(${colors.length ? `{ ${colors} }: { ${types.join('; ')} }` : ''}) {`,
      piece.hasIds && 'const id = useDrawingId();',
      `return <G fill="none">${piece.elements}</G>;`,
    ]);
  }

  // It puts the imports in order.
  await ESLint.outputFixes(await new ESLint({ fix: true }).lintFiles(folder));
}

const importsOf = ({ tags, hasIds, pieces }, up) => [
  tags.length > 0 && `import { ${tags.join(', ')} } from 'react-native-svg';`,
  hasIds && `import { useDrawingId } from '${up}/useDrawingId';`,
  ...pieces.map(
    name => `import { ${pascal(name)} } from '${up === '.' ? './pieces' : '.'}/${pascal(name)}';`,
  ),
];

async function write(file, lines) {
  const code = `${lines.filter(Boolean).join('\n').replace('\nexport', '\n\nexport')}\n}\n`;
  await mkdir(dirname(file), { recursive: true });
  const options = await prettier.resolveConfig(file);
  await writeFile(file, await prettier.format(code, { ...options, parser: 'typescript' }));
}

/** Runs in the page: what a component needs to draw an SVG. */
function toElements(text) {
  const svg = new DOMParser().parseFromString(text, 'image/svg+xml').documentElement;
  const tags = new Set();
  const pieces = new Set();
  const colors = new Map();
  let hasIds = false;

  const camel = name => name.replace(/-(.)/g, (_, letter) => letter.toUpperCase());
  const upper = name => name[0].toUpperCase() + name.slice(1);

  const valueOf = (name, value) => {
    const color = /^var\(--([\w-]+), (.+)\)$/.exec(value);
    if (color) {
      colors.set(camel(color[1]), color[2]);
      return `{${camel(color[1])}}`;
    }
    const reference = /^url\(#(.+)\)$/.exec(value);
    if (reference || name === 'id') {
      hasIds = true;
      return reference ? `{\`url(#\${id}${reference[1]})\`}` : `{\`\${id}${value}\`}`;
    }
    return /^-?[\d.]+$/.test(value) ? `{${Number(value)}}` : JSON.stringify(value);
  };
  const attributesOf = element =>
    [...element.attributes]
      .filter(({ name }) => !['href', 'style', 'class'].includes(name))
      .map(({ name, value }) => `${camel(name)}=${valueOf(name, value)}`)
      .join(' ');

  const pieceOf = use => {
    const name = use.getAttribute('href').slice(1);
    pieces.add(name);
    const given = [...use.style].map(
      name => `${camel(name.slice(2))}=${valueOf(name, use.style.getPropertyValue(name).trim())}`,
    );
    const piece = `<${upper(camel(name))} ${given.join(' ')} />`;
    const place = attributesOf(use);
    if (!place) return piece;
    tags.add('G');
    return `<G ${place}>${piece}</G>`;
  };

  const elementOf = element => {
    if (element.tagName === 'use') return pieceOf(element);
    const tag = upper(element.tagName);
    tags.add(tag);
    const opening = `<${tag} ${attributesOf(element)}`;
    const inner = [...element.children].map(elementOf).join('');
    return inner ? `${opening}>${inner}</${tag}>` : `${opening}/>`;
  };

  const elements = [...svg.children].map(elementOf).join('');
  const canvas = ['width', 'height', 'viewBox']
    .filter(name => svg.hasAttribute(name))
    .map(name => `${name}=${valueOf(name, svg.getAttribute(name))}`);
  return {
    elements,
    canvas: canvas.join(' '),
    tags: [...tags].sort(),
    pieces: [...pieces].sort(),
    colors: [...colors],
    hasIds,
  };
}
