import { DAY, dayOf } from '../world/dates';
import { makeRandom } from '../world/random';
import type { Rating, StoredListing } from '../world/types';

export type Figures = { views: number; clicks: number; leads: number };
export type DailyFigures = Figures & { date: string };

/** Sunday first: people look for cars on their days off. */
const WEEK = [1.22, 0.92, 0.84, 0.86, 0.93, 1.06, 1.3];

const DAILY_VIEWS: Record<Rating, number> = {
  is_high_performing: 150,
  is_average_performing: 64,
  is_low_performing: 22,
};
const UNRATED_VIEWS = 30;

/** "2026-01-05" to "2026-01-07" are three days. Nothing is known of days to come. */
export function daysBetween(first: string, last: string, now: number) {
  const from = Date.parse(first);
  const length = Math.floor((Math.min(Date.parse(last), now + DAY) - from) / DAY) + 1;
  return Array.from({ length: Math.max(length, 0) }, (_, i) => from + i * DAY);
}

/** What all listings share on a day: its place in the week, a slow tide, and some luck. */
function marketOn(day: number) {
  const number = day / DAY;
  return (
    WEEK[new Date(day).getUTCDay()]! *
    (1 + 0.12 * Math.sin(number / 11)) *
    (0.94 + 0.12 * makeRandom(number).next())
  );
}

/** The same whenever it is asked for, and in whatever period. */
function figuresOf({ legacy_id, rating }: StoredListing, day: number, market: number): Figures {
  const random = makeRandom(Math.imul(legacy_id, 7919) + Math.imul(day / DAY, 104_729));
  const about = (mean: number) => Math.floor(mean * (0.75 + 0.5 * random.next()) + random.next());
  const views = about((rating ? DAILY_VIEWS[rating] : UNRATED_VIEWS) * market);
  const clicks = about(views * 0.052);
  return { views, clicks, leads: about(clicks * 0.07) };
}

export const sumOf = (all: Figures[]): Figures => ({
  views: all.reduce((sum, { views }) => sum + views, 0),
  clicks: all.reduce((sum, { clicks }) => sum + clicks, 0),
  leads: all.reduce((sum, { leads }) => sum + leads, 0),
});

/** The listings' figures together, day by day. Without listings there are no days. */
export function dailyFiguresOf(listings: StoredListing[], days: number[]): DailyFigures[] {
  if (!listings.length) return [];
  return days.map(day => {
    const market = marketOn(day);
    return { date: dayOf(day), ...sumOf(listings.map(listing => figuresOf(listing, day, market))) };
  });
}
