import { useEffect, useEffectEvent } from 'react';
import type { ParamsOf } from '#/core/routes';
import { DETAIL_MODAL_STATE, updateDetailsModalState } from '#/core/state/detailModalState';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { clearToast, useShowToast } from '#/core/state/toastState';
import { DefaultListingScreenParams } from '#/core/vocabulary';
import { isListingId, setNoFilters, setSearchState } from '#/features/listings';

/** Lists what the route's parameters ask for, each time that somebody navigates here with some. */
export function useListingSetSearchState(params: ParamsOf<'ListingsScreen'>) {
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { getState } = useAppStore();

  const apply = useEffectEvent((given: ParamsOf<'ListingsScreen'>) => {
    if (!given) {
      dispatch(setNoFilters());
      return;
    }
    const defaults = DefaultListingScreenParams();
    const { searchText, notificationId } = getState().listingState.filters;
    dispatch(
      setSearchState({
        searchText: given.searchText ?? searchText,
        makes: given.selectedMakes ?? defaults.selectedMakes,
        models: given.selectedModels ?? defaults.selectedModels,
        listingType: given.selectedListingType ?? defaults.selectedListingType,
        ratingType: given.selectedRatingType ?? defaults.selectedRatingType,
        status: given.selectedStatus ?? defaults.selectedStatus,
        expiryStatus: given.selectedExpiryStatus ?? defaults.selectedExpiryStatus,
        expiryIn: given.selectedExpiryIn ?? defaults.selectedExpiryIn,
        // Links say "" for no choice.
        sortOption: given.sortOption || defaults.sortOption,
        // Whoever comes back without one finds the list at its place.
        notificationId: given.notificationId ?? notificationId,
      }),
    );
    if (given.listingsUpdated) {
      showToast('success', 'changes_updated');
    } else {
      dispatch(clearToast());
    }
    if (!isListingId(given.listingUuid ?? '')) return;
    dispatch(
      updateDetailsModalState({
        showModal: true,
        position: 'center',
        childComponent: DETAIL_MODAL_STATE.LISTING_DPV,
        childrenProps: { listing_uuid: given.listingUuid },
      }),
    );
  });

  useEffect(() => apply(params), [params]);
}
