import { getBullets } from './bullets';
import { getLegend, getMarkers } from './Report/damages';
import { getActiveSection } from './sections';

test.each([
  [1, 0, ''],
  [2, 1, '0l 1l'],
  [4, 3, '0m 1l 2l 3l'],
  [10, 0, '0l 1l 2l 3m 4s'],
  [10, 6, '2s 3m 4l 5l 6l 7m 8s'],
  [10, 9, '5s 6m 7l 8l 9l'],
])('the bullets of %i pages at page %i', (pages, current, row) => {
  expect(
    getBullets(pages, current)
      .map(({ page, size }) => page + size[0]!)
      .join(' '),
  ).toBe(row);
});

const ALL = { carInfo: 500, carFeatures: 800, exteriorCondition: 1100, comments: 2000 };

test.each([
  [10, ALL, 'carInfo'],
  [801, ALL, 'carFeatures'],
  [1101, ALL, 'exteriorCondition'],
  [Infinity, ALL, 'comments'],
  [1500, { ...ALL, exteriorCondition: undefined }, 'carFeatures'],
  [900, { ...ALL, carFeatures: undefined }, 'carInfo'],
  [Infinity, { ...ALL, comments: undefined }, 'exteriorCondition'],
  [10, {}, undefined],
])('the tab at offset %d of %j', (offset, tops, section) => {
  expect(getActiveSection(offset, tops)).toBe(section);
});

test('marks move to the size of the outline; one that is not drawn keeps its line in the legend', () => {
  const touch_point = { xcor: 100, ycor: 50 };
  const damages = [
    { name: 'S1 - Scratch', scratches: { touch_point, device_dimensions: { width: 200, height: 500 } } },
    { name: 'D - Dent - deep', scratches: { touch_point, _deleted: true } },
    { name: 'S1 - Scratch', scratches: { touch_point }, picture: { url: 'close-up' } },
    { name: 'P - Paint' },
  ];
  expect(getMarkers(damages, 300, 250)).toEqual([
    { label: 'S1', x: 150, y: 25 },
    { label: 'S1', x: 100, y: 50, url: 'close-up' },
  ]);
  expect(getLegend(damages)).toEqual(['S1: Scratch', 'D: Dent - deep', 'P: Paint']);
});
