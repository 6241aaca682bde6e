import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import type { LeadsSearchState } from '#/features/leads/lead';
import {
  fetchLeadsData,
  fetchMoreLeadsData,
  fetchRefreshLeadsData,
  renewLeadsData,
  resetLeadsState,
  useLeadsPaging,
  useLeadsSelector,
} from '#/features/leads/leadState';
import { fetchDealerDetails } from '#/features/session';
import { LeadList } from '../List/LeadList';

/** The tab's list, kept in step with its search. */
export function Leads({ searchState }: { searchState: LeadsSearchState }) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const leads = useLeadsSelector();
  const paging = useLeadsPaging();

  const { searchText, leadType, sortOption, makes, models } = searchState;
  const load = useEffectEvent(() => void dispatch(fetchLeadsData(searchState)));
  useEffect(() => {
    dispatch(resetLeadsState());
    load();
  }, [dispatch, searchText, leadType.key, sortOption.key, makes, models]);

  const refresh = async () => {
    await dispatch(fetchRefreshLeadsData());
    // Rights and package follow: requests wait for one another, and the leads come first.
    if (getState().authState.isLoggedIn) await dispatch(fetchDealerDetails());
  };

  return (
    <LeadList
      isOnCard
      rows={leads}
      paging={paging}
      onRefresh={refresh}
      onLoadMore={() => dispatch(fetchMoreLeadsData())}
      onRenew={readSight => dispatch(renewLeadsData(readSight))}
    />
  );
}
