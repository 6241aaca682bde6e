import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type EventParams, EVENTS, trackEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';

/** Counts a view each time the screen comes to the front. `page` is read once. */
export function usePageView(page: EventParams) {
  const [params] = useState(page);
  useFocusEffect(
    // A new function would count as a new visit.
    useCallback(
      () => trackEvent(EVENTS.EVENT_NAME_PAGE_VIEW, ExceptionContexts.EVENT_NAME_PAGE_VIEW_ERROR, params),
      [params],
    ),
  );
}
