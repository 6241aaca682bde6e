import { flag, listOf, number, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';

/** An entry of one of the back office's lists, such as a make. */
export const readListItem = record(
  {
    id: wholeNumber,
    name: text,
    title: text,
    select_key: text,
    select_value: text,
    select_value_tld: text,
    /** Set for the popular ones only. */
    popularity_number: number,
    external_id: text,
    ancestry: text,
    parent: record({ id: wholeNumber }),
  },
  'id',
);
export type ListItem = Read<typeof readListItem>;

/** A regional specification. */
export const readAssembly = record({ id: wholeNumber, name: text, slug: text }, 'id');
export type Assembly = Read<typeof readAssembly>;

/** A saved search of the bidder. */
export const readPreference = record(
  {
    id: wholeNumber,
    title: text,
    /** All makes. */
    is_all_mmv: flag,
    car_preferences: listOf(record({ id: wholeNumber, make: readListItem }, 'make')),
    assemblies: listOf(readAssembly),
    min_year: number,
    max_year: number,
    min_mileage: number,
    max_mileage: number,
    min_price: number,
    max_price: number,
  },
  'id',
);
export type BuyingPreference = Read<typeof readPreference>;
