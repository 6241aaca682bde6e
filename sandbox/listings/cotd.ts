import { DAY, dayOf } from '../world/dates';
import type { StoredListing } from '../world/types';

/** Days that other dealers have, counted from today. */
const TAKEN = [2, 6];

/** The next seven days, and for each what keeps it from being booked for a listing. */
export function weekOf(listing: StoredListing, now: number) {
  const obstacleOf = (day: string, fromToday: number) => {
    if (listing.cotd_booked_slots.includes(day)) return 'product_already_applied';
    return !listing.can_be_cotd || TAKEN.includes(fromToday) ? 'cannot_apply_product' : undefined;
  };
  return [1, 2, 3, 4, 5, 6, 7].map(fromToday => {
    const day = dayOf(now + fromToday * DAY);
    return { day, obstacle: obstacleOf(day, fromToday) };
  });
}
