import { CAR_MAKES, type Body, type CarMake, type CarModel } from './cars';
import { DAY, HOUR, MINUTE, dateTime, dayOf, displayDate } from './dates';
import { makeRandom, type Random } from './random';
import type { ListingStatus, ProductsInfo, Rating, StoredListing } from './types';

export type ListingPlan = {
  seed: number;
  count: number;
  now: number;
  firstLegacyId: number;
  /** Credit-package dealers have no automatic products. */
  automaticProducts: boolean;
  rental?: boolean;
};

const COLOURS = { white: 30, silver: 14, grey: 14, black: 17, red: 7, blue: 7, beige: 7, green: 3 };
const MAKE_SHARES = Object.fromEntries(CAR_MAKES.map((make, i) => [i, make.share]));
const REJECTIONS = [
  'SP',
  'SC',
  'MC',
  'RI',
  'II',
  'PR',
  'ML',
  'IB',
  'PO',
  'CI',
  'PN',
  'IP',
  'PD',
  'DU',
  'HE',
  'TD',
  'FU',
];

export function makeListings(plan: ListingPlan): StoredListing[] {
  const random = makeRandom(plan.seed);
  return Array.from({ length: plan.count }, (_, i) => makeListing(random, plan, i));
}

function makeListing(random: Random, plan: ListingPlan, i: number): StoredListing {
  const { now } = plan;
  const make = CAR_MAKES[Number(random.weighted(MAKE_SHARES))]!;
  const model = random.pick(make.models);
  const trimIndex = random.whole(0, model.trims.length - 1);
  const trim = model.trims[trimIndex]!;
  const year = yearOf(random, now, plan.rental ? 2022 : model.since);
  const age = new Date(now).getUTCFullYear() - year;
  const legacyId = plan.firstLegacyId + i * 7 + random.whole(0, 6);
  const id = random.uuid();

  const status = random.weighted<ListingStatus>({
    live: 90,
    paused: 6,
    rejected: 4,
    deleted: 0,
    archived: 0,
  });
  const live = status === 'live';
  // Newest first: a big yard refreshes its first hundred ads within two days, its last ones weeks ago.
  const refreshedAt =
    now - 20 * MINUTE - Math.floor((i / plan.count) ** 2 * 26 * DAY) - random.whole(0, 9) * MINUTE;
  const neverRefreshed = random.chance(0.25);
  const postedAt = neverRefreshed
    ? refreshedAt
    : refreshedAt - random.whole(1, 40) * DAY - random.whole(0, 20) * HOUR;
  const expiresAt = now + random.whole(live ? 1 : -3, 30) * DAY + random.whole(1, 20) * HOUR;
  const isPremium = live && random.chance(0.18);
  const isFeatured = live && !isPremium && random.chance(0.16);
  const isCotdActive = live && random.chance(0.004);
  const bookedDays = live && !isCotdActive && random.chance(0.02) ? random.whole(1, 3) : 0;

  return {
    id,
    legacy_id: legacyId,
    object_id: `motors:${plan.rental ? 'rental-cars' : 'used-cars'}:${700 + make.id}:${legacyId}`,
    title: titleOf(random, make, model, trim, year),
    make: make.name,
    model: model.name,
    trim,
    year,
    kilometers: Math.round((age * random.whole(11_000, 24_000) + random.whole(400, 9_000)) / 100) * 100,
    price: priceOf(random, make, model, trimIndex, age),
    thumbnail: pictureOf(model.body, random.weighted(COLOURS), 'front'),
    listing_url: `/ads/${legacyId}/`,
    edit_url: `/ads/${legacyId}/edit/`,
    status,
    is_reserved: live && random.chance(0.03),
    rejected_reason_code: status === 'rejected' ? random.pick(REJECTIONS) : null,
    posted_at: dateTime(postedAt),
    refreshed_at: dateTime(refreshedAt),
    expires_on: displayDate(expiresAt),
    expiry_date: dateTime(expiresAt),
    can_premium: live && !isPremium,
    can_feature: live && !isPremium && !isFeatured,
    can_refresh: live && now - refreshedAt > DAY,
    is_cotd_eligible: live && !plan.rental,
    can_be_cotd: live && !plan.rental && !isCotdActive,
    is_premium: isPremium,
    is_featured: isFeatured,
    is_cotd_active: isCotdActive,
    is_cotd_booked: bookedDays > 0,
    cotd_booked_slots: Array.from({ length: bookedDays }, (_day, n) => dayOf(now + (n + 2) * DAY)),
    products_info: productsInfo(random, plan, { live, isPremium, isFeatured, expiresAt }),
    ...(plan.rental ? rentalFields(random, model, trimIndex) : {}),
    makeId: make.id,
    modelId: model.id,
    rating: live
      ? random.weighted<Rating>({ is_high_performing: 40, is_average_performing: 38, is_low_performing: 22 })
      : null,
  };
}

export const pictureOf = (body: Body, colour: string, view: 'front' | 'side' | 'rear') =>
  `/pictures/${body}-${colour}-${view}.webp`;

function yearOf(random: Random, now: number, since: number) {
  const thisYear = new Date(now).getUTCFullYear();
  // the younger, the likelier
  return thisYear - Math.floor(random.next() ** 1.4 * (thisYear - since + 1));
}

function priceOf(random: Random, make: CarMake, model: CarModel, trim: number, age: number) {
  const [lowest, highest] = model.price;
  const asNew = lowest + ((highest - lowest) * trim) / Math.max(1, model.trims.length - 1);
  const price = asNew * 0.94 * (1 - make.yearlyLoss) ** age * (0.94 + random.next() * 0.12);
  return price > 100_000 ? Math.round(price / 1000) * 1000 - 100 : Math.round(price / 500) * 500;
}

const EXTRAS = [
  'GCC specs',
  'GCC specs, full service history',
  'One owner',
  'Under warranty',
  'Low mileage',
  'Full option',
];

function titleOf(random: Random, make: CarMake, model: CarModel, trim: string, year: number) {
  const car = `${make.name} ${model.name} ${trim} ${year}`;
  return random.chance(0.6) ? `${car}, ${random.pick(EXTRAS)}` : car;
}

type Products = { live: boolean; isPremium: boolean; isFeatured: boolean; expiresAt: number };

function productsInfo(
  random: Random,
  plan: ListingPlan,
  { live, isPremium, isFeatured, expiresAt }: Products,
): ProductsInfo {
  const { now } = plan;
  const automatic = (share: number) => live && plan.automaticProducts && random.chance(share);
  const premiumEnd = dateTime(now + random.whole(1, 14) * DAY + random.whole(1, 9) * HOUR);
  const featuredEnd = dateTime(now + random.whole(1, 14) * DAY + random.whole(1, 9) * HOUR);
  const autoPremium = isPremium && automatic(0.5);
  const autoFeature = isFeatured && automatic(0.5);
  const autoRefresh = automatic(0.35);
  const autoRenew = automatic(0.7);
  return {
    is_auto_premium: autoPremium,
    is_auto_feature: autoFeature,
    is_auto_refresh: autoRefresh,
    is_auto_renew: autoRenew,
    will_auto_premium_on: autoPremium ? premiumEnd : '',
    will_auto_feature_on: autoFeature ? featuredEnd : '',
    will_auto_refresh_on: autoRefresh ? dateTime(now + random.whole(2, 30) * HOUR) : '',
    will_auto_renew_on: autoRenew ? dateTime(expiresAt) : '',
    premium_expires_on: isPremium ? premiumEnd : '',
    featured_expires_on: isFeatured ? featuredEnd : '',
  };
}

function rentalFields(random: Random, model: CarModel, trim: number) {
  const perDay = Math.round((model.price[0] * (1 + trim * 0.15)) / 800 / 10) * 10 + random.whole(0, 3) * 10;
  return {
    no_of_seats: model.seats,
    no_of_car_doors: model.doors,
    luggage_capacity: { suv: 4, van: 6, pickup: 3, saloon: 3, coupe: 1, hatchback: 2 }[model.body],
    rental_details: {
      details: [
        { rental_type: 'daily', rental_price: perDay, unit: 'day' },
        { rental_type: 'weekly', rental_price: Math.round((perDay * 6) / 50) * 50, unit: 'week' },
        { rental_type: 'monthly', rental_price: Math.round((perDay * 20) / 100) * 100, unit: 'month' },
      ],
    },
  };
}
