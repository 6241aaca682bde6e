import { useFocusEffect, NavigationContext } from '@react-navigation/native';
import { useCallback, useState, use, useLayoutEffect } from 'react';
import { type EventParams, EVENTS, trackerOf, trackEvent } from '#/core/analytics';
import { headerTitleOf } from '#/features/leads/lead';

/** Counts a view each time the screen comes to the front. `page` is read once. */
export function usePageView(page: EventParams) {
  const [params] = useState(page);
  useFocusEffect(
    // A new function would count as a new visit.
    useCallback(() => trackEvent('EVENT_NAME_PAGE_VIEW', params), [params]),
  );
}

export const LEADS_PAGE = { pagetype: EVENTS.PAGE_TYPE_LEADS_PAGE, pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS };

export const trackLeadsPage = trackerOf(LEADS_PAGE);

/** Puts the name of an enquirer or a listing into the header, where there is one. */
export function useNameInHeader(name: string) {
  const navigation = use(NavigationContext);
  useLayoutEffect(() => {
    if (name) navigation?.setOptions({ headerTitle: headerTitleOf(name) });
  }, [navigation, name]);
}
