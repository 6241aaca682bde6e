import { DAY, HOUR, MINUTE } from '../world/dates';
import type { NamedCar } from './cars';
import type { Settlement } from './moves';

/** An auction as one bidder lived through it. The seed plays it move by move, so the alerts tell the same. */
export type Story = {
  id: number;
  /** Without one, a car that is worth the expectation. */
  car?: NamedCar;
  prices: [opening: number, expectation: number];
  /** Counted from now. */
  endsIn: number;
  /** Four hours before the end, unless given. */
  startsIn?: number;
  groupIds?: number[];
  bids?: [who: 'me' | 'rival', amount: number][];
  automaticUpTo?: number;
  wasExtended?: boolean;
  /** Bidding is closed, but the seller has not looked at the result yet. */
  isUndecided?: boolean;
  /** The offers after the end, in turns, the seller's first. */
  offers?: number[];
  settlement?: Settlement;
  bookingId?: number;
};

/** Auctions in which no bidder has a part yet. */
// prettier-ignore
export const UNTOUCHED: Story[] = [
  { id: 90401, car: [2021, 'Toyota Camry', 'SE', 'white'], prices: [42_000, 58_000], endsIn: 45 * MINUTE },
  { id: 90404, car: [2020, 'Lexus RX', '350', 'silver'], prices: [80_000, 105_000], startsIn: 2 * HOUR, endsIn: 6 * HOUR },
  { id: 90405, car: [2020, 'Hyundai Tucson', 'GL', 'blue'], prices: [30_000, 42_000], endsIn: -5 * HOUR, bids: [['rival', 36_500]] },
  { id: 90420, car: [2021, 'Honda Accord', 'EX', 'black'], prices: [45_000, 62_000], endsIn: 3 * HOUR, groupIds: [12] },
  { id: 90421, car: [2021, 'Kia Picanto', 'EX', 'red'], prices: [17_000, 24_000], endsIn: 4.5 * MINUTE, bids: [['rival', 21_500]] },
];

/** The auction that an alert still points to, though it is gone. */
export const WITHDRAWN_ID = 90415;

/** One for each state that a bidder can be in. */
// prettier-ignore
export const SHOWCASE: Story[] = [
  { id: 90402, car: [2014, 'Nissan Patrol', 'SE', 'black'], prices: [42_000, 58_000], startsIn: -25 * MINUTE, endsIn: 2 * HOUR,
    bids: [['rival', 47_000], ['me', 47_500]], automaticUpTo: 52_000 },
  { id: 90403, car: [2018, 'Ford Mustang', 'GT', 'red', 'American Specs'], prices: [52_000, 72_000], endsIn: 3 * HOUR,
    bids: [['me', 60_000], ['rival', 61_000]], wasExtended: true },
  { id: 90406, car: [2021, 'Toyota Hilux', 'GLX', 'silver'], prices: [58_000, 78_000], endsIn: -4 * HOUR,
    bids: [['rival', 70_000], ['me', 71_000]], isUndecided: true },
  { id: 90407, car: [2019, 'Mercedes-Benz C-Class', 'C 300', 'blue'], prices: [68_000, 92_000], endsIn: -3 * HOUR,
    bids: [['rival', 82_000], ['me', 83_000]] },
  { id: 90408, car: [2018, 'BMW X5', 'xDrive35i', 'grey'], prices: [70_000, 95_000], endsIn: -2 * HOUR,
    bids: [['rival', 87_000], ['me', 88_000]], offers: [92_500] },
  { id: 90409, car: [2019, 'Jeep Wrangler', 'Sahara', 'green', 'American Specs'], prices: [70_000, 95_000], endsIn: -30 * HOUR,
    bids: [['rival', 87_000], ['me', 88_000]], offers: [92_500, 90_000] },
  { id: 90410, car: [2020, 'Volkswagen Golf', 'GTI', 'white', 'European Specs'], prices: [50_000, 69_000], endsIn: -20 * HOUR,
    bids: [['me', 64_000]], offers: [66_000], settlement: 'accepted' },
  { id: 90411, car: [2020, 'Audi A6', '45 TFSI', 'black'], prices: [72_000, 98_000], endsIn: -2 * DAY,
    bids: [['me', 84_000]], offers: [96_000, 86_000], settlement: 'rejected' },
  { id: 90412, car: [2020, 'Toyota Hiace', 'High Roof GL', 'white'], prices: [55_000, 76_000], endsIn: -3 * DAY,
    bids: [['me', 67_500]], offers: [74_000], settlement: 'timeout' },
  { id: 90413, car: [2021, 'Toyota Fortuner', 'EXR', 'beige'], prices: [55_000, 73_000], endsIn: -70 * MINUTE,
    bids: [['me', 70_000], ['rival', 72_500], ['me', 74_000]] },
  { id: 90414, car: [2021, 'Lexus ES', '250', 'silver'], prices: [72_000, 96_000], endsIn: -6 * DAY,
    bids: [['rival', 96_000], ['me', 97_500]], bookingId: 18055 },
  { id: 90416, car: [2019, 'Chevrolet Tahoe', 'LT', 'grey'], prices: [74_000, 102_000], endsIn: -4 * DAY,
    bids: [['me', 89_000]], offers: [99_500], settlement: 'rejected-auction-cycle' },
  { id: 90417, car: [2019, 'Porsche Macan', 'S', 'blue'], prices: [98_000, 135_000], endsIn: -26 * HOUR,
    bids: [['me', 124_000]], offers: [132_000, 127_000, 129_500], settlement: 'won' },
  { id: 90418, car: [2022, 'Nissan Navara', 'LE', 'red'], prices: [50_000, 70_000], endsIn: -9 * DAY,
    bids: [['me', 65_000]], offers: [68_500, 67_000], settlement: 'won', bookingId: 18056 },
  { id: 90419, car: [2022, 'Kia Sportage', 'EX', 'green'], prices: [48_000, 66_000], endsIn: -16 * DAY,
    bids: [['rival', 66_000], ['me', 66_500]], bookingId: 18057 },
  { id: 90422, car: [2022, 'Honda Civic', 'RS', 'grey'], prices: [50_000, 68_000], endsIn: -50 * MINUTE,
    bids: [['me', 66_000], ['rival', 68_500]] },
];

/** The weeks before, which fill the later pages of the lists: auctions lost, and negotiations that came to nothing. */
export const PAST: Story[] = Array.from({ length: 12 }, (_, i) => {
  const opening = 32_000 + ((i * 5) % 12) * 9000;
  const expectation = opening + 18_000;
  const story: Story = { id: 90301 + i, prices: [opening, expectation], endsIn: -(40 - i * 3) * DAY };
  // prettier-ignore
  return i % 2
    ? { ...story, bids: [['me', opening + 9000]], offers: [expectation - 1500], settlement: i % 4 === 1 ? 'rejected' : 'timeout' }
    : { ...story, bids: [['me', opening + 6000], ['rival', expectation]], wasExtended: true };
});
