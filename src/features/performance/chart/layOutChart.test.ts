import { rangeOf } from '#/core/format';
import { DAY, dayjs } from '#/core/format/calendar';
import { layOutChart } from './layOutChart';

const today = new Date(2024, 4, 15);
const narrow = { width: 328, height: 280, isLarge: false };

function chartOf(values: number[], days = 30) {
  const points = values.map((value, index) => ({
    date: dayjs(today)
      .subtract(values.length - 1 - index, 'day')
      .format(DAY),
    value,
  }));
  return layOutChart(points, rangeOf({ days }, today), narrow);
}

test.each([
  [[40, 50, 60], '30 40 50 60 70'],
  [[0, 1], '0 1'],
  [[0, 0, 0], '0 1 2 3 4'],
  [[5], '0 2 4 6 8 10'],
  [[1010, 1030], '1,000 1,010 1,020 1,030 1,040'],
  [[], '0 200 400 600 800 1k 1.2k 1.4k'],
])('the axis of %j reads %s', (values, expected) => {
  expect(
    chartOf(values)
      .values.map(({ label }) => label)
      .join(' '),
  ).toBe(expected);
});

test.each([1, 2, 8, 16, 31, 91])(
  'the labels of %i days end with the last, keep apart and stay inside',
  count => {
    const { days } = chartOf(Array.from({ length: count }, (_, index) => index));
    const labelled = days.filter(({ label }) => label);
    expect(days).toHaveLength(count);
    expect(labelled.length).toBeGreaterThanOrEqual(Math.min(count, 4));
    expect(labelled.at(-1)?.label).toBe('15 May');
    expect(labelled.at(-1)?.x).toBeLessThanOrEqual(narrow.width - 18);
    labelled.slice(1).forEach(({ x }, index) => expect(x - labelled[index]!.x).toBeGreaterThan(40));
  },
);

test.each([
  [30, ['11 May', '12 May', '13 May', '14 May', '15 May']],
  [2, ['14 May', '15 May']],
  [0, []],
])('without figures a period of %i days shows %j', (days, labels) => {
  const chart = chartOf([], days);
  expect(chart.days.map(({ label }) => label)).toEqual(labels);
  expect(chart.curve).toBe('');
});

test('the curve beside a lone peak neither dips below zero nor ripples', () => {
  const { curve, plot } = chartOf([0, 0, 0, 9, 0, 0, 0]);
  const heights = curve
    .match(/-?[\d.]+/g)!
    .filter((_, index) => index % 2)
    .map(Number);
  expect(Math.max(...heights)).toBe(plot.bottom);
  expect(curve.match(/[LC]/g)?.join('')).toBe('LLCCLL');
});

test('a day without a date has its place but no label', () => {
  const { days } = layOutChart([{ date: '', value: 3 }], rangeOf({ days: 7 }, today), narrow);
  expect(days).toEqual([{ x: expect.any(Number), label: '' }]);
});
