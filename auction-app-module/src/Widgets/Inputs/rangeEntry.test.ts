import { rangeAfterEntry } from './rangeEntry';

test.each<[0 | 1, number | undefined, number[]]>([
  [0, 1500, [1500, 9000]],
  [0, 9000, [9000, 9000]],
  [0, undefined, [1, 9000]],
  [0, 0, [1, 9000]],
  [0, 600_000, [1, 9000]],
  [0, 9001, [1, 500_000]],
  [1, undefined, [1000, 500_000]],
  [1, 2_000_000, [1000, 500_000]],
  [1, 999, [1, 500_000]],
])('end %d of 1,000 to 9,000, left with %d, gives %j', (end, typed, range) => {
  expect(rangeAfterEntry(end, typed, [1000, 9000], [1, 500_000])).toEqual(range);
});
