import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { MakesAnswer } from '../Navigation/params';
import type { FilterField, Filters, Range } from '../Records/FilterField';

/** What a field can do with its form. */
export interface FilterForm {
  values: Filters;
  change: (key: string, changes: Partial<FilterField>) => void;
  /** The range that a field will hold once the user leaves the number that is being typed. */
  expect: (key: string, range: Range) => void;
}

/** Keeps the fields of a filter or a preference, and takes over what the pick lists answer to its screen. */
export function useFilterForm<Values extends Filters>(initial: Values) {
  const navigation = useNavigation();
  const { params } = useRoute();
  const [values, setValues] = useState(initial);
  const typed = useRef<{ key: string; range: Range }>(undefined);

  const change: FilterForm['change'] = (key, changes) => {
    if (typed.current?.key === key) typed.current = undefined;
    setValues(before => (key in before ? { ...before, [key]: { ...before[key], ...changes } } : before));
  };

  const takeOver = useEffectEvent((answers: Partial<MakesAnswer> & Record<string, unknown>) => {
    const { selectionKey, data = [], isMakeAllSelected } = answers;
    const keys = Object.keys(values).filter(key => answers[key] !== undefined);
    if (!selectionKey && !keys.length) return;
    for (const key of keys) change(key, { selectedValue: answers[key] });
    if (selectionKey) change(selectionKey, { selectedValue: data, selectedAllValues: isMakeAllSelected });
    // An answer holds once: it must not come back with the next one, after a reset.
    const spent = [...keys, 'selectionKey'].map(key => [key, undefined]);
    navigation.dispatch(CommonActions.setParams(Object.fromEntries(spent)));
  });
  useEffect(() => takeOver({ ...params }), [params]);

  return {
    values,
    change,
    expect: (key: string, range: Range) => void (typed.current = { key, range }),
    replace(next: Values) {
      typed.current = undefined;
      setValues(next);
    },
    /** What is to be sent. On a phone a tap on a button leaves no field, so a number may still be in the typing. */
    finish(): Values {
      const pending = typed.current;
      Keyboard.dismiss();
      return pending
        ? { ...values, [pending.key]: { ...values[pending.key], values: pending.range } }
        : values;
    },
  };
}
