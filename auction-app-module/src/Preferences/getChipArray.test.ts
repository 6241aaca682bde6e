import { DEFAULT_MAX_YEAR } from '../Constants/Constants';
import type { BuyingPreference } from '../Records/BuyingPreference';
import { getChipArray } from './getChipArray';

const anything = {
  min_year: 2000,
  max_year: DEFAULT_MAX_YEAR,
  min_mileage: 1,
  max_mileage: 500_000,
  min_price: 1,
  max_price: 2_000_000,
};
const car_preferences = [{ make: { id: 3, select_value: 'Audi' } }, { make: { id: 4 } }];
const assemblies = ['GCC', 'US', 'EU'].map((name, id) => ({ id, name }));

test.each<[Partial<BuyingPreference>, string[]]>([
  [{ car_preferences, assemblies: [{ id: 20 }] }, ['Audi']],
  [{ is_all_mmv: true, car_preferences, assemblies, max_price: 100_000 }, ['All Makes', 'GCC', 'US', '+ 2']],
  [
    { max_year: 2020, min_mileage: 5000, min_price: undefined, max_price: 100_000 },
    ['AED 1 - AED 100,000', '5,000 KM - 500,000 KM', '2000 - 2020'],
  ],
])('%j reads %j', (wishes, chips) => {
  expect(getChipArray({ id: 1, ...anything, ...wishes }, 'AED', 'All Makes')).toEqual(chips);
});
