import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import { fetchMoreListingsData, useListingSetActive } from '#/features/listings';

/** Loads the next page when the list nears its end. In select mode it waits: the rows must not change under the choice. */
export function useNextPage() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isSelecting = useListingSetActive();
  const isPutOff = useRef(false);

  const loadNextPage = () => {
    isPutOff.current = getState().listingState.selectActive;
    if (!isPutOff.current) void dispatch(fetchMoreListingsData());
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
