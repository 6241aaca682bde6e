import { defaultRange } from '../Filters/filterRules';
import { withoutMakes } from '../Filters/makeSelection';
import type { PreferenceForm } from '../Records/FilterField';

export const resetPreference = ({
  title,
  makeModel,
  year,
  mileage,
  price,
  spec,
}: PreferenceForm): PreferenceForm => ({
  title: { ...title, selectedValue: '' },
  makeModel: {
    ...makeModel,
    selectedValue: withoutMakes(makeModel.selectedValue ?? []),
    selectedAllValues: false,
  },
  year: { ...year, values: defaultRange(year) },
  mileage: { ...mileage, values: defaultRange(mileage) },
  price: { ...price, values: defaultRange(price) },
  spec: { ...spec, selectedValue: spec.defaultSelectedAssembly },
});
