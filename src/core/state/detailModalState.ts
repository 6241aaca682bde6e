import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The pages that wide windows open over the current screen. */
export const DETAIL_MODAL_STATE = {
  COTD: 'COTD',
  LISTING_DPV: 'ListingDetails',
  LEADS_DPV: 'LeadsDetails',
  CREDITS_CALCULATOR: 'CreditsCalculator',
  CREDITS_CONSUMPTION_HISTORY: 'CreditsConsumptionHistory',
  LEARN_MORE_CREDITS_CURRENCY: 'LearnMoreCreditCurrency',
  SPIN_PHOTOGRAPHY_FORM: 'SpinPhotographyForm',
} as const;

export type DetailModalPage = (typeof DETAIL_MODAL_STATE)[keyof typeof DETAIL_MODAL_STATE];

export interface DetailModalState {
  showModal: boolean;
  position: 'right' | 'center';
  childComponent: DetailModalPage | null;
  childrenProps: Record<string, unknown> | null;
  containerProps: { width?: string | number; maxH?: string | number };
}

declare module './hooks' {
  interface RootState {
    detailModalState: DetailModalState;
  }
}

const initialState: DetailModalState = {
  showModal: false,
  position: 'right',
  childComponent: null,
  childrenProps: null,
  containerProps: {},
};

type DetailModalRequest = Omit<DetailModalState, 'childrenProps' | 'containerProps'> &
  Partial<Pick<DetailModalState, 'childrenProps' | 'containerProps'>>;

const slice = createSlice({
  name: 'detailsModal',
  initialState,
  reducers: {
    // A page that names no size must not inherit the former page's.
    updateDetailsModalState: (_, { payload }: PayloadAction<DetailModalRequest>): DetailModalState => ({
      ...payload,
      childrenProps: payload.childrenProps ?? null,
      containerProps: payload.containerProps ?? {},
    }),
    setShowDetailsModal: (state, { payload }: PayloadAction<boolean>) => ({ ...state, showModal: payload }),
    setChildrenDetailsModal: (state, { payload }: PayloadAction<DetailModalPage | null>) => ({
      ...state,
      childComponent: payload,
    }),
    setChildrenPropsDetailsModal: (state, { payload }: PayloadAction<Record<string, unknown> | null>) => ({
      ...state,
      childrenProps: payload,
    }),
    resetDetailModal: state => ({ ...initialState, position: state.position }),
  },
});

export const {
  updateDetailsModalState,
  setShowDetailsModal,
  setChildrenDetailsModal,
  setChildrenPropsDetailsModal,
  resetDetailModal,
} = slice.actions;
export const detailModalState = slice.reducer;
