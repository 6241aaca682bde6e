import { ticks } from 'd3-array';
import { curveNatural, line } from 'd3-shape';
import { formatCurrency, nFormatter, type PeriodRange } from '#/core/format';
import { dayjs, inEmirates } from '#/core/format/calendar';
import { getChartDomain } from '#/core/utilities';

export interface ChartPoint {
  date: string;
  value: number;
}

export interface ChartSize {
  width: number;
  height: number;
  isLarge: boolean;
}

type Span = [number, number];

const SMALL = { tick: 10, valueFont: 10, dayFont: 10 };
const LARGE = { tick: 15, valueFont: 14, dayFont: 16 };

/** The widest characters of a label take this share of its font size. */
const CHARACTER = 0.62;
const DAY_PATTERN = 'DD MMM';
const MOST_EMPTY_DAYS = 5;

/** Where everything of a chart lies. Time runs from left to right in both languages. */
export function layOutChart(
  points: ChartPoint[],
  period: PeriodRange,
  { width, height, isLarge }: ChartSize,
) {
  const measures = isLarge ? LARGE : SMALL;
  const { tick, valueFont, dayFont } = measures;
  const dayWidth = DAY_PATTERN.length * dayFont * CHARACTER;

  const top = valueFont;
  const bottom = height - tick - dayFont * 1.6;
  const domain = domainOf(points);
  const y = scale(domain, [bottom, top]);
  const valueTicks = ticks(...domain, 5).filter(Number.isInteger);
  const valueLabels = labelsOf(valueTicks);

  // Room for "1.5k" at least, so that the axis stays where it is from one metric to the next.
  const longest = Math.max(4, ...valueLabels.map(label => label.length));
  const left = longest * valueFont * CHARACTER + tick + 4;
  const right = width - dayWidth / 2;
  const dates = points.length ? points.map(({ date }) => inEmirates(date)) : lastDaysOf(period);
  const x = scale([0, dates.length - 1], [left, right]);
  // Counted back from the last day, which is the one that dealers look for.
  const labelEvery = Math.ceil((dayWidth + dayFont) / (x(1) - x(0))) || 1;

  const dots = points.map(({ value }, index): [number, number] => [x(index), y(value)]);
  return {
    ...measures,
    plot: { left, right, bottom },
    values: valueTicks.map((value, index) => ({ y: y(value), label: valueLabels[index] ?? '' })),
    days: dates.map((date, index) => {
      const hasRoom = (dates.length - 1 - index) % labelEvery === 0 || dates.length === 1;
      return { x: x(index), label: hasRoom && date.isValid() ? date.format(DAY_PATTERN) : '' };
    }),
    dots,
    curve: curveThrough(dots, top, bottom),
  };
}

/** Places the values of one span on another. A span of a single value lies in the middle. */
function scale([low, high]: Span, [start, end]: Span) {
  return (value: number) => {
    const share = low === high ? 0.5 : (value - low) / (high - low);
    return start * (1 - share) + end * share;
  };
}

function domainOf(points: ChartPoint[]): Span {
  if (!points.length) return getChartDomain(0, 1000);
  const values = points.map(({ value }) => value);
  const [low, high] = getChartDomain(Math.min(...values), Math.max(...values));
  // Days that are all alike get an axis from zero.
  return low < high ? [low, high] : [0, Math.max(4, 2 * high)];
}

/** Short labels, unless rounding would make two of them read the same. */
function labelsOf(values: number[]) {
  const short = values.map(value => nFormatter(value, 1));
  return new Set(short).size === short.length ? short : values.map(formatCurrency);
}

/** The days under a chart that has nothing to show. */
function lastDaysOf({ startDate, endDate }: PeriodRange) {
  const end = dayjs(endDate);
  const length = Math.min(end.diff(startDate, 'day'), MOST_EMPTY_DAYS);
  return Array.from({ length }, (_, index) => end.subtract(length - 1 - index, 'day'));
}

/**
 * A spline swings out beside a steep day, as if something had happened there. So it stays flat between two days that are
 * alike, and its control points are held inside the axes: no day had less than nothing.
 */
function curveThrough(dots: [number, number][], top: number, bottom: number) {
  const [start = '', ...bends] = (line().curve(curveNatural)(dots) ?? '').split('C');
  const held = (value: string, place: number) =>
    place % 2 ? Math.min(Math.max(Number(value), top), bottom) : value;
  const steps = bends.map((bend, day) =>
    dots[day]?.[1] === dots[day + 1]?.[1] ? `L${dots[day + 1]}` : `C${bend.split(',').map(held)}`,
  );
  return start + steps.join('');
}
