import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { fetchMoreListingsData, PAGE_SIZE, useListingSetActive } from '#/features/listings';

/** Loads the next page when the list nears its end. A page that is not full was the last one. */
export function useNextPage() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isSelecting = useListingSetActive();
  const isPutOff = useRef(false);

  const loadNextPage = () => {
    const { isLoading, isLoadingMore, receivedCount, selectActive, nextUrl } = getState().listingState;
    isPutOff.current = selectActive;
    const isLastFull = receivedCount > 0 && receivedCount % PAGE_SIZE === 0;
    if (isLoading || isLoadingMore || selectActive || !isLastFull || !nextUrl) return;
    void dispatch(fetchMoreListingsData());
  };

  // The list tells only once that its end is near.
  const resume = useEffectEvent(() => {
    if (isPutOff.current) loadNextPage();
  });
  useEffect(() => {
    if (!isSelecting) resume();
  }, [isSelecting]);

  return loadNextPage;
}
