import {
  DEFAULT_MAX_MILEAGE,
  DEFAULT_MAX_PRICE,
  DEFAULT_MAX_YEAR,
  DEFAULT_MIN_MILEAGE,
  DEFAULT_MIN_PRICE,
  DEFAULT_MIN_YEAR,
} from '../Constants/Constants';
import type { Auction } from '../Records/Auction';
import type { BuyingPreference } from '../Records/BuyingPreference';
import type { Range } from '../Records/FilterField';

/** Whether a criterion is met; nothing when the preference does not set it. */
type Outcome = boolean | undefined;

/** Whether the auction is preferred: by a preference that it meets in something and misses in nothing. */
export const managePreference = (auction: Auction, preferences: BuyingPreference[] = []) =>
  preferences.some(preference => {
    const outcomes = judge(auction, preference);
    return outcomes.includes(true) && !outcomes.includes(false);
  });

function judge({ inventory, opening_offer }: Auction, wish: BuyingPreference): Outcome[] {
  const car = inventory?.inventoriable;
  return [
    wish.is_all_mmv ||
      among(
        car?.make?.select_value,
        wish.car_preferences?.map(({ make }) => make.select_value),
      ),
    among(
      car?.assembly?.name,
      wish.assemblies?.map(({ name }) => name),
    ),
    within(car?.model_year, wish.min_year, wish.max_year, [DEFAULT_MIN_YEAR, DEFAULT_MAX_YEAR]),
    within(car?.mileage, wish.min_mileage, wish.max_mileage, [DEFAULT_MIN_MILEAGE, DEFAULT_MAX_MILEAGE]),
    within(opening_offer, wish.min_price, wish.max_price, [DEFAULT_MIN_PRICE, DEFAULT_MAX_PRICE]),
  ];
}

const among = (value: string | undefined, wanted: (string | undefined)[] = []): Outcome =>
  wanted.length ? value !== undefined && wanted.includes(value) : undefined;

/** What is missing compares as false: it narrows no range, and lies in none. */
function within(value = NaN, min = NaN, max = NaN, [lowest, highest]: Range): Outcome {
  return min > lowest || max < highest ? min <= value && value <= max : undefined;
}
