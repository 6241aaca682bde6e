import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getUserDetails } from '../Api/users';
import type { AuctionNotification } from '../Records/AuctionNotification';
import type { UserPicture } from '../Records/UserRecord';
import type { AuctionUser } from './AuctionStore';

export interface Pagination {
  current_page?: number;
  total_pages?: number;
}

interface AuctionsPage {
  pagination: Pagination;
  auctions: unknown[];
}

export interface UserState {
  user: AuctionUser | null;
  /** Empty until it is known, null once the picture is removed. */
  userPicture: UserPicture | null;
  userNotifications: AuctionNotification[];

  // Kept for others: no screen of this app reads these.
  isUserLoggerIn: boolean;
  rememberMe: boolean;
  comingFromSignin: boolean;
  userAuctions: unknown[] | null;
  userAuctionsPageNumber: Pagination;
  dashboardLoading: boolean;
  offersLoading: boolean;
  loadingOffers: boolean;
  wonOffersLoading: boolean;
  wonOffersLoader: boolean;
  notificationsLoading: boolean;
}

const initialState: UserState = {
  user: null,
  userPicture: {},
  userNotifications: [],
  isUserLoggerIn: false,
  rememberMe: false,
  comingFromSignin: false,
  userAuctions: null,
  userAuctionsPageNumber: {},
  dashboardLoading: false,
  offersLoading: false,
  loadingOffers: false,
  wonOffersLoading: false,
  wonOffersLoader: false,
  notificationsLoading: false,
};

export const getUserImage = createAsyncThunk('user/getUserImage', async (userId: number) => {
  const { picture } = await getUserDetails(userId);
  return picture ?? null;
});

const set =
  <Field extends keyof UserState>(field: Field) =>
  (state: UserState, { payload }: PayloadAction<UserState[Field]>) => {
    state[field] = payload;
  };

const slice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setIsUserLoggerIn: set('isUserLoggerIn'),
    setUser: set('user'),
    setRememberMe: set('rememberMe'),
    setComingFromSignIn: set('comingFromSignin'),
    setDashboardLoading: set('dashboardLoading'),
    setOffersLoading: set('offersLoading'),
    setLoading: set('loadingOffers'),
    setWonOffersLoading: set('wonOffersLoading'),
    setWonLoading: set('wonOffersLoader'),
    setNotificationsLoading: set('notificationsLoading'),
    setUserImage: set('userPicture'),
    setUserNotifications: (state, { payload }: PayloadAction<AuctionNotification[]>) => {
      state.userNotifications = [...payload];
    },
    /** The first page takes the place of the list, later ones are added to it. */
    setUserAuctions: (state, { payload }: PayloadAction<AuctionsPage | undefined>) => {
      state.offersLoading = false;
      if (!payload) return;
      const isFirst = payload.pagination.current_page === 1;
      state.userAuctions = [...(isFirst ? [] : (state.userAuctions ?? [])), ...payload.auctions];
      state.userAuctionsPageNumber = payload.pagination;
    },
    emptyUserAuction: state => {
      state.userAuctions = null;
      state.userAuctionsPageNumber = {};
      state.offersLoading = false;
    },
    /** Nothing of a former user may show up under the next one. */
    signedOut: () => initialState,
  },
  extraReducers: builder =>
    builder.addCase(getUserImage.fulfilled, (state, { payload, meta }) => {
      if (state.user?.id === meta.arg) state.userPicture = payload;
    }),
});

export const {
  setIsUserLoggerIn,
  setUser,
  setRememberMe,
  setComingFromSignIn,
  setUserAuctions,
  emptyUserAuction,
  setUserNotifications,
  setDashboardLoading,
  setOffersLoading,
  setLoading,
  setWonOffersLoading,
  setWonLoading,
  setNotificationsLoading,
  setUserImage,
  signedOut,
} = slice.actions;
export const user = slice.reducer;
