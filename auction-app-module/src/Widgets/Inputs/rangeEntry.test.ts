import { numberIn, rangeAfterEntry } from './rangeEntry';

test.each<[0 | 1, string, number[]]>([
  [0, '1,5 km00', [1500, 9000]],
  [0, '٢٥٠٠', [2500, 9000]],
  [0, '9000', [9000, 9000]],
  [0, '', [1, 9000]],
  [0, '0', [1, 9000]],
  [0, '600,000', [1, 9000]],
  [0, '9001', [1, 500_000]],
  [1, '', [1000, 500_000]],
  [1, '2,000,000', [1000, 500_000]],
  [1, '999', [1, 500_000]],
])('end %d of 1,000 to 9,000, left with "%s", gives %j', (end, text, range) => {
  expect(rangeAfterEntry(end, numberIn(text), [1000, 9000], [1, 500_000])).toEqual(range);
});
