import { makeRandom } from '../world/random';

const BLOCK = 64;
const GROUNDS = { '#e6e2da': 12, '#ddd8ce': 6, '#cfe5c3': 2, '#bcdcee': 1 };

/** A town that goes on for ever: blocks between streets, and now and then a main road. Always the same for a tile. */
export function drawTile(zoom: number, x: number, y: number) {
  const random = makeRandom((x * 7919 + y * 104_729 + zoom) % 2 ** 31);
  const blocks = Array.from({ length: 16 }, (_, i) => {
    const [left, top] = [(i % 4) * BLOCK + 4, Math.floor(i / 4) * BLOCK + 4];
    return `<rect x="${left}" y="${top}" width="56" height="56" rx="4" fill="${random.weighted(GROUNDS)}"/>`;
  });
  const roads = (x % 2 ? 'M128 0V256' : '') + (y % 2 ? 'M0 128H256' : '');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
<rect width="256" height="256" fill="#fff"/>${blocks.join('')}<path d="${roads}" stroke="#f8d98a" stroke-width="10"/>
</svg>`;
}
