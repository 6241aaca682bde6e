import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type EventParams, EVENTS, trackerOf, trackEvent } from '#/core/analytics';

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
