import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The marketplace brand and country that the back office serves. */
export interface Tenant {
  country?: { currency_code?: string; timezone?: string };
  /** Entries named "…_locale" and "…_locale_direction" give the languages of the tenant. */
  configuration?: { is_auto_bid_enabled?: boolean } & Record<string, unknown>;
}

export interface TenantState {
  tenant: Tenant | null;
}

const initialState: TenantState = { tenant: null };

const slice = createSlice({
  name: 'tenant',
  initialState,
  reducers: {
    setTenant: (state, { payload }: PayloadAction<Tenant>) => {
      state.tenant = payload;
    },
  },
});

export const { setTenant } = slice.actions;
export const tenant = slice.reducer;
