import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useAppSelector } from './hooks';

/** What a header shows. Kept for others: the screens of this app have headers of their own. */
export interface HeaderDetails {
  currentRouteIndex: number;
  isBackButtonEnabled: boolean;
  backButtonRedirectionScreen: string;
  title: string;
  subText: string;
}

export interface NotificationDetails {
  open: boolean;
  message: string;
}

export interface CommonState {
  currentHeaderDetails: HeaderDetails;
  notificationDetails: NotificationDetails;
}

declare module './hooks' {
  interface RootState {
    commonState: CommonState;
  }
}

const initialState: CommonState = {
  currentHeaderDetails: {
    currentRouteIndex: -1,
    isBackButtonEnabled: false,
    backButtonRedirectionScreen: '',
    title: '',
    subText: '',
  },
  notificationDetails: { open: false, message: '' },
};

const slice = createSlice({
  name: 'common',
  initialState,
  reducers: {
    setCurrentHeaderDetails(state, { payload }: PayloadAction<HeaderDetails>) {
      state.currentHeaderDetails = payload;
    },
    setNotificationDetails(state, { payload }: PayloadAction<NotificationDetails>) {
      state.notificationDetails = payload;
    },
    resetNotificationDetails(state) {
      state.notificationDetails = initialState.notificationDetails;
    },
  },
});

export const { setCurrentHeaderDetails, setNotificationDetails, resetNotificationDetails } = slice.actions;
export const commonState = slice.reducer;

/** @public */
export const useCurrentHeaderDetails = () => useAppSelector(state => state.commonState.currentHeaderDetails);
export const useNotificationDetails = () => useAppSelector(state => state.commonState.notificationDetails);
/** @public */
export const useNotificationAlertState = () => useNotificationDetails().open;
