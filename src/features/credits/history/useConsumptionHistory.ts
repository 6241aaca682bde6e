import { usePagedList } from '@sellvane/platform/lists/usePagedList';
import { useEffect, useEffectEvent } from 'react';
import { historySource } from './historyApi';

/** So few rows leave nothing to scroll. */
const FEW_ROWS = 5;

/** What the credits were spent on, this month and the one before: for one listing, or with null for the whole account. */
export function useConsumptionHistory(objectId: string | null) {
  const { changeRows: _, ...history } = usePagedList(historySource, objectId);
  const { rows, paging, onLoadMore } = history;

  // After a failure it is the user who asks again.
  const lacksRows = rows.length <= FEW_ROWS && paging.next !== undefined && !paging.failedPart;
  const loadMore = useEffectEvent(onLoadMore);
  useEffect(() => {
    if (lacksRows) loadMore();
  }, [lacksRows, paging]);

  return history;
}
