import { type Body, CAR_MAKES, type CarMake, type CarModel } from './cars';
import { dateTime, DAY, dayOf, displayDate, HOUR, MINUTE } from './dates';
import { makeRandom, type Random } from './random';
import { drawSituation, FIRST_SITUATIONS, NEW_AD, NO_PRODUCTS, type Situation } from './situations';
import type { Dealer, Listing, ProductsInfo, StoredListing } from './types';

export type ListingPlan = {
  seed: number;
  count: number;
  now: number;
  firstLegacyId: number;
  /** Products that apply themselves again: accounts with one package have them. */
  automaticProducts: boolean;
  rental?: boolean;
  /** The cars of the first rows; what follows is drawn by chance. */
  firstCars?: [makeAndModel: string, colour: string][];
};

export type Car = {
  make: CarMake;
  model: CarModel;
  trimIndex: number;
  year: number;
  age: number;
  kilometers: number;
  colour: string;
};

const COLOUR_SHARES = { white: 30, silver: 14, grey: 14, black: 17, red: 7, blue: 7, beige: 7, green: 3 };
export const COLOURS = Object.keys(COLOUR_SHARES);
const MAKE_SHARES = Object.fromEntries(CAR_MAKES.map((make, i) => [i, make.share]));

export function makeListings(plan: ListingPlan): StoredListing[] {
  const random = makeRandom(plan.seed);
  const { now, count, firstLegacyId, rental = false, automaticProducts } = plan;
  // one more than the dealer sees: an archived one that old leads and links still point to
  return Array.from({ length: count + 1 }, (_, i) => {
    const car = drawCar(random, plan, ...(plan.firstCars?.[i] ?? []));
    const drawn = { ...drawSituation(random), ...FIRST_SITUATIONS[i] };
    return makeListing(random, {
      car,
      situation: i === count ? { ...drawn, status: 'archived' } : drawn,
      legacyId: firstLegacyId + i * 7 + random.whole(0, 6),
      now,
      // newest first, close together at the top and weeks apart at the end
      refreshedAt: now - 12 * MINUTE - i * 7 * MINUTE - Math.floor((i / count) ** 2 * 20 * DAY),
      rental,
      automaticProducts,
    });
  });
}

type NewCar = { modelId: number; year: number; kilometers: number; price: number; colour: string };

/** A new ad, as the marketplace's own form places it. */
export function placeListing({ listings, information }: Dealer, wanted: NewCar, now: number) {
  const { modelId, year, kilometers, price, colour } = wanted;
  const make = CAR_MAKES.find(({ models }) => models.some(({ id }) => id === modelId)) ?? CAR_MAKES[0]!;
  const model = make.models.find(({ id }) => id === modelId) ?? make.models[0]!;
  const age = new Date(now).getUTCFullYear() - year;
  const random = makeRandom(now);
  const listing = makeListing(random, {
    car: { make, model, trimIndex: 0, year, age, kilometers, colour },
    situation: { ...drawSituation(random), ...NEW_AD },
    legacyId: 60_000_000 + (now % 10_000_000),
    now,
    refreshedAt: now,
    rental: information.accounts.is_rental_agent,
    automaticProducts: information.agent_info?.migrated_to_onepackage ?? false,
  });
  listings.unshift(Object.assign(listing, { price }));
  return listing;
}

type ListingStart = {
  car: Car;
  situation: Situation;
  legacyId: number;
  now: number;
  refreshedAt: number;
  rental: boolean;
  automaticProducts: boolean;
};

function makeListing(random: Random, start: ListingStart): StoredListing {
  const { car, legacyId, now, refreshedAt, rental } = start;
  const { make, model, year, kilometers } = car;
  const live = start.situation.status === 'live';
  const situation = live ? start.situation : { ...start.situation, ...NO_PRODUCTS };
  const objectId = `motors:${rental ? 'rental-cars' : 'used-cars'}:${700 + make.id}:${legacyId}`;

  const sincePosting = random.whole(1, 40) * DAY + random.whole(0, 20) * HOUR;
  const postedAt = refreshedAt - (situation.refresh === 'never' ? 2000 : sincePosting);
  const expiresAt = now + situation.daysLeft * DAY + random.whole(1, 4) * HOUR;
  const isPremium = situation.premium !== 'none';
  const isFeatured = situation.featured !== 'none';
  const isCotdEligible = live && !rental && kilometers < 300_000 && year >= 2005;
  const bookedSlots = isCotdEligible ? situation.cotdDays.map(days => dayOf(now + days * DAY)) : [];

  return {
    id: random.uuid(),
    legacy_id: legacyId,
    object_id: objectId,
    title: titleOf(random, car),
    make: make.name,
    model: model.name,
    trim: situation.hasTrim ? model.trims[car.trimIndex]! : '',
    year,
    kilometers,
    price: priceOf(random, car),
    thumbnail: situation.hasPicture ? pictureOf(model.body, car.colour, 'front') : '',
    listing_url: `/ads/${legacyId}/`,
    edit_url: `/en/postrix/place-an-ad/${Buffer.from(objectId).toString('base64')}/edit/`,
    status: situation.status,
    is_reserved: situation.reserved,
    rejected_reason_code: situation.status === 'rejected' ? situation.rejection : null,
    posted_at: dateTime(postedAt),
    refreshed_at: dateTime(refreshedAt),
    expires_on: displayDate(expiresAt),
    expiry_date: dateTime(expiresAt),
    can_premium: live && !isPremium,
    can_feature: live && !isPremium && !isFeatured,
    can_refresh: live && !isPremium && now - refreshedAt > DAY,
    is_cotd_eligible: isCotdEligible,
    can_be_cotd: isCotdEligible && situation.hasCotdSlots,
    is_premium: isPremium,
    is_featured: isFeatured,
    is_cotd_active: isCotdEligible && situation.cotdToday,
    is_cotd_booked: bookedSlots.length > 0,
    cotd_booked_slots: bookedSlots,
    products_info: productsInfo(random, start, situation, expiresAt),
    ...(rental ? rentalFields(random, car) : {}),
    makeId: make.id,
    modelId: model.id,
    rating: live ? situation.rating : null,
  };
}

export const pictureOf = (body: Body, colour: string, view: 'front' | 'side' | 'rear') =>
  `/pictures/${body}-${colour}-${view}.webp`;

/** Vans are on the road all day, sports cars on some weekends. */
const USE: Partial<Record<Body, number>> = { van: 1.8, coupe: 0.45 };

export function drawCar(
  random: Random,
  { now, rental }: Pick<ListingPlan, 'now' | 'rental'>,
  wanted = '',
  wantedColour = '',
): Car {
  const drawnMake = CAR_MAKES[Number(random.weighted(MAKE_SHARES))]!;
  const make = CAR_MAKES.find(({ name }) => wanted.startsWith(`${name} `)) ?? drawnMake;
  // makes are listed with their best sellers first
  const drawnModel = make.models[Math.floor(random.next() ** 1.7 * make.models.length)]!;
  const model = make.models.find(({ name }) => wanted === `${make.name} ${name}`) ?? drawnModel;
  const drawnColour = random.weighted(COLOUR_SHARES);
  const thisYear = new Date(now).getUTCFullYear();
  const since = rental ? thisYear - 3 : model.since;
  // the younger, the likelier
  const age = Math.floor(random.next() ** 1.5 * (thisYear - since + 1));
  const driven = age * random.whole(11_000, 25_000) + random.whole(400, 9_000);
  return {
    make,
    model,
    trimIndex: random.whole(0, model.trims.length - 1),
    year: thisYear - age,
    age,
    kilometers: Math.round((driven * (USE[model.body] ?? 1)) / 100) * 100,
    colour: wantedColour || drawnColour,
  };
}

export function priceOf(random: Random, { make, model, trimIndex, age }: Car) {
  const [lowest, highest] = model.price;
  const asNew = lowest + ((highest - lowest) * trimIndex) / Math.max(1, model.trims.length - 1);
  const price = asNew * 0.94 * (1 - make.yearlyLoss) ** (age ** 0.9) * (0.94 + random.next() * 0.12);
  return price > 100_000 ? Math.round(price / 1000) * 1000 - 100 : Math.round(price / 500) * 500;
}

const EXTRAS = ['GCC specs', 'GCC specs, full service history', 'One owner', 'Under warranty', 'Full option'];

function titleOf(random: Random, { make, model, trimIndex, year }: Car) {
  const car = `${make.name} ${model.name} ${model.trims[trimIndex]} ${year}`;
  return random.chance(0.6) ? `${car}, ${random.pick(EXTRAS)}` : car;
}

function productsInfo(
  random: Random,
  { now, automaticProducts }: ListingStart,
  situation: Situation,
  expiresAt: number,
): ProductsInfo {
  const endOf = (product: Situation['premium']) => {
    const end = dateTime(now + random.whole(2, 14) * DAY + random.whole(1, 9) * HOUR);
    return product === 'none' || product === 'open' ? '' : end;
  };
  const premiumEnd = endOf(situation.premium);
  const featuredEnd = endOf(situation.featured);
  const auto = {
    premium: automaticProducts && situation.premium === 'automatic',
    feature: automaticProducts && situation.featured === 'automatic',
    refresh: automaticProducts && situation.refresh === 'automatic',
    renew: automaticProducts && situation.renews,
  };
  return {
    is_auto_premium: auto.premium,
    is_auto_feature: auto.feature,
    is_auto_refresh: auto.refresh,
    is_auto_renew: auto.renew,
    will_auto_premium_on: auto.premium ? premiumEnd : '',
    will_auto_feature_on: auto.feature ? featuredEnd : '',
    will_auto_refresh_on: auto.refresh ? dateTime(now + random.whole(2, 23) * HOUR) : '',
    will_auto_renew_on: auto.renew ? dateTime(expiresAt) : '',
    premium_expires_on: premiumEnd,
    featured_expires_on: featuredEnd,
  };
}

const LUGGAGE: Record<Body, number> = { suv: 4, van: 6, pickup: 3, saloon: 3, coupe: 1, hatchback: 2 };

function rentalFields(random: Random, { model, trimIndex }: Car): Partial<Listing> {
  const perDay = Math.round((model.price[0] * (1 + trimIndex * 0.15)) / 8000) * 10 + random.whole(0, 3) * 10;
  return {
    no_of_seats: model.seats,
    no_of_car_doors: model.doors,
    luggage_capacity: LUGGAGE[model.body],
    rental_details: {
      details: [
        { rental_type: 'daily', rental_price: perDay, unit: 'day' },
        { rental_type: 'weekly', rental_price: Math.round((perDay * 6) / 50) * 50, unit: 'week' },
        { rental_type: 'monthly', rental_price: Math.round((perDay * 20) / 100) * 100, unit: 'month' },
      ],
    },
  };
}
