import type { ImageSourcePropType } from 'react-native';
import type { Assembly, ListItem } from './BuyingPreference';

/** A make in a buying preference. */
export interface MakeSelection {
  /** There when it is part of the saved preference. */
  id?: number;
  make: ListItem;
  /** A saved make that goes with the next save. */
  destroy?: boolean;
}

export interface FilterOption {
  id: number | string;
  name?: string;
  displayName?: string;
  slug?: string;
}

export type Range = [lower: number, upper: number];

/** One field of the filter form or the preference form: how it is drawn, what it holds and how that is sent. */
export interface FilterField<Value = unknown, Data = unknown> {
  key: string;
  type: string;
  title?: string;
  placeHolder?: string;
  imgSrc?: ImageSourcePropType;
  eventName?: string;

  /** What can be chosen. */
  data?: Data;
  selectedValue?: Value;
  /** All makes are chosen. */
  selectedAllValues?: boolean;
  /** What a reset brings back. */
  defaultSelectedAssembly?: Assembly[];
  multiSelect?: boolean;
  chipView?: boolean;
  quickFilter?: boolean;
  bottomSheetType?: string;
  /** The route that a picker answers to. */
  navigateTo?: string;
  level?: number;

  values?: Range;
  minValue?: number;
  maxValue?: number;
  /** The whole range, which restricts nothing. */
  starting?: number;
  ending?: number;

  /** Its name in a request's body; two names for a range. */
  apiKey?: string | [string, string];
  /** Its name in a query; three names for make, model and variant. */
  filterKey?: string | string[];
  filterKeyGte?: string;
  filterKeyLte?: string;
}

/** A form: its fields by their keys, in the order shown. */
export type Filters = Record<string, FilterField>;

/** The fields of the preference form, in the order shown. */
export type PreferenceForm = {
  title: FilterField<string>;
  makeModel: FilterField<MakeSelection[]>;
  year: FilterField;
  mileage: FilterField;
  price: FilterField;
  spec: FilterField<Assembly[], Assembly[]>;
};
