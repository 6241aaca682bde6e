import { createSlice } from '@reduxjs/toolkit';
import { createPagedList } from '@sellvane/platform/lists/createPagedList';
import { type Paging, pagingAtStart } from '@sellvane/platform/lists/paging';
import { LEADS_CALL_TRACKING_URL } from '#/core/addresses';
import { type RootState, useAppSelector } from '#/core/state/hooks';
import { accountSwitched, loggedOut } from '#/core/state/session';
import { callPages, type CallTrackingRecord } from './callTrackingApi';

/** The calls stay between visits, for as long as their account does. */
interface CalltrackingState {
  calltrackings: CallTrackingRecord[];
  paging: Paging<null, number>;
}

declare module '#/core/state/hooks' {
  interface RootState {
    calltrackingState: CalltrackingState;
  }
}

const initialState: CalltrackingState = { calltrackings: [], paging: pagingAtStart };

const list = createPagedList({
  ...callPages,
  name: LEADS_CALL_TRACKING_URL,
  select: ({ calltrackingState: { calltrackings, paging } }: RootState) => ({ rows: calltrackings, paging }),
});

export const fetchCallTrackingsData = () => list.load(null);
export const renewCallTrackingsData = list.renew;
export const fetchMoreCallTrackingsData = list.loadMore;

const slice = createSlice({
  name: 'calltracking',
  initialState,
  reducers: {
    forgetCalls: () => initialState,
    /** The next visit finds the rows, but no failure that was told long ago. */
    leftCallTracking(state) {
      if (!state.calltrackings.length) return initialState;
      state.paging.failedPart = null;
      state.paging.error = null;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(loggedOut, () => initialState)
      .addCase(accountSwitched, () => initialState)
      .addCase(list.changed, (_, { payload: { rows, paging } }) => ({ calltrackings: rows, paging })),
});

export const { forgetCalls, leftCallTracking } = slice.actions;
export const calltrackingState = slice.reducer;

export const useCalltrackingSelector = () => useAppSelector(state => state.calltrackingState.calltrackings);
export const useCalltrackingPaging = () => useAppSelector(state => state.calltrackingState.paging);
