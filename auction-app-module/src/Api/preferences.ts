/*
 * Reads, saves and deletes a user's buying preferences. Each change is one nested update of the
 * user: preferenceBodyData turns a form into its body, and save sends it. Saving and removing also
 * hand sendOrFind a way to look in the list for the change, where a saved preference is recognised
 * by its outline and not by the ids of its parts.
 */
import { listOf, record, wholeNumber } from '@sellvane/platform/readers';
import { changesFirst } from '@sellvane/platform/requests/changesFirst';
import { sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { GET, PUT } from '../Client/performRequest';
import { quietly } from '../Client/quietly';
import {
  type BuyingPreference,
  readAssembly,
  readListItem,
  readPreference,
} from '../Records/BuyingPreference';
import type { PreferenceForm } from '../Records/FilterField';
import { at, callBackOffice, field, readMessage } from './callBackOffice';
import { getUserDetail } from './users';

type User = { id: number };

const DEFAULT_MAX_PREFERENCES = 5;

/**
 * A user without preferences gives an empty list here, whereas getPreferencesListing throws when
 * the list is missing.
 */
export async function getPreferences(userId: number) {
  const { preferences = [] } = await getUserDetail({ id: userId });
  return preferences;
}

/**
 * One instance for the module: getPreferenceForm and savePreference have to share it, or reads and
 * changes could not be put in order.
 */
const preferences = changesFirst();

/** What a preference is edited with: the user's preferences as they are now, and every specification that one can name. */
export const getPreferenceForm = (userId: number) =>
  preferences.read(() =>
    callBackOffice(
      GET,
      at`api/auction/auction_users/${userId}`,
      field(
        'user',
        record({ preferences: listOf(readPreference), assemblies: listOf(readAssembly) }, 'assemblies'),
      ),
    ),
  );

export async function getPreferencesListing(userId: number) {
  const { preferences, max_preferences } = await callBackOffice(
    GET,
    at`api/auction/auction_users/${userId}/preferences`,
    record({ preferences: listOf(readPreference), max_preferences: wholeNumber }, 'preferences'),
  );
  // With "||" a maximum of 0 also becomes 5, just like a missing one.
  return { preferences, max_preferences: max_preferences || DEFAULT_MAX_PREFERENCES };
}

/** One of the back office's lists, such as "make". */
export const getSelectionListData = (selectKey: string) =>
  callBackOffice(
    GET,
    at`api/item_lists?q[select_key_eq]=${selectKey}`,
    field('item_lists', listOf(readListItem)),
  );

/**
 * Without an id in the body, the entry stands for a new preference.
 */
export const createPreference = (form: PreferenceForm, user: User) => save(user, preferenceBodyData(form));

/** What a change leaves out stays as it was, so "all makes" is switched off in so many words. */
export const updateUserPreferences = (form: PreferenceForm, user: User, id: number) =>
  save(user, { id, is_all_mmv: false, ...preferenceBodyData(form) });

/**
 * Each name yields a min_ and a max_ key, and is also the name of a form field.
 */
const RANGES = ['year', 'mileage', 'price'] as const;

/**
 * Sorted so that the order of choosing does not matter. The sort goes by text, 10 before 5, which
 * is fine as both sides of a comparison are sorted alike. map makes a new array, so the caller's
 * stays untouched.
 */
const idsOf = (entries: { id: number }[] = []) => entries.map(({ id }) => id).sort();

/** By this a preference is compared. The back office gives the parts of what it saves ids of their own. */
const outlineOf = ({
  title,
  is_all_mmv,
  car_preferences,
  assemblies,
  ...bounds
}: Partial<BuyingPreference>) =>
  JSON.stringify([
    title?.trim(),
    is_all_mmv ? 'all makes' : idsOf(car_preferences?.map(({ make }) => make)),
    idsOf(assemblies),
    RANGES.map(range => [bounds[`min_${range}`], bounds[`max_${range}`]]),
  ]);

/**
 * Brings a form into the shape of a saved preference. Makes marked for removal are left out,
 * because the saved preference will no longer hold them.
 */
const outlineOfForm = ({ title, makeModel, spec, ...ranges }: PreferenceForm) =>
  outlineOf({
    title: title.selectedValue,
    is_all_mmv: makeModel.selectedAllValues,
    car_preferences: makeModel.selectedValue?.filter(({ destroy }) => !destroy),
    assemblies: spec.selectedValue,
    ...Object.fromEntries(
      RANGES.flatMap(range => {
        // Year values of [2018, 2020] give min_year 2018 and max_year 2020. Without values both
        // are undefined, which JSON writes as null, the same as for a saved preference without
        // that bound.
        const [min, max] = ranges[range].values ?? [];
        return [
          [`min_${range}`, min],
          [`max_${range}`, max],
        ];
      }),
    ),
  });

interface Saved {
  /** Not known when the answer was lost: the list is asked for again then. */
  preferences?: BuyingPreference[];
  /**
   * Missing too when the change was found in the list and not answered.
   */
  message?: string;
}

/**
 * Asks for the list afresh, since only the back office knows whether the change arrived.
 */
const isSaved = (user: User, isMeant: (saved: BuyingPreference) => boolean) =>
  quietly(async () => (await getPreferencesListing(user.id)).preferences.some(isMeant));

/** Makes a preference, or changes the one with this id. */
export const savePreference = (form: PreferenceForm, user: User, id?: number) =>
  preferences.change<Saved>(() =>
    sendOrFind(
      () => (id === undefined ? createPreference(form, user) : updateUserPreferences(form, user, id)),
      async () =>
        (await isSaved(
          user,
          saved => (id === undefined || saved.id === id) && outlineOf(saved) === outlineOfForm(form),
        )) && {},
    ),
  );

/**
 * The search is turned round here: the change has arrived when the id is no longer in the list.
 */
export const removePreference = (preference: BuyingPreference, user: User): Promise<Saved> =>
  sendOrFind(
    () => deletePreference(preference, user),
    async () => !(await isSaved(user, ({ id }) => id === preference.id)) && {},
  );

/**
 * Removal is the same nested update as saving, with _destroy set. removePreference adds the search
 * for a lost answer; this function alone does not.
 */
export function deletePreference(preference: BuyingPreference, user: User, id = preference.id) {
  const { title, min_year, max_year, min_mileage, max_mileage, min_price, max_price } = preference;
  return save(user, {
    id,
    title,
    min_year,
    max_year,
    min_mileage,
    max_mileage,
    min_price,
    max_price,
    _destroy: true,
  });
}

/** Answers with all of the user's preferences as they are now. */
const save = (user: User, preference: object) =>
  callBackOffice(
    PUT,
    at`api/auction/auction_users/${user.id}/update_v1`,
    sent => ({
      ...readMessage(sent),
      preferences: field('user', field('preferences', listOf(readPreference)))(sent) ?? [],
    }),
    { user: { preferences_attributes: [preference] } },
  );

function preferenceBodyData(form: PreferenceForm) {
  // These include the makes marked for removal, which must be sent so that the back office learns
  // of them.
  const { selectedValue: makes = [], selectedAllValues } = form.makeModel;
  // Only fields with a pair of keys are ranges: keys min_year and max_year with values [2018,
  // 2020] become two entries. Fields with a single key add nothing.
  const bounds = Object.values(form).flatMap(({ apiKey, values }) =>
    Array.isArray(apiKey) ? apiKey.map((name, end) => [name, values?.[end]] as const) : [],
  );
  // The order of the spreads decides: chosen makes set is_all_mmv to false, and "all" after them
  // sets it to true, so "all" wins. Without makes their key is absent, but assembly_ids is always
  // sent, even when empty.
  return {
    title: form.title.selectedValue,
    ...Object.fromEntries(bounds),
    ...(makes.length > 0 && {
      car_preferences_attributes: makes.map(({ id, destroy, make }) => ({
        id,
        _destroy: destroy || undefined,
        make_id: make.id,
      })),
      is_all_mmv: false,
    }),
    ...(selectedAllValues && { is_all_mmv: true }),
    assembly_ids: (form.spec.selectedValue ?? []).map(({ id }) => id),
  };
}
