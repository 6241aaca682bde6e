import type { FilterField, MakeSelection } from '../Records/FilterField';
import { afterPick, resetFilters } from './filterRules';
import { toggleMake, withoutMakes } from './makeSelection';

const [audi, bmw] = [{ id: 3 }, { id: 5 }];
const saved = { id: 44, make: audi };
const marked = { ...saved, destroy: true };
const added = { make: bmw };

test.each<[string, MakeSelection[], typeof audi, MakeSelection[]]>([
  ['a new make is added at the end', [saved], bmw, [saved, added]],
  ['one that was only added leaves the list', [added, saved], bmw, [saved]],
  ['a saved one stays, marked', [saved, added], audi, [marked, added]],
  ['a marked one loses its mark, and gets no second entry', [marked], audi, [saved]],
  ['the id of an entry is not that of its make', [saved], { id: 44 }, [saved, { make: { id: 44 } }]],
])('a tap on a make: %s', (_, before, make, after) => {
  expect(toggleMake(before, make)).toEqual(after);
});

test('without makes, every saved one is marked, also one that was already', () => {
  const other = { id: 45, make: { id: 9 } };
  expect(withoutMakes([added, marked, other])).toEqual([marked, { ...other, destroy: true }]);
});

test.each<[Partial<FilterField>, unknown]>([
  [{ selectedValue: audi }, bmw],
  [{ multiSelect: true }, [bmw]],
  [{ multiSelect: true, selectedValue: [audi] }, [audi, bmw]],
  [{ multiSelect: true, selectedValue: [{ ...bmw, name: 'as saved' }, audi] }, [audi]],
])('a pick in %j leaves %j', (field, after) => {
  expect(afterPick({ key: 'any', type: 'any', ...field }, bmw)).toEqual(after);
});

const range: Partial<FilterField> = { values: [3, 4], starting: 1, ending: 9 };

test.each<[string, Partial<FilterField>, Partial<FilterField>]>([
  ['city', { selectedValue: audi }, { selectedValue: [] }],
  ['make', { selectedValue: [], selectedAllValues: true }, { selectedAllValues: false }],
  ['reference', { selectedValue: '' }, {}],
  ['status', { selectedValue: [audi] }, {}],
  ['year', range, { values: [1, 9] }],
  ['endingSoon', range, {}],
  ['recentlyAdded', range, {}],
])('a reset of the field "%s", %j, changes %j', (key, holds, changes) => {
  const field = { key, type: 'any', ...holds };
  expect(resetFilters({ [key]: field })).toEqual({ [key]: { ...field, ...changes } });
});
