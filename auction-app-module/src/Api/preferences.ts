import { newSince } from '@sellvane/platform/requests/sendOrFind';
import { GET, PUT } from '../Client/performRequest';
import {
  type BuyingPreference,
  readAssembly,
  readListItem,
  readPreference,
} from '../Records/BuyingPreference';
import type { PreferenceForm } from '../Records/FilterField';
import { listOf, record, wholeNumber } from '../Records/readers';
import { sendOrFind } from '../Requests/sendOrFind';
import { at, callBackOffice, field, readMessage } from './callBackOffice';
import { getUserDetail } from './users';

type User = { id: number };

const DEFAULT_MAX_PREFERENCES = 5;

export async function getPreferences(userId: number) {
  const { preferences = [] } = await getUserDetail({ id: userId });
  return preferences;
}

/** Every regional specification that a preference can name. */
export const getAssemblies = (userId: number) =>
  callBackOffice(
    GET,
    at`api/auction/auction_users/${userId}`,
    field('user', field('assemblies', listOf(readAssembly))),
  );

export async function getPreferencesListing(userId: number) {
  const { preferences, max_preferences } = await callBackOffice(
    GET,
    at`api/auction/auction_users/${userId}/preferences`,
    record({ preferences: listOf(readPreference), max_preferences: wholeNumber }, 'preferences'),
  );
  return { preferences, max_preferences: max_preferences || DEFAULT_MAX_PREFERENCES };
}

/** One of the back office's lists, such as "make". */
export const getSelectionListData = (selectKey: string) =>
  callBackOffice(
    GET,
    at`api/item_lists?q[select_key_eq]=${selectKey}`,
    field('item_lists', listOf(readListItem)),
  );

export const createPreference = (form: PreferenceForm, user: User) => save(user, preferenceBodyData(form));

/** What a change leaves out stays as it was, so "all makes" is switched off in so many words. */
export const updateUserPreferences = (form: PreferenceForm, user: User, id: number) =>
  save(user, { id, is_all_mmv: false, ...preferenceBodyData(form) });

/** Makes a preference, or changes the one with this id, and answers with all of the user's. */
export function savePreference(form: PreferenceForm, user: User, id?: number) {
  let all: BuyingPreference[] = [];
  const findSaved = async () => {
    all = (await getPreferencesListing(user.id)).preferences;
    return all
      .filter(saved => holds(saved, form) && (id === undefined || saved.id === id))
      .map(saved => saved.id);
  };
  return sendOrFind({
    name: `preference ${id} ${JSON.stringify(form)}`,
    send: () => (id === undefined ? createPreference(form, user) : updateUserPreferences(form, user, id)),
    search: newSince(findSaved),
    resultOf: () => ({ preferences: all, message: undefined as string | undefined }),
  });
}

/** Whether a saved preference is what the form says. */
function holds(saved: BuyingPreference, form: PreferenceForm) {
  const { title, makeModel, spec, ...ranges } = form;
  const makes = (makeModel.selectedValue ?? []).filter(({ destroy }) => !destroy).map(({ make }) => make);
  const isSame = (one: { id: number }[] = [], other: { id: number }[] = []) =>
    one.length === other.length && one.every(({ id }) => other.some(each => each.id === id));
  return (
    saved.title?.trim() === title.selectedValue?.trim() &&
    Boolean(saved.is_all_mmv) === Boolean(makeModel.selectedAllValues) &&
    (saved.is_all_mmv ||
      isSame(
        saved.car_preferences?.map(({ make }) => make),
        makes,
      )) &&
    isSame(saved.assemblies, spec.selectedValue) &&
    Object.entries(ranges).every(
      ([name, { values = [] }]) =>
        saved[`min_${name as keyof typeof ranges}`] === values[0] &&
        saved[`max_${name as keyof typeof ranges}`] === values[1],
    )
  );
}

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
  const { selectedValue: makes = [], selectedAllValues } = form.makeModel;
  const bounds = Object.values(form).flatMap(({ apiKey, values }) =>
    Array.isArray(apiKey) ? apiKey.map((name, end) => [name, values?.[end]] as const) : [],
  );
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
