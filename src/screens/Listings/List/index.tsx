import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useParams } from '#/core/routes';
import { setCurrentHeaderDetails, useCurrentHeaderDetails } from '#/core/state/commonState';
import { useAppDispatch } from '#/core/state/hooks';
import {
  setSelectActive,
  useGetListingFilterOptionsQuery,
  useAreListingsUnderWay,
  useListingsTotalCountSelector,
} from '#/features/listings';
import { ListingScreenMobile } from './ListingScreenMobile';
import { useListingSetSearchState } from './useListingSetSearchState';
import { trackListingsPage } from './trackListingsPage';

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
  useCountInHeader();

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

const LISTINGS_ROUTE_INDEX = 1;

/** The header record says how many ads there are while it is about this screen. */
function useCountInHeader() {
  const dispatch = useAppDispatch();
  const header = useCurrentHeaderDetails();
  const subText = `${useListingsTotalCountSelector()} ads`;
  useEffect(() => {
    if (header.currentRouteIndex !== LISTINGS_ROUTE_INDEX || header.subText === subText) return;
    dispatch(setCurrentHeaderDetails({ ...header, subText }));
  }, [dispatch, header, subText]);
}
