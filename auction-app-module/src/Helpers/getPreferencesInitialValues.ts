import { IC_CAR_MAKE, IC_CHASSIS, IC_MODEL_YEAR, IC_NEW_MILEAGE, IC_PRICE } from '../Assets/Images';
import * as constants from '../Constants/Constants';
import { UPDATE_PREFERENCES } from '../Constants/RouteNames';
import { defaultRange } from '../Filters/filterRules';
import { withoutMakes } from '../Filters/makeSelection';
import type { Assembly, BuyingPreference } from '../Records/BuyingPreference';
import type { FilterField, PreferenceForm, Range } from '../Records/FilterField';
import { translate } from '../Translations/translate';

interface FieldSources {
  assembliesData: Assembly[];
  /** Names of the back office's lists that the make picker loads. */
  carModelData?: string[];
  modelYearData?: Range;
  mileageData?: Range;
  priceData?: Range;
}

const YEARS: Range = [constants.DEFAULT_MIN_YEAR, constants.DEFAULT_MAX_YEAR];
const MILEAGES: Range = [constants.DEFAULT_MIN_MILEAGE, constants.DEFAULT_MAX_MILEAGE];
const PRICES: Range = [constants.DEFAULT_MIN_PRICE, constants.DEFAULT_MAX_PRICE];

/** The form of a buying preference, or of a new one. */
export function getPreferencesInitialValues(
  preference: BuyingPreference | undefined,
  {
    assembliesData,
    carModelData = [constants.MAKE],
    modelYearData = YEARS,
    mileageData = MILEAGES,
    priceData = PRICES,
  }: FieldSources,
  savedCount = 0,
): PreferenceForm {
  const slider = (
    key: 'year' | 'mileage' | 'price',
    carField: string,
    [minValue, maxValue]: Range,
    [starting, ending]: Range,
  ): FilterField => ({
    key,
    type: constants.CUSTOM_SLIDER,
    title: translate(`FilterScreen.${key}`),
    minValue,
    maxValue,
    starting,
    ending,
    values: [preference?.[`min_${key}`] || starting, preference?.[`max_${key}`] || ending],
    apiKey: [`min_${key}`, `max_${key}`],
    filterKeyGte: `f[inventory.inventoriable.${carField}][gte]`,
    filterKeyLte: `f[inventory.inventoriable.${carField}][lte]`,
  });
  const quick = { bottomSheetType: constants.MILEAGE_BOTTOM_SHEET, quickFilter: true };
  const gccSpecs = assembliesData.filter(({ slug }) => slug === constants.GCC_SPEC_SLUG);

  return {
    title: {
      key: 'title',
      type: constants.INPUT_FIELD,
      placeHolder: translate('FilterScreen.Enter_Preference_Title'),
      selectedValue: preference?.title || `Preference ${savedCount + 1}`,
    },
    makeModel: {
      key: 'makeModel',
      type: constants.SELECTION_LIST_VIEW,
      bottomSheetType: constants.SELECTION_LIST_VIEW,
      title: translate('FilterScreen.makeModel'),
      placeHolder: translate('FilterScreen.makeModel'),
      imgSrc: IC_CAR_MAKE,
      data: carModelData,
      selectedValue: preference?.car_preferences ?? [],
      selectedAllValues: Boolean(preference?.is_all_mmv),
      apiKey: 'car_preferences_attributes',
      multiSelect: true,
      chipView: true,
      quickFilter: true,
      navigateTo: UPDATE_PREFERENCES,
      level: 1,
    },
    year: { ...slider('year', 'model_year', YEARS, modelYearData), imgSrc: IC_MODEL_YEAR },
    mileage: { ...slider('mileage', 'mileage', MILEAGES, mileageData), ...quick, imgSrc: IC_NEW_MILEAGE },
    price: { ...slider('price', 'price', PRICES, priceData), ...quick, imgSrc: IC_PRICE },
    spec: {
      key: 'spec',
      type: constants.MULTI_SELECT_CHIP_SELECTOR,
      title: translate('FilterScreen.assembly'),
      imgSrc: IC_CHASSIS,
      data: [...gccSpecs, ...assembliesData.filter(assembly => !gccSpecs.includes(assembly))],
      defaultSelectedAssembly: gccSpecs,
      selectedValue: preference?.assemblies?.length ? preference.assemblies : gccSpecs,
      multiSelect: true,
      apiKey: 'assembly_ids',
      filterKey: 'f[inventory.inventoriable.assembly.id][]',
    },
  };
}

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
