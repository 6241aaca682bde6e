/*
 * Offers, lists and books visits of a photographer. The offer names cities, prices and limits; the
 * list shows each place with its schedule; a booking is checked against the same places and
 * schedule before credits are spent and the visit is stored. The visits in the world are the
 * shared state: they go into each schedule, and a booking adds to them.
 */
import { creditsLeft, spendCredits } from '../credits/ledger';
import { BRANCH, CARS_OF_A_BOOKING, CITIES, scheduleOf } from '../credits/photographers';
import { creditsFor } from '../credits/prices';
import { refuse } from '../http/answer';
import { type CallRequest, textOf } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import { dealerOf } from './signedIn';

/**
 * The areas are taken out of each city before it is sent; they come with the list of locations
 * instead.
 */
const offer = (request: CallRequest, world: World) => ({
  branches: { dubai: { branches: [BRANCH] } },
  cities: Object.fromEntries(CITIES.map(({ areas: _, ...city }) => [city.key, city])),
  credits_available: creditsLeft(dealerOf(request, world), 'photography'),
  credits_required: {
    'onepackage-photography': creditsFor('photography'),
    'onepackage-view360': creditsFor('view360'),
  },
  min_cars: CARS_OF_A_BOOKING.least,
  max_cars: CARS_OF_A_BOOKING.most,
});

/** Every place that can be booked, with the name that a booking gives it. */
const PLACES = [
  { place: BRANCH, city: 'dubai', mode: 'branch', location: BRANCH.name_en },
  ...CITIES.flatMap(({ key, name_en, areas }) =>
    areas.map(place => ({ place, city: key, mode: 'showroom', location: `${place.name_en}, ${name_en}` })),
  ),
];

/**
 * A request without a mode, or with an unknown one, gets an empty list and no error, because no
 * place matches.
 */
function locations(request: CallRequest, world: World) {
  dealerOf(request, world);
  const mode = request.query.get('mode');
  const city = request.query.get('city') ?? 'dubai';
  const locations_schedule = PLACES.filter(one => one.mode === mode && one.city === city).map(
    ({ place, location }) => ({
      ...place,
      schedule: scheduleOf(location, world.photographerVisits, Date.now()),
    }),
  );
  return { mode, city, locations_schedule };
}

/**
 * The checks go from cheap to binding. Spending is the last one because it changes the dealer's
 * balance, and the visit is stored only after the credits were taken, so a refused booking leaves
 * no visit behind.
 */
function book(request: CallRequest, world: World) {
  const dealer = dealerOf(request, world);
  const { fields } = request;
  const visit = { location: textOf(fields.location), timeslot: textOf(fields.timeslot) };
  const shoots = [
    { product: 'photography', count: Number(fields.static_photography_count) },
    { product: 'view360', count: Number(fields.view360_photography_count) },
  ] as const;
  const no = (reason: string) => refuse(400, { success: false, errors: [reason] });

  const cars = shoots[0].count + shoots[1].count;
  // Written as a negated range so that a missing count is caught too: it becomes NaN, which makes
  // the sum NaN and both comparisons false.
  if (!(cars >= CARS_OF_A_BOOKING.least && cars <= CARS_OF_A_BOOKING.most))
    return no('Wrong number of cars.');
  // The location must be the exact text that PLACES builds, area and city together for a showroom,
  // and must belong to the city that was sent.
  if (!PLACES.some(one => one.location === visit.location && one.city === fields.city))
    return no('No such place.');
  // The schedule is computed afresh, so a slot that was taken after the caller loaded the list is
  // no longer accepted.
  const free = Object.values(scheduleOf(visit.location, world.photographerVisits, Date.now())).flat();
  if (!free.some(({ start_time }) => start_time === visit.timeslot)) return no('This slot is not free.');

  // A product with a count of zero makes no charge. Three static shoots and no view360 give one
  // charge of three times the photography price.
  const charges = shoots
    .filter(({ count }) => count > 0)
    .map(({ product, count }) => ({ product, credits: creditsFor(product) * count, metadata: { count } }));
  if (!spendCredits(dealer, charges)) return no('Not enough credits.');
  world.photographerVisits.push(visit);
  return { success: true };
}

export const photographyCalls = [
  route('GET', '/dealer/v2/photography-booking-cities-credits/', offer),
  route('GET', '/dealer/v2/photography-booking/', locations),
  route('POST', '/dealer/v2/photography-booking/', book),
];
