/*
 * Makes the cars that are put up for auction and words them for display. `drawAuctionCar` draws
 * until a car fits, `namedCar` builds a certain one from its names, and both finish in `consign`,
 * which adds the assembly, the engine and the yard. The chance in all of this comes from the
 * `random` that is passed in.
 */
import { CAR_MAKES } from '../world/cars';
import { type Car, drawCar, pictureOf, priceOf } from '../world/listings';
import type { Random } from '../world/random';
import type { AuctionCar } from './types';

/**
 * The names return as keys of `ASSEMBLY_SHARES` and of the checklist's `ASSEMBLY_NAMES`, so they
 * have to change together.
 */
export const ASSEMBLIES = [
  { id: 20, name: 'GCC Specs', slug: 'gcc-specs' },
  { id: 21, name: 'American Specs', slug: 'american-specs' },
  { id: 22, name: 'European Specs', slug: 'european-specs' },
  { id: 23, name: 'Japanese Specs', slug: 'japanese-specs' },
];

/**
 * The shares add up to 20: 15 of them stand for three cars in four.
 */
const ASSEMBLY_SHARES = { 'GCC Specs': 15, 'American Specs': 3, 'European Specs': 1, 'Japanese Specs': 1 };

const YARDS: AuctionCar['yard'][] = [
  { city: 'Dubai', cityArabic: 'دبي', address: 'Ras Al Khor, Auto Market, Yard 4' },
  { city: 'Dubai', cityArabic: 'دبي', address: 'Al Quoz Industrial Area 3, Yard 12' },
  { city: 'Abu Dhabi', cityArabic: 'أبوظبي', address: 'Musaffah M-9, Yard 2' },
  { city: 'Sharjah', cityArabic: 'الشارقة', address: 'Industrial Area 6, Yard 7' },
];

/** Engines grow with what the model costs new. */
const ENGINES: [upToPrice: number, capacity: number][] = [
  [60_000, 1200],
  [80_000, 1600],
  [110_000, 2000],
  [150_000, 2500],
  [230_000, 3000],
  [400_000, 4000],
  [Infinity, 4400],
];

/** The back office writes "Mercedes Benz". */
export const makeNameOf = ({ name }: { name: string }) => name.replace('-', ' ');

/** Without the model's name: the variant of a "GLE 350" is "350". */
export const trimOf = ({ model, trimIndex }: Car) => model.trims[trimIndex]!.replace(`${model.name} `, '');

/**
 * A 2020 car of the make "Mercedes-Benz" with the trim "GLE 350" becomes "2020 Mercedes Benz GLE
 * 350".
 */
export const titleOf = (car: Car) => `${car.year} ${makeNameOf(car.make)} ${car.model.name} ${trimOf(car)}`;

/** Their addresses lack the origin until they are sent. */
export const picturesOf = ({ model, colour }: Car) => [
  ...(['front', 'side', 'rear'] as const).map(view => pictureOf(model.body, colour, view)),
  ...['dashboard', 'engine'].map(part => `/pictures/inspection-${part}.webp`),
  `/pictures/inspection-wheel-${colour}.webp`,
];

/**
 * The assembly is drawn only when none is given, so a named car takes no draw for it.
 */
function consign(random: Random, car: Car, assembly: string = random.weighted(ASSEMBLY_SHARES)): AuctionCar {
  // The first limit that is not below the price decides: 95,000 passes 60,000 and 80,000 and stops
  // at 110,000, which gives 2000. `Infinity` makes sure that one is found.
  const [, engineCapacity] = ENGINES.find(([upToPrice]) => car.model.price[0] <= upToPrice)!;
  return { ...car, assembly, engineCapacity, yard: random.pick(YARDS) };
}

/** Dealers pay less than their customers do. */
const TRADE_SHARE = 0.88;

/** Some car with its worth in the trade; with `about`, one that is worth roughly that much. */
export function drawAuctionCar(random: Random, now: number, about?: number) {
  // Goes on until a car fits, without a limit on the tries, so `about` must be a worth that cars
  // can have. For 50,000 it takes those between 40,000 and 60,000; a car of age 0 is drawn again
  // whatever its worth.
  for (;;) {
    const car = drawCar(random, { now });
    const worth = priceOf(random, car) * TRADE_SHARE;
    const fits = about ? Math.abs(worth - about) < about * 0.2 : worth > 15_000;
    if (fits && car.age > 0) return { car: consign(random, car), worth };
  }
}

export type NamedCar = [year: number, makeAndModel: string, trim: string, colour: string, assembly?: string];

export function namedCar(random: Random, now: number, named: NamedCar) {
  const [year, makeAndModel, trim, colour, assembly = 'GCC Specs'] = named;
  // The space after the name keeps a make from matching another that merely begins with the same
  // letters.
  const make = CAR_MAKES.find(({ name }) => makeAndModel.startsWith(`${name} `));
  const model = make?.models.find(({ name }) => makeAndModel === `${make.name} ${name}`);
  const trimIndex = model?.trims.indexOf(trim) ?? -1;
  // 0 is a valid trim, hence the test for less than 0. A misspelt name stops here instead of
  // giving a car without a model.
  if (!make || !model || trimIndex < 0) throw new Error(`The sandbox knows no ${makeAndModel} ${trim}`);
  const age = new Date(now).getUTCFullYear() - year;
  // From 12,000 to 19,000 km a year: four years with 150 drawn make 60,000 km. A car of this year
  // has 0.
  const kilometers = age * random.whole(120, 190) * 100;
  return consign(random, { make, model, trimIndex, year, age, kilometers, colour }, assembly);
}
