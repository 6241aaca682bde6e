import type { Dispatch } from '@reduxjs/toolkit';
import type { TenantState } from './tenantState';
import type { UserState } from './userState';

/** The module's part of the host's central store. */
export interface AuctionState {
  user: UserState;
  tenant: TenantState;
}

export interface AuctionStore {
  dispatch: Dispatch;
  getState: () => AuctionState;
}
