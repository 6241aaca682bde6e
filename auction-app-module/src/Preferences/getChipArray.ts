import { inOnePiece, inReadingOrder } from '@sellvane/platform/mirror/directed';
import * as bounds from '../Constants/Constants';
import { getFormattedAmount, getFormattedMileage } from '../Helpers/amounts';
import { getNameFromSelectionObject } from '../Helpers/carNames';
import { strNotEmpty } from '../Helpers/texts';
import type { BuyingPreference } from '../Records/BuyingPreference';
import type { Range } from '../Records/FilterField';

const MOST_SHOWN = 3;

/** What a preference asks for, in a few words each; those that find no room are counted. */
export function getChipArray(
  preference: BuyingPreference,
  currencyCode: string | undefined,
  allMakes: string,
) {
  const range = (
    name: 'price' | 'mileage' | 'year',
    [lowest, highest]: Range,
    write: (end: number) => string,
  ) => {
    const min = preference[`min_${name}`] ?? lowest;
    const max = preference[`max_${name}`] ?? highest;
    return min > lowest || max < highest ? inReadingOrder(`${write(min)} - ${write(max)}`) : '';
  };
  const chips = [
    ...(preference.is_all_mmv
      ? [allMakes]
      : (preference.car_preferences ?? []).map(getNameFromSelectionObject)),
    ...(preference.assemblies ?? []).map(({ name }) => name),
    range('price', [bounds.DEFAULT_MIN_PRICE, bounds.DEFAULT_MAX_PRICE], end =>
      getFormattedAmount(end, currencyCode),
    ),
    range('mileage', [bounds.DEFAULT_MIN_MILEAGE, bounds.DEFAULT_MAX_MILEAGE], end =>
      inOnePiece(getFormattedMileage(end)),
    ),
    range('year', [bounds.DEFAULT_MIN_YEAR, bounds.DEFAULT_MAX_YEAR], String),
  ].filter(strNotEmpty);
  const others = chips.length - MOST_SHOWN;
  return others > 0 ? [...chips.slice(0, MOST_SHOWN), inOnePiece(`+ ${others}`)] : chips;
}
