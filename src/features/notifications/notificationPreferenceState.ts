/*
 * Keeps the dealer's notification groups in the store. The setter replaces the whole list, the
 * selector hook hands it to components, and logging out empties it again, so that the next account
 * does not start with the former one's groups.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { loggedOut } from '#/core/state/session';
import { useAppSelector } from '#/core/state/hooks';

export interface NotificationGroup {
  id: string | number;
  slug: string;
  allowed: boolean;
  title_en: string;
  title_ar: string;
  description_en: string;
  description_ar: string;
  children?: NotificationGroup[];
}

export interface NotificationPreferenceState {
  /** `null` until the groups were loaded; an empty list counts as loaded. */
  userNotificationSettings: NotificationGroup[] | null;
}

/**
 * Adds this slice to the type of the root state. The reducer has to be mounted under this very
 * key, since the selector below reads it there.
 */
declare module '#/core/state/hooks' {
  interface RootState {
    notificationPreferenceState: NotificationPreferenceState;
  }
}

const initialState: NotificationPreferenceState = { userNotificationSettings: null };

const slice = createSlice({
  name: 'notificationPreference',
  initialState,
  reducers: {
    setUserNotificationSettings(state, { payload }: PayloadAction<NotificationGroup[] | null>) {
      state.userNotificationSettings = payload;
    },
  },
  // Returning `initialState` replaces the state as a whole, which brings back `null`, meaning not
  // loaded.
  extraReducers: builder => builder.addCase(loggedOut, () => initialState),
});

export const { setUserNotificationSettings } = slice.actions;
export const notificationPreferenceState = slice.reducer;

export const useUserNotificationSettings = () =>
  useAppSelector(state => state.notificationPreferenceState.userNotificationSettings);
