import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import { headerTitleOf } from '#/features/leads/lead';

/** Puts the name of an enquirer or a listing into the header, where there is one. */
export function useNameInHeader(name: string) {
  const navigation = use(NavigationContext);
  useLayoutEffect(() => {
    if (name) navigation?.setOptions({ headerTitle: headerTitleOf(name) });
  }, [navigation, name]);
}
