import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { useFailedLoad } from '@sellvane/platform/requests/failedLoads';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { type Query, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useApiErrorHandler } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { useDispatchRead } from '#/core/state/createRequestThunk';
import { useAppDispatch } from '#/core/state/hooks';
import { useShowToast } from '#/core/state/toastState';
import type { TextKey } from '#/core/texts';
import {
  fetchListingDetailsData,
  isListingId,
  isMissing,
  type Listing,
  reloadListings,
  resetListingDetailsError,
  setCurrentListing,
  setIsRefreshDetails,
  useCurrentListingSelector,
  useRefreshDetailsSelector,
} from '#/features/listings';
import { lookAgain } from '#/features/products/showChange';

const arePerformanceFigures = ({ queryKey }: Query) => `${queryKey[0]}`.includes('performance-data');

interface Wanted {
  listing_uuid?: string;
  /** What the opener knows of the listing already. */
  listingInfo?: Listing;
  close: () => void;
}

/** Loads a listing's details and follows what the product flows make of it. A listing that is gone closes its page. */
export function useListingDetails({ listing_uuid, listingInfo, close }: Wanted) {
  const dispatch = useAppDispatch();
  const dispatchRead = useDispatchRead();
  const showToast = useShowToast();
  const { isInFront } = useRoutes();
  const { handleError } = useApiErrorHandler();
  const queryClient = useQueryClient();
  const isRefreshWanted = useRefreshDetailsSelector();
  const [isLoading, setLoading] = useState(true);
  const [failure, setFailure] = useState<Error>();
  const [listing, setListing] = useState(listingInfo);

  const current = useCurrentListingSelector();
  const details = current && 'id' in current && current.id === listing?.id ? current : undefined;
  if (details && details !== listing) setListing(details);

  const leave = (reason: TextKey) => {
    close();
    showToast('error', reason);
  };

  const isMounted = useRef(true);
  /** `kept`: what stays on the page when it cannot be had anew. */
  const load = async (kept?: Listing) => {
    const id = listing_uuid || listing?.id;
    if (!isListingId(id)) return leave('generic_error');

    setLoading(true);
    setFailure(undefined);
    const answer = await dispatchRead(fetchListingDetailsData({ id }));
    if (!isMounted.current) return;

    if (fetchListingDetailsData.fulfilled.match(answer)) {
      const isGone = isMissing(answer.payload);
      if (isGone && isInFront()) return leave('listing_deleted');
      setLoading(false);
      // Nobody is called away from a screen above this one: the return asks again, and learns of it.
      if (isGone) setFailure(new Error('The listing is gone'));
      else setListing(answer.payload as Listing);
    } else if (!isLate(answer.error)) {
      dispatch(resetListingDetailsError());
      if (kept) dispatch(setCurrentListing(kept));
      setLoading(false);
      setFailure(answer.error);
    }
  };
  useFailedLoad(failure, {
    tell: handleError,
    loadAgain: () => void load(details),
    isLoading,
  });

  const open = useEffectEvent(() => {
    load().catch(reportAs(ExceptionContexts.LISTING_DETAILS_SCREEN_DATA));
  });
  useEffect(() => {
    isMounted.current = true;
    open();
    return () => {
      isMounted.current = false;
      dispatch(setCurrentListing(null));
    };
  }, [dispatch]);

  const refresh = () => {
    if (isLoading) return;
    // They are kept for an hour, and drawn anew with the page.
    void queryClient.invalidateQueries({ predicate: arePerformanceFigures, refetchType: 'none' });
    dispatch(setCurrentListing(null));
    void load(details);
  };
  const refreshOnDemand = useEffectEvent(() => {
    // Whoever has just edited the ad on the site may get the old one.
    if (details) lookAgain(() => void dispatch(reloadListings([details.id])));
    refresh();
    dispatch(setIsRefreshDetails(false));
  });
  useEffect(() => {
    if (isRefreshWanted) refreshOnDemand();
  }, [isRefreshWanted]);

  useNewStart(async () => !details || dispatch(reloadListings([details.id])));

  return { listing, details, isLoading, hasFailed: failure !== undefined && !details, refresh };
}
