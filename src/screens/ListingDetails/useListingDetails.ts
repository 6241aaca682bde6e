/*
 * Keeps one listing in local state and in step with the store's current listing. A load empties
 * the store's record, dispatches the fetch and sorts the answer into shown, missing, outdated or
 * failed. Loads start when the screen gains focus, through the returned `refresh`, or when the
 * store's refresh flag goes up, and `request` tells them apart.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsScreenFocused } from '#/components/Options/useIsScreenFocused';
import { useAppDispatch } from '#/core/state/hooks';
import { updateToastState } from '#/core/state/toastState';
import { type TextKey, useFormatMessage } from '#/core/texts';
import {
  fetchListingDetailsData,
  isMissing,
  type Listing,
  resetListingDetailsError,
  setCurrentListing,
  setIsRefreshDetails,
  useCurrentListingSelector,
  useRefreshDetailsSelector,
} from '#/features/listings';
import { isListingId } from '#/features/listings/isListingId';

interface Wanted {
  listing_uuid?: string;
  /** What the opener knows of the listing already. */
  listingInfo?: Listing;
  close: () => void;
}

/** Loads a listing's details and follows what the product flows make of it. A listing that cannot be shown closes its page. */
export function useListingDetails({ listing_uuid, listingInfo, close }: Wanted) {
  const dispatch = useAppDispatch();
  const formatMessage = useFormatMessage();
  const isFocused = useIsScreenFocused();
  const isRefreshWanted = useRefreshDetailsSelector();
  // 'none' means that the next focus must load, 'running' holds back a refresh, and only
  // 'answered' ends `isLoading`.
  const [request, setRequest] = useState<'none' | 'running' | 'answered'>('none');
  const [listing, setListing] = useState(listingInfo);

  const current = useCurrentListingSelector();
  // The ids must match, or the record of another listing opened on top would be taken for this
  // one's.
  const details = current && 'id' in current && current.id === listing?.id ? current : undefined;
  // Setting state during render is fine here because it settles: in the next render `listing` is
  // the same object as `details`.
  if (details && details !== listing) setListing(details);

  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      dispatch(setCurrentListing(null));
    };
  }, [dispatch]);

  // The message goes to the store, so it does not depend on the page that has just been closed.
  const leave = (reason: TextKey) => {
    close();
    dispatch(updateToastState({ showToast: true, toastType: 'error', toastMsg: formatMessage(reason) }));
  };

  const load = async () => {
    const id = listing_uuid ?? listing?.id;
    if (!id || !isListingId(id)) return leave('generic_error');

    setRequest('running');
    dispatch(setCurrentListing(null));
    const answer = await dispatch(fetchListingDetailsData({ id }));
    // After an unmount the late answer must neither close a page nor raise a message.
    if (!isMounted.current) return;

    if (fetchListingDetailsData.fulfilled.match(answer)) {
      if (isMissing(answer.payload)) return leave('listing_deleted');
      setListing(answer.payload as Listing);
      setRequest('answered');
    } else if (answer.payload === 'outdated') {
      // Another listing was opened meanwhile: this one is asked for again when it comes back into sight.
      setRequest('none');
    } else {
      leave('generic_error');
      dispatch(resetListingDetailsError());
    }
  };

  const appear = useEffectEvent(() => {
    // An answered request without details means that the store's record was replaced or emptied
    // since, for example by another listing's page.
    const hasLostDetails = request === 'answered' && !details;
    if (request === 'none' || hasLostDetails) void load();
  });
  useEffect(() => {
    if (isFocused) appear();
  }, [isFocused]);

  const refresh = () => {
    if (request !== 'running') void load();
  };
  const refreshOnDemand = useEffectEvent(() => {
    refresh();
    // The flag has to fall again, since the effect runs only when its value changes.
    dispatch(setIsRefreshDetails(false));
  });
  useEffect(() => {
    if (isRefreshWanted) refreshOnDemand();
  }, [isRefreshWanted]);

  return { listing, details, isLoading: request !== 'answered', refresh };
}
