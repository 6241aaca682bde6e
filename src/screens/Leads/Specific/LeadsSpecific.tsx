import { usePagedList } from '@sellvane/platform/lists/usePagedList';
import { addOrientationChangeListener } from 'expo-screen-orientation';
import { useEffect, useEffectEvent } from 'react';
import type { LeadsSearchState } from '#/features/leads/lead';
import { leadPages } from '#/features/leads/leadsApi';
import { LeadList } from '../List/LeadList';

/** The leads of one user or one listing. Each such screen in the stack has rows of its own. */
export function LeadsSpecific({ searchState }: { searchState: LeadsSearchState }) {
  const { rows, paging, onRefresh, onLoadMore } = usePagedList(leadPages, searchState);

  const reload = useEffectEvent(onRefresh);
  useEffect(() => {
    const subscription = addOrientationChangeListener(() => reload());
    return () => subscription.remove();
  }, []);

  return <LeadList rows={rows} paging={paging} onRefresh={onRefresh} onLoadMore={onLoadMore} />;
}
