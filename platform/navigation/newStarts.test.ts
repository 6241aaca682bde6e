import { createNewStarts } from './newStarts';

const MINUTE = 60_000;

test.each([
  ['an hour away', [[0, 60]], 0],
  ['a minute longer', [[0, 61]], 1],
  ['a look every 50 minutes', Array.from({ length: 9 }, () => [1, 49]), 4],
  ['a call after an hour of work', [[65, 5]], 0],
  ['a break after an hour of work', [[65, 6]], 1],
])('%s: new starts', (_, day, count) => {
  let now = 0;
  const starts = createNewStarts(() => now);
  for (const [atWork, away] of day as [number, number][]) {
    now += atWork * MINUTE;
    starts.leave();
    now += (away * MINUTE) / 2;
    // A browser tells of a window that was left, and again of one that is hidden.
    starts.leave();
    now += (away * MINUTE) / 2;
    starts.comeBack();
    starts.comeBack();
  }
  expect(starts.count()).toBe(count);
});

test('once there is work in another window, each return may be from there, though not for ever', () => {
  let now = 0;
  const starts = createNewStarts(() => now);
  const lookAway = (minutes: number) => {
    starts.leave();
    now += minutes * MINUTE;
    starts.comeBack();
  };
  lookAway(1);
  starts.expectWorkElsewhere();
  expect(starts.count()).toBe(0);
  lookAway(30);
  lookAway(40);
  expect(starts.count()).toBe(2);
  lookAway(1);
  expect(starts.count()).toBe(2);
});
