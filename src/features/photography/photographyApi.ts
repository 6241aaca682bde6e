import { entriesWith, type Received } from '@sellvane/platform/requests/received';
import {
  PHOTOGRAPHY_BOOKING_CITIES_CREDITS_URL,
  PHOTOGRAPHY_BOOKING_DATA_URL,
  POST_SPIN_PHOTOGRAPHY_BOOKING_URL,
} from '#/core/addresses';
import { answerWith, failureOf, mayLackRight, read, send } from '#/core/client';
import { generateUrlWithParams, type PhotographyBookingRequest } from '#/core/utilities';

export const MODE_TYPE = { BRANCH: 'branch', SHOWROOM: 'showroom' } as const;

/** Stands for a figure that the back end has not given. */
export const NOT_GIVEN = -1;

/** A branch, a city, or an area of a city. */
export interface Place {
  key: string;
  name_en: string;
  name_ar?: string;
}

export interface Slot {
  start_time: string;
  end_time?: string;
}

export interface PhotographyLocationSchedule extends Place {
  /** The free slots by day, in the order in which they are shown. */
  schedule: Record<string, Slot[]>;
}

interface OfferAnswer {
  branches: Record<string, { branches: Place[] }>;
  cities: Record<string, Place>;
  credits_available: number;
  credits_required: Record<string, number>;
  min_cars: number;
  max_cars: number;
}

/** Where photographers work, what they cost, and what the dealer has to pay them with. */
export async function getPhotographyOffer(signal: AbortSignal) {
  const answer = await read<OfferAnswer>(PHOTOGRAPHY_BOOKING_CITIES_CREDITS_URL, signal).catch(mayLackRight);
  const offer = answerWith(answer);
  if (!offer.branches && !offer.cities) throw failureOf(answer);
  return {
    // The marketplace takes bookings for its branches in Dubai only.
    photographyBranches: entriesWith(offer.branches?.dubai?.branches, 'key', 'name_en'),
    photographyCities: entriesWith(Object.values(offer.cities ?? {}) as Received<Place>[], 'key', 'name_en'),
    photographyCreditsInfo: {
      creditsAvailable: offer.credits_available ?? NOT_GIVEN,
      creditsRequired: offer.credits_required ?? {},
    },
    photographyCarsRange: { min: offer.min_cars ?? NOT_GIVEN, max: offer.max_cars ?? NOT_GIVEN },
  };
}

export interface LocationsQuery {
  mode: (typeof MODE_TYPE)[keyof typeof MODE_TYPE];
  city?: string;
}

/** The branches, or the areas of a city, each with its free slots. */
export async function getLocations(
  { mode, city }: LocationsQuery,
  signal: AbortSignal,
): Promise<PhotographyLocationSchedule[]> {
  const path = generateUrlWithParams(PHOTOGRAPHY_BOOKING_DATA_URL, city ? { mode, city } : { mode });
  const answer = await read<{ locations_schedule: PhotographyLocationSchedule[] }>(path, signal).catch(
    mayLackRight,
  );
  const locations = entriesWith(
    answerWith(answer, 'locations_schedule').locations_schedule,
    'key',
    'name_en',
  );
  return locations.map(({ schedule = {}, ...place }) => ({
    ...place,
    schedule: Object.fromEntries(
      Object.entries(schedule).map(([day, slots]) => [day, entriesWith(slots, 'start_time')]),
    ),
  }));
}

export async function postBooking(booking: PhotographyBookingRequest) {
  answerWith(await send<{ success: boolean }>(POST_SPIN_PHOTOGRAPHY_BOOKING_URL, booking), 'success');
}
