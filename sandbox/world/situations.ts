import type { Random } from './random';
import type { ListingStatus, Rating } from './types';

/** A paid period: it applies itself again, it ends on a day, or nobody says when it ends. */
type Period = 'none' | 'automatic' | 'ends' | 'open';

/** What a listing is going through, whatever its car. */
export type Situation = {
  status: ListingStatus;
  rejection: string;
  reserved: boolean;
  premium: Period;
  featured: Period;
  refresh: 'never' | 'by hand' | 'automatic';
  renews: boolean;
  daysLeft: number;
  cotdToday: boolean;
  /** Booked car-of-the-day days, counted from today. */
  cotdDays: number[];
  hasCotdSlots: boolean;
  /** Missing where the market has too few such cars to compare. */
  rating: Rating | null;
  hasTrim: boolean;
  hasPicture: boolean;
};

/** Only a live listing holds products; pausing or rejecting it ends them. */
export const NO_PRODUCTS = {
  premium: 'none',
  featured: 'none',
  renews: false,
  cotdToday: false,
  cotdDays: [],
} satisfies Partial<Situation>;

const REJECTIONS = 'SP SC MC RI II PR ML IB PO CI PN IP PD DU HE TD FU'.split(' ');

const RATINGS = { is_high_performing: 39, is_average_performing: 39, is_low_performing: 22 };

export function drawSituation(random: Random): Situation {
  const premium = random.weighted<Period>({ none: 82, automatic: 9, ends: 8, open: 1 });
  const cotdDays = random.chance(0.02) ? [1, 3, 6].slice(0, random.whole(1, 3)) : [];
  return {
    status: random.weighted<ListingStatus>({ live: 90, paused: 6, rejected: 4, deleted: 0, archived: 0 }),
    rejection: random.pick(REJECTIONS),
    reserved: random.chance(0.02),
    premium,
    featured:
      premium === 'none' ? random.weighted<Period>({ none: 84, automatic: 8, ends: 7, open: 1 }) : 'none',
    refresh: random.weighted({ never: 25, 'by hand': 45, automatic: 30 }),
    renews: random.chance(0.7),
    daysLeft: random.whole(1, 30),
    cotdToday: random.chance(0.003),
    cotdDays,
    hasCotdSlots: random.chance(0.9),
    rating: random.chance(0.03) ? null : random.weighted<Rating>(RATINGS),
    hasTrim: random.chance(0.97),
    hasPicture: random.chance(0.99),
  };
}

export const NEW_AD = {
  ...NO_PRODUCTS,
  status: 'live',
  reserved: false,
  refresh: 'never',
  daysLeft: 30,
  rating: null,
  hasTrim: true,
  hasPicture: true,
} satisfies Partial<Situation>;

/** The first rows of every list: between them they show most of what a listing can look like. */
export const FIRST_SITUATIONS: Partial<Situation>[] = [
  {
    ...NO_PRODUCTS,
    status: 'live',
    reserved: false,
    premium: 'automatic',
    refresh: 'automatic',
    renews: true,
    daysLeft: 12,
    rating: 'is_high_performing',
  },
  {
    ...NO_PRODUCTS,
    status: 'live',
    reserved: false,
    cotdToday: true,
    cotdDays: [2, 4, 5],
    refresh: 'by hand',
    renews: true,
    daysLeft: 24,
    rating: 'is_high_performing',
  },
  {
    ...NO_PRODUCTS,
    status: 'live',
    reserved: false,
    featured: 'ends',
    refresh: 'by hand',
    daysLeft: 9,
    rating: 'is_average_performing',
  },
  { status: 'paused', reserved: false, daysLeft: 21 },
  {
    ...NO_PRODUCTS,
    status: 'live',
    reserved: false,
    refresh: 'never',
    renews: false,
    daysLeft: 3,
    rating: 'is_low_performing',
  },
  { status: 'rejected', reserved: false, rejection: 'IP' },
  { ...NO_PRODUCTS, status: 'live', reserved: true, daysLeft: 17 },
  {
    ...NO_PRODUCTS,
    status: 'live',
    reserved: false,
    premium: 'ends',
    featured: 'ends',
    cotdDays: [3],
    refresh: 'automatic',
    renews: true,
    daysLeft: 1,
  },
  { ...NO_PRODUCTS, status: 'live', reserved: false, hasPicture: false, rating: null },
];
