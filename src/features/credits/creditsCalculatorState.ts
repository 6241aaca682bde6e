/*
 * Holds the credit calculator's form lists, the running calculation and its results. Three thunks
 * feed it, each meant to let only its newest request count: the field options, the trims of the
 * chosen model, and the calculation. Lists and calculation have separate loading flags and errors,
 * so a failure in one leaves the other as it was. Logout and a switch of account put everything
 * back to the start, the saved form included.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { CREDITS_CALCULATOR_FIELD_OPTIONS, CREDITS_CALCULATOR_GET } from '#/core/addresses';
import { createNewestThunk } from '#/core/state/createRequestThunk';
import { useAppSelector } from '#/core/state/hooks';
import { accountSwitched, loggedOut } from '#/core/state/session';
import type { OptionItem } from '#/core/vocabulary';
import {
  type CreditCalculatorRequest,
  type CreditCalculatorResult,
  getFieldOptions,
  getTrims,
  postCalculation,
} from './calculatorApi';

export interface CreditsCalculatorState {
  models: OptionItem[];
  emirates: OptionItem[];
  targetMarkets: OptionItem[];
  /** The three lists above are to be loaded, or are loading. */
  isLoadingApi: boolean;
  /** Of the model chosen last. */
  trims: OptionItem[];
  /** Why the lists, or the trims, are missing. */
  listsError: Error | null;
  /**
   * Null while none have arrived or the calculation has failed; an empty list is a successful
   * answer without products.
   */
  results: CreditCalculatorResult[] | null;
  /** The calculation is running. */
  isLoading: boolean;
  /** Why it has no results. */
  error: Error | null;
  /**
   * Opens with the start of a calculation, not with its end, so the modal must also cope with
   * loading and with an error.
   */
  showResultsModal: boolean;
  /** The request sent last, which "Calculate Again" puts back into the form. */
  savedData: CreditCalculatorRequest | null;
}

declare module '#/core/state/hooks' {
  interface RootState {
    creditsCalculatorState: CreditsCalculatorState;
  }
}

const initialState: CreditsCalculatorState = {
  models: [],
  emirates: [],
  targetMarkets: [],
  isLoadingApi: false,
  trims: [],
  listsError: null,
  results: null,
  isLoading: false,
  error: null,
  showResultsModal: false,
  savedData: null,
};

export const fetchFieldOptionsData = createNewestThunk(CREDITS_CALCULATOR_FIELD_OPTIONS, (_: void, signal) =>
  getFieldOptions(signal),
);
/**
 * The suffix keeps the action types apart from those of the field options, since a slice refuses
 * two cases for one type.
 */
export const fetchTrims = createNewestThunk(`${CREDITS_CALCULATOR_FIELD_OPTIONS}/fetchTrims`, getTrims);
export const calculateCredits = createNewestThunk(CREDITS_CALCULATOR_GET, postCalculation);

const slice = createSlice({
  name: 'creditsCalculator',
  initialState,
  reducers: {
    // The start of the field options request has no case below, so within this slice only this
    // action raises the flag; the request's end lowers it.
    setIsLoadingCredits(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingApi = payload;
    },
    // Sending a request does not save it: the form has to be stored by this action. Null clears
    // it.
    saveFormData(state, { payload }: PayloadAction<CreditCalculatorRequest | null>) {
      state.savedData = payload;
    },
    // Only closes the modal: results, error and a calculation still running stay as they are.
    hideResultsModal(state) {
      state.showResultsModal = false;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(loggedOut, () => initialState)
      .addCase(accountSwitched, () => initialState)
      .addCase(fetchFieldOptionsData.fulfilled, (state, { payload }) => {
        // The payload's names, models, emirates and targetMarkets, are the state's own, so all
        // three lists are replaced in one step.
        Object.assign(state, payload, { isLoadingApi: false, listsError: null });
      })
      .addCase(fetchFieldOptionsData.rejected, (state, { error }) => {
        // A late error belongs to a request that a newer one has replaced. Taking it would end the
        // loading state while the newer request still runs.
        if (!isLate(error)) Object.assign(state, { isLoadingApi: false, listsError: error });
      })
      .addCase(fetchTrims.pending, state => {
        // Trims belong to one model, so the old ones go as soon as another is asked for. Were they
        // kept until the answer, a trim of the wrong model could be chosen.
        state.trims = [];
        state.listsError = null;
      })
      .addCase(fetchTrims.fulfilled, (state, { payload }) => {
        // No check for lateness is needed here: a replaced request ends as rejected, even when its
        // answer does arrive.
        state.trims = payload;
      })
      .addCase(fetchTrims.rejected, (state, { error }) => {
        if (!isLate(error)) state.listsError = error;
      })
      // The results open at once, and never with those of the calculation before.
      .addCase(calculateCredits.pending, state => {
        Object.assign(state, { showResultsModal: true, isLoading: true, results: null, error: null });
      })
      .addCase(calculateCredits.fulfilled, (state, { payload }) => {
        state.isLoading = false;
        state.results = payload;
      })
      .addCase(calculateCredits.rejected, (state, { error }) => {
        // Results were already emptied at the start, so only the flag and the error are left to
        // set.
        if (!isLate(error)) Object.assign(state, { isLoading: false, error });
      }),
});

export const { setIsLoadingCredits, saveFormData, hideResultsModal } = slice.actions;
export const creditsCalculatorState = slice.reducer;

/**
 * Renders its user again on any change in the slice; the selector below does so only when the
 * modal opens or closes.
 */
export const useCreditCalculatorSelector = () => useAppSelector(state => state.creditsCalculatorState);
export const useCreditCalculatorShowResultsModalSelector = () =>
  useAppSelector(state => state.creditsCalculatorState.showResultsModal);
