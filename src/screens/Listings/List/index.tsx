import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useParams } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import {
  resetListingsState,
  setSelectActive,
  useAreListingsUnderWay,
  useGetListingFilterOptionsQuery,
} from '#/features/listings';
import { ListingScreenMobile } from './ListingScreenMobile';
import { trackListingsPage } from './trackListingsPage';
import { useListingSetSearchState } from './useListingSetSearchState';

/** The dealer's listings: the second tab. */
export function ListingScreen() {
  const params = useParams<'ListingsScreen'>();
  const dispatch = useAppDispatch();

  useListingSetSearchState(params);
  useGetListingFilterOptionsQuery(params?.selectedMakes ?? [], {
    // Requests wait for one another, and the cars come first.
    enabled: !useAreListingsUnderWay(),
    isQuiet: true,
  });

  useEffect(() => () => void dispatch(resetListingsState()), [dispatch]);

  useFocusEffect(
    // A new function would count as a new visit.
    useCallback(() => {
      trackListingsPage('EVENT_NAME_PAGE_VIEW');
      return () => {
        dispatch(setSelectActive(false));
      };
    }, [dispatch]),
  );

  return <ListingScreenMobile />;
}
