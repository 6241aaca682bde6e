interface Place {
  key: string;
  name_en: string;
}

/** The values of the photography booking form. A place that was not chosen is an empty list or missing. */
export interface PhotographyBookingDetails {
  /** The digits as they were typed. */
  carsCount: { staticCars?: string; spinCars?: string };
  location: { branch?: Place[]; showroomCity?: Place[]; showroomCityArea?: Place[] };
  email: string;
  phoneNumber: string;
  preferredDateTime: { date?: string; time?: { start_time: string; end_time?: string } };
}

export interface PhotographyBookingRequest {
  static_photography_count: string | 0;
  view360_photography_count: string | 0;
  timeslot?: string;
  email: string;
  phone_number: string;
  city?: string;
  location?: string;
}

/** The body with which photographers are booked. */
export const getSpinPhotographyPayload = ({
  carsCount: { staticCars, spinCars },
  location,
  email,
  phoneNumber,
  preferredDateTime: { time },
}: PhotographyBookingDetails): PhotographyBookingRequest => ({
  static_photography_count: staticCars || 0,
  view360_photography_count: spinCars || 0,
  timeslot: time?.start_time,
  email,
  phone_number: phoneNumber,
  ...whereTo(location),
});

function whereTo({ branch, showroomCity, showroomCityArea }: PhotographyBookingDetails['location']) {
  const [[chosenBranch], [city], [area]] = [branch ?? [], showroomCity ?? [], showroomCityArea ?? []];
  // All branches are in Dubai.
  if (chosenBranch) return { city: 'dubai', location: chosenBranch.name_en };
  if (city && area) return { city: city.key, location: `${area.name_en}, ${city.name_en}` };
  return {};
}
