import { pageAfterSwipe } from './pageAfterSwipe';

test.each([
  ['a short pull goes back', 1, 1.3, 0, 1],
  ['a pull past the middle goes on', 1, 1.6, 0, 2],
  ['a fling goes on early', 1, 1.1, 4, 2],
  ['a fling back goes back', 1, 0.9, -4, 0],
  ['even a hard fling turns one page', 0, 0.9, 30, 1],
  ['the last page is the last', 3, 3, 9, 3],
  ['the first page is the first', 0, 0, -9, 0],
])('%s', (_, from, position, speed, page) => {
  expect(pageAfterSwipe(from, position, speed, 3)).toBe(page);
});
