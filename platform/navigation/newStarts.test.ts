import { createNewStarts } from './newStarts';

const MINUTE = 60_000;

test.each([
  ['an hour away', [60], 0],
  ['a minute longer', [61], 1],
  ['many short absences', [40, 40, 40], 0],
  ['two nights', [600, 600], 2],
])('%s: new starts', (_, absences, count) => {
  let now = 0;
  const starts = createNewStarts(() => now);
  for (const minutes of absences) {
    starts.leave();
    now += (minutes * MINUTE) / 2;
    // A browser tells of a window that was left, and again of one that is hidden.
    starts.leave();
    now += (minutes * MINUTE) / 2;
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
