import { readFileSync } from 'node:fs';
import { TextDecoder } from 'node:util';

interface Font {
  ascent: number;
  descent: number;
  unitsPerEm: number;
  layout: (text: string) => { glyphs: { bbox: { minY: number; maxY: number } }[] };
}

// Expo's own does not know how fonts write their names.
Object.assign(globalThis, { TextDecoder });
const { create } = jest.requireActual<{ create: (file: Buffer) => Font }>('fontkit');

test.each(['300Light', '400Regular', '500Medium', '600SemiBold', '700Bold'])(
  'a line on Android holds all of "دبي إلى" in %s',
  weight => {
    const font = create(readFileSync(`assets/fonts/Cairo_${weight}.ttf`));
    // Most lines are one and a half times as high as their letters. What a line lacks is taken off both sides alike.
    const lack = (font.ascent - font.descent - 1.5 * font.unitsPerEm) / 2;
    const boxes = font.layout('دبي إلى').glyphs.map(({ bbox }) => bbox);
    expect(Math.min(...boxes.map(({ minY }) => minY))).toBeGreaterThan(font.descent + lack);
    expect(Math.max(...boxes.map(({ maxY }) => maxY))).toBeLessThan(font.ascent - lack);
  },
);
