import { DAY, dayOf } from '../world/dates';
import { interestOn, type StoredLead } from '../world/leads';
import { makeRandom } from '../world/random';
import type { Rating, StoredListing } from '../world/types';

export type Figures = { views: number; clicks: number; leads: number };
/** Listings, and the leads that they have drawn. */
export type Subject = { listings: StoredListing[]; leads: StoredLead[] };
export type DailyFigures = Figures & { date: string };

const DAILY_VIEWS: Record<Rating, number> = {
  is_high_performing: 30,
  is_average_performing: 13,
  is_low_performing: 5,
};
const UNRATED_VIEWS = 6;

/** "2026-01-05" to "2026-01-07" are three days. Nothing is known of days to come. */
export function daysBetween(first: string, last: string, now: number) {
  const from = Date.parse(first);
  const length = Math.floor((Math.min(Date.parse(last), now + DAY) - from) / DAY) + 1;
  return Array.from({ length: Math.max(length, 0) }, (_, i) => from + i * DAY);
}

/** What all listings share on a day: its place in the week, a slow tide, and some luck. */
function marketOn(day: number) {
  const number = day / DAY;
  return interestOn(day) * (1 + 0.12 * Math.sin(number / 11)) * (0.94 + 0.12 * makeRandom(number).next());
}

/** Those who looked and asked nothing. The same whenever it is asked for, and in whatever period. */
function lookersOf({ legacy_id, rating }: StoredListing, day: number, market: number): Figures {
  const random = makeRandom(Math.imul(legacy_id, 7919) + Math.imul(day / DAY, 104_729));
  const about = (mean: number) => Math.floor(mean * (0.75 + 0.5 * random.next()) + random.next());
  const views = about((rating ? DAILY_VIEWS[rating] : UNRATED_VIEWS) * market);
  return { views, clicks: about(views * 0.052), leads: 0 };
}

export const sumOf = (all: Figures[]): Figures => ({
  views: all.reduce((sum, { views }) => sum + views, 0),
  clicks: all.reduce((sum, { clicks }) => sum + clicks, 0),
  leads: all.reduce((sum, { leads }) => sum + leads, 0),
});

export const leadsOn = (leads: StoredLead[], days: number[]) =>
  leads.filter(({ at }) => days.includes(at - (at % DAY)));

/** The figures day by day; their leads are the rows of the Leads tab. Without listings there are no days. */
export function dailyFiguresOf({ listings, leads }: Subject, days: number[]): DailyFigures[] {
  if (!listings.length) return [];
  return days.map(day => {
    const market = marketOn(day);
    const seen = listings.map(listing => lookersOf(listing, day, market));
    // Whoever has asked about a car has seen its ad, and opened it.
    const asked = leadsOn(leads, [day]).map(() => ({ views: 1, clicks: 1, leads: 1 }));
    return { date: dayOf(day), ...sumOf([...seen, ...asked]) };
  });
}
