import { ENDING_SOON, RECENTLY_ADDED, STATUS } from '../Constants/Constants';
import type { FilterField, Filters, Range } from '../Records/FilterField';
import type { SheetOption } from '../Sheets/SingleSelectBottomSheet';

/** What a field holds after a pick: the option, or with several choices its list with the option added or taken out. */
export function afterPick({ multiSelect, selectedValue }: FilterField, option: SheetOption) {
  if (!multiSelect) return option;
  const chosen = Array.isArray(selectedValue) ? (selectedValue as SheetOption[]) : [];
  const others = chosen.filter(({ id }) => id !== option.id);
  return others.length < chosen.length ? others : [...chosen, option];
}

export const defaultRange = ({ starting = 0, ending = 0 }: FilterField): Range => [starting, ending];

function resetField(field: FilterField): FilterField {
  const { key, selectedValue, selectedAllValues, values } = field;
  if (selectedValue && key !== STATUS)
    return { ...field, selectedValue: [], ...(selectedAllValues && { selectedAllValues: false }) };
  if (values && key !== RECENTLY_ADDED && key !== ENDING_SOON)
    return { ...field, values: defaultRange(field) };
  return field;
}

export const resetFilters = (filters: Filters): Filters =>
  Object.fromEntries(Object.entries(filters).map(([key, field]) => [key, resetField(field)]));
