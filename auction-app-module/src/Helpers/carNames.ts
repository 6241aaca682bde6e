import type { Car, NamePart } from '../Records/Inventory';

const namedBy =
  (field: 'select_value' | 'name') =>
  (year: number | undefined, ...parts: (NamePart | undefined)[]) =>
    [year, ...parts.map(part => part?.[field])].filter(Boolean).join(' ');

/** Of year, make, model and variant. */
export const getCarName = namedBy('select_value');
export const getBookingCarName = namedBy('name');

export const getNameOfCar = (car: Car | undefined) =>
  getCarName(car?.model_year, car?.make, car?.model, car?.variant);

export const getNameOfBookedCar = (car: Car | undefined) =>
  getBookingCarName(car?.model_year, car?.make, car?.model, car?.variant);

export const getNameFromSelectionObject = (selection: { make?: NamePart } | undefined) =>
  selection && (selection.make?.name || selection.make?.select_value || '');

/** @public */
export const getSelectedValuesFromMap = (selected: Map<string, { name?: string }[]> | undefined) =>
  [...(selected?.values() ?? [])]
    .flat()
    .map(({ name }) => name)
    .join(',');
