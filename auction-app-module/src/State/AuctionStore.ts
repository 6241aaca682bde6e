import type { Dispatch } from '@reduxjs/toolkit';
import type { SessionTokens } from '../Client/sessionHeaders';
import type { UserRecord } from '../Records/UserRecord';
import { locale } from '../Translations/localeState';
import { tenant, type TenantState } from './tenantState';
import { user, type UserState } from './userState';

type TakenOver = 'id' | 'email' | 'first_name' | 'phone' | 'assignee' | 'groups' | 'auction_user_profile';

/** The signed-in auction user. */
export interface AuctionUser extends SessionTokens, Pick<UserRecord, TakenOver | 'preferences'> {
  isActive?: boolean;
  isVerified?: boolean;
  neverChangedPassword?: boolean;
}

/** The module's part of the host's central store, under its root keys. */
export const auctionReducers = { user, tenant, locale };

/** The module's part of the host's central store. */
export interface AuctionState {
  user: UserState;
  tenant: TenantState;
}

export interface AuctionStore {
  dispatch: Dispatch;
  getState: () => AuctionState;
}
