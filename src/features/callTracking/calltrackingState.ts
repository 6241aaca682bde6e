import { createSlice, type SerializedError } from '@reduxjs/toolkit';
import { accountSwitched, loggedOut } from '#/core/state/session';

export interface CallTrackingRecord {
  client_number: string;
  call_date: string;
  status: 'answered' | 'not answered';
  recording: string;
}

export interface CalltrackingState {
  calltrackings: CallTrackingRecord[];
  isLoading: boolean;
  isLoadingMore: boolean;
  totalCount: number;
  error: SerializedError | null;
}

declare module '#/core/state/hooks' {
  interface RootState {
    calltrackingState: CalltrackingState;
  }
}

const initialState: CalltrackingState = {
  calltrackings: [],
  isLoading: true,
  isLoadingMore: false,
  totalCount: 0,
  error: null,
};

const slice = createSlice({
  name: 'calltracking',
  initialState,
  reducers: { resetCallTrackingState: () => initialState },
  extraReducers: builder =>
    builder.addCase(loggedOut, () => initialState).addCase(accountSwitched, () => initialState),
});

export const { resetCallTrackingState } = slice.actions;
export const calltrackingState = slice.reducer;
