/*
 * Keeps bidders' saved car preferences: it selects them by bidder, turns them into records, checks
 * an incoming change and merges it with what was saved. `preferenceRefusal` has to run before
 * `changedPreference`, which converts the title and bounds without checking them. The merge
 * returns a new object and leaves storing it in the house to the caller.
 */
import { ASSEMBLIES } from './cars';
import { MAKE_LIST } from './makes';
import type { AuctionHouse, Bounds, Preference } from './types';

const RANGES = ['year', 'mileage', 'price'] as const;

/** One entry of `preferences_attributes`. */
export type PreferenceChange = Partial<Bounds> & {
  id?: number;
  _destroy?: boolean;
  title?: string;
  is_all_mmv?: boolean;
  assembly_ids?: number[];
  car_preferences_attributes?: { id?: number; _destroy?: boolean; make_id: number }[];
};

export const preferencesOf = (house: AuctionHouse, bidderId: number) =>
  house.preferences.filter(preference => preference.bidderId === bidderId);

/**
 * Makes are stored by id and looked up in `MAKE_LIST` here, while the bounds are spread flat into
 * the record as `min_year`, `max_year` and so on.
 */
export const preferenceRecordsOf = (house: AuctionHouse, bidderId: number) =>
  preferencesOf(house, bidderId).map(({ id, title, isAllMakes, makes, assemblyIds, bounds }) => ({
    id,
    title,
    is_all_mmv: isAllMakes,
    car_preferences: makes.map(entry => ({
      id: entry.id,
      make: MAKE_LIST.find(make => make.id === entry.makeId),
    })),
    assemblies: ASSEMBLIES.filter(assembly => assemblyIds.includes(assembly.id)),
    ...bounds,
  }));

export function preferenceRefusal(change: PreferenceChange) {
  if (!change.title) return "Title can't be blank";
  // The negated `<=` also catches a missing end: it becomes NaN, which fails the comparison. Equal
  // ends pass.
  const unsound = RANGES.find(range => !(Number(change[`min_${range}`]) <= Number(change[`max_${range}`])));
  if (unsound) return `The range of the ${unsound} is not valid`;
  const isListed = ({ make_id }: { make_id: number }) => MAKE_LIST.some(({ id }) => id === make_id);
  return (change.car_preferences_attributes ?? []).every(isListed) ? null : 'This make is not known';
}

/** Lays a change over a saved preference, or makes one. What it leaves out stays: a make goes only when it is marked. */
export function changedPreference(
  house: AuctionHouse,
  bidderId: number,
  saved: Preference | undefined,
  change: PreferenceChange,
): Preference {
  const entries = change.car_preferences_attributes ?? [];
  const ends = RANGES.flatMap(range => [`min_${range}`, `max_${range}`] as const);
  // With saved makes 1 and 2, an entry marking id 1 with `_destroy` and another without an id
  // leave make entry 2 plus a new one. An entry with an id but no mark changes nothing. Bounds
  // have no fallback to the saved ones, so a change must carry all six.
  return {
    id: saved?.id ?? house.nextId.preference++,
    bidderId,
    title: String(change.title),
    isAllMakes: change.is_all_mmv ?? saved?.isAllMakes ?? false,
    makes: [
      ...(saved?.makes ?? []).filter(({ id }) => !entries.some(entry => entry.id === id && entry._destroy)),
      ...entries
        .filter(({ id }) => !id)
        .map(({ make_id }) => ({ id: house.nextId.preferredMake++, makeId: make_id })),
    ],
    assemblyIds: change.assembly_ids ?? saved?.assemblyIds ?? [],
    bounds: Object.fromEntries(ends.map(end => [end, Number(change[end])])) as Bounds,
  };
}
