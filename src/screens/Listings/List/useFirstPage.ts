import { addOrientationChangeListener } from 'expo-screen-orientation';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import {
  fetchListingsData,
  getListingsURL,
  PAGE_SIZE,
  useListingsFiltersLoadingSelector,
  useListingsFiltersSelector,
} from '#/features/listings';

/** Loads the first page of what the filters ask for, now and whenever they change. */
export function useFirstPage() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isWaitingForFilters = useListingsFiltersLoadingSelector();
  const { notificationId, searchText, makes, models, ...choices } = useListingsFiltersSelector();
  const { listingType, ratingType, status, expiryStatus, expiryIn, sortOption } = choices;

  const loadFirstPage = (hasNews = false) => {
    try {
      void dispatch(fetchListingsData(getListingsURL(getState().listingState.filters), hasNews));
    } catch (error) {
      exceptionHandler(ExceptionContexts.LISTING_FETCH_ERROR, error);
    }
  };

  // A second notification may lead to the same filters, and tell of another car.
  const lastNotification = useRef(notificationId);
  const onFilters = useEffectEvent(() => {
    loadFirstPage(notificationId !== lastNotification.current);
    lastNotification.current = notificationId;
  });
  useEffect(() => {
    if (!isWaitingForFilters) onFilters();
  }, [
    isWaitingForFilters,
    notificationId,
    searchText,
    makes,
    models,
    listingType.key,
    ratingType.key,
    status.key,
    expiryStatus.key,
    expiryIn.key,
    sortOption.key,
  ]);

  const onTurn = useEffectEvent(() => {
    const { allListings, selectActive } = getState().listingState;
    // Whoever has scrolled on keeps the place, and whoever selects the selection.
    if (allListings.length <= PAGE_SIZE && !selectActive) loadFirstPage();
  });
  useEffect(() => {
    const subscription = addOrientationChangeListener(() => onTurn());
    return () => subscription.remove();
  }, []);
}
