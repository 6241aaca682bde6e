/*
 * Checks the calendar's grids against a fixed today, 15 May 2024. The band is compared as a short
 * string, the shape of a month by its weeks and its first filled column, and the reach of the
 * calendar by the days that are not disabled.
 */
import { rangeOf } from '#/core/format';
import { getGrids, monthsUpTo } from './getGrids';

const today = new Date(2024, 4, 15);
const validRange = rangeOf({ days: 90 }, today);
/**
 * Days outside March roll over: march(-3) is 26 February, as day 0 is the 29th in this leap year,
 * and march(33) is 2 April.
 */
const march = (day: number) => new Date(2024, 2, day);

/** "(" and ")" are the round ends of the band "=", and "o" is a filled circle. */
function picture(first: Date, startDate: Date, endDate?: Date) {
  return getGrids(first, { startDate, endDate }, validRange, today)
    .flat()
    .flatMap(cell => {
      // Without a band only an end of the range leaves a mark; other days and empty places drop
      // out.
      if (!cell?.inRange) return cell?.selected ? [`o${cell.dayOfMonth}`] : [];
      return `${cell.leftCrop ? '(' : ''}${cell.selected ? 'o' : '='}${cell.dayOfMonth}${cell.rightCrop ? ')' : ''}`;
    })
    .join(' ');
}

test.each([
  ['a start alone', march(1), march(5), undefined, 'o5'],
  ['over a weekend', march(1), march(8), march(11), '(o8 =9 =10 o11)'],
  ['a single day', march(1), march(8), march(8), '(o8)'],
  ['from the month before', march(1), march(-3), march(2), '(=1 o2)'],
  ['into the next month', march(1), march(30), march(33), '(o30 =31)'],
  ['ending on a first', march(1), march(-3), march(1), 'o1'],
  ['starting on a last', march(1), march(31), march(33), 'o31'],
  [
    'a first that is a Sunday stays square',
    new Date(2024, 8, 1),
    new Date(2024, 7, 30),
    new Date(2024, 8, 2),
    '=1 o2)',
  ],
  [
    'a last that is a Saturday too',
    new Date(2024, 7, 1),
    new Date(2024, 7, 30),
    new Date(2024, 8, 2),
    '(o30 =31',
  ],
])('the band: %s', (_, first, startDate, endDate, expected) => {
  expect(picture(first, startDate, endDate)).toBe(expected);
});

// February 2015 has 28 days and begins on a Sunday, so it fills 4 rows. March 2024 begins on a
// Friday: (31 + 5) / 7 rounds up to 6.
test.each([
  [new Date(2015, 1, 1), 4, 0],
  [new Date(2024, 1, 1), 5, 4],
  [new Date(2024, 2, 1), 6, 5],
])('%s has %i weeks and begins in column %i', (first, weeks, column) => {
  const grid = getGrids(first, {}, validRange, today);
  expect([grid.length, grid[0]?.findIndex(Boolean)]).toEqual([weeks, column]);
});

test('the four months hold the days that may be chosen, and no others take taps', () => {
  const days = monthsUpTo(validRange.endDate).flatMap(first => getGrids(first, {}, validRange, today).flat());
  const open = days.filter(day => day && !day.disabled);
  // Both ends count: 15 February and 15 May are 90 days apart, which makes 91 days.
  expect(open).toHaveLength(91);
  expect(open[0]).toMatchObject({ month: 1, dayOfMonth: 15 });
  expect(open.at(-1)).toMatchObject({ month: 4, dayOfMonth: 15, isToday: true });
});
