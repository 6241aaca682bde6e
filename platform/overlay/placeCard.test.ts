import { placeCard } from './placeCard';

const window = { width: 390, height: 844 };
const card = { width: 200, height: 100 };
const at = (start: number, top: number) => ({ start, top, width: 40, height: 40 });

test.each([
  ['below its anchor', at(20, 100), {}, { side: 'below', start: 20, top: 144 }],
  ['above it at the lower edge', at(20, 780), {}, { side: 'above', start: 20, top: 676 }],
  ['below it at the upper edge', at(20, 10), { side: 'above' }, { side: 'below', start: 20, top: 54 }],
  ['inside the window at its end', at(340, 100), {}, { side: 'below', start: 182, top: 144 }],
  ['centred', at(175, 400), { align: 'center', side: 'above' }, { side: 'above', start: 95, top: 296 }],
] as const)('a card lies %s', (_, anchor, wish, place) => {
  expect(placeCard(anchor, card, window, wish)).toEqual(place);
});

test('a card with no room on either side still starts inside the window', () => {
  expect(placeCard(at(20, 400), { width: 500, height: 900 }, window)).toMatchObject({ start: 8, top: 8 });
});
