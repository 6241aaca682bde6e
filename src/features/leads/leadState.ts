import { createSlice } from '@reduxjs/toolkit';
import { createPagedList } from '@sellvane/platform/lists/createPagedList';
import { type Paging, pagingAtStart } from '@sellvane/platform/lists/paging';
import { LEADS_LPV_API_URL } from '#/core/addresses';
import { type RootState, useAppSelector } from '#/core/state/hooks';
import { accountSwitched, loggedOut } from '#/core/state/session';
import type { LeadHit, LeadsSearchState } from './lead';
import { leadPages } from './leadsApi';

/** The list of the Leads tab. Those of one user or one listing belong to their screens: several can be open at once. */
interface LeadState {
  allLeads: LeadHit[];
  paging: Paging<LeadsSearchState, string>;
}

declare module '#/core/state/hooks' {
  interface RootState {
    leadState: LeadState;
  }
}

const initialState: LeadState = { allLeads: [], paging: pagingAtStart };

const list = createPagedList({
  ...leadPages,
  name: LEADS_LPV_API_URL,
  select: ({ leadState }: RootState) => ({ rows: leadState.allLeads, paging: leadState.paging }),
});

export const {
  load: fetchLeadsData,
  refresh: fetchRefreshLeadsData,
  renew: renewLeadsData,
  loadMore: fetchMoreLeadsData,
} = list;

const slice = createSlice({
  name: 'leads',
  initialState,
  reducers: { resetLeadsState: () => initialState },
  extraReducers: builder =>
    builder
      .addCase(loggedOut, () => initialState)
      .addCase(accountSwitched, () => initialState)
      .addCase(list.changed, (_, { payload: { rows, paging } }) => ({ allLeads: rows, paging })),
});

export const { resetLeadsState } = slice.actions;
export const leadState = slice.reducer;

export const useLeadsSelector = () => useAppSelector(state => state.leadState.allLeads);
export const useLeadsPaging = () => useAppSelector(state => state.leadState.paging);
export const useLeadsFilterCountSelector = () => useAppSelector(state => state.leadState.paging.totalCount);
export const useLeadsIsLoadingSelector = () => useAppSelector(state => state.leadState.paging.isLoading);
