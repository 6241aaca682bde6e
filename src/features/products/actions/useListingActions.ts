import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { refreshCreditConsumption } from '#/features/credits/creditsConsumptionHistoryState';
import { type Listing, patchListings, reloadListings, updateListing } from '#/features/listings';
import { fetchDealerDetails } from '#/features/session';
import { changeListings, reloadLeftOut, type TracesIn } from '../changeListings';
import { changeApplyProductMessage, succeeded } from '../outcome';
import { boosted, paused, tracesOf, unpaused } from '../patches';
import { type Boost, BOOST_WORDS } from '../products';
import {
  activateListings,
  deactivateListings,
  deleteListings,
  featureListings,
  premiumListings,
  refreshListings,
} from './actionsApi';
import { type ReasonForm, useVASActions } from './useVASActions';

/** Is called with the legacy ids of the listings for which an action was done, before the store shows it. */
export type OnConfirmed = (doneIds: number[]) => void;

const requests = { premium: premiumListings, featured: featureListings, refresh: refreshListings };

/** Deleting and pausing for every dealer; unpausing and the products for those with a credit package. */
export function useListingActions() {
  const dispatch = useAppDispatch();
  const { VASAction, PauseVASAction } = useVASActions();

  const act = async (
    listings: Listing[],
    request: (ids: number[]) => Promise<number[]>,
    how: { name: string; tracesIn: TracesIn; isAnybodys?: boolean },
  ) => {
    const doneIds = await dispatch(
      changeListings(listings, {
        send: () => request(listings.map(({ legacy_id }) => legacy_id)),
        resultOf: changed => changed.map(({ listing }) => listing.legacy_id),
        ...how,
      }),
    );
    // Each action moves the account's credits or its number of live listings.
    void dispatch(fetchDealerDetails());
    return doneIds;
  };

  const deleteListing = (onConfirmed: OnConfirmed, onCancel: () => void, listing: Listing) =>
    VASAction({
      title: translate('delete'),
      message: translate('listings_delete'),
      failureMessage: translate('listing_delete_failed'),
      onCancel,
      onConfirm: () =>
        act([listing], deleteListings, { name: 'delete', tracesIn: tracesOf.delete, isAnybodys: true }),
      onSuccess: doneIds => {
        onConfirmed(doneIds);
        dispatch(updateListing({ operation: 'deleted', listing }));
        return succeeded(translate('listing_delete_success'));
      },
    });

  const pauseListing = (onConfirmed: OnConfirmed, onCancel: () => void, listing: Listing, form: ReasonForm) =>
    PauseVASAction({
      title: translate('deactivate_listing'),
      message: form,
      failureMessage: translate('oops'),
      onCancel,
      onConfirm: () =>
        act([listing], deactivateListings, { name: 'pause', tracesIn: tracesOf.pause, isAnybodys: true }),
      onSuccess: legacyIds => {
        onConfirmed(legacyIds);
        dispatch(patchListings({ legacyIds, patch: paused }));
        void dispatch(reloadListings([listing.id]));
        return succeeded(translate('deactivate_listing_success_msg'));
      },
    });

  const unpauseListing = (onConfirmed: OnConfirmed, onCancel: () => void, listing: Listing) =>
    VASAction({
      title: translate('activate_listing'),
      message: translate('activate_listing_msg'),
      failureMessage: translate('oops'),
      onCancel,
      onConfirm: () => act([listing], activateListings, { name: 'unpause', tracesIn: tracesOf.unpause }),
      onSuccess: legacyIds => {
        onConfirmed(legacyIds);
        dispatch(patchListings({ legacyIds, patch: unpaused }));
        void dispatch(reloadListings([listing.id]));
        return succeeded(translate('activate_listing_success_msg'));
      },
    });

  const boost = (product: Boost) => (onConfirmed: OnConfirmed, onCancel: () => void, listings: Listing[]) =>
    VASAction({
      title: translate(`title_confirmation_${BOOST_WORDS[product]}`),
      message: translate('listings_confirmation', { selectedCount: `${listings.length}` }),
      failureMessage: translate(`listing_${BOOST_WORDS[product]}_failed`),
      onCancel,
      onConfirm: () => act(listings, requests[product], { name: product, tracesIn: tracesOf[product] }),
      onSuccess: legacyIds => {
        onConfirmed(legacyIds);
        dispatch(patchListings({ legacyIds, patch: boosted(product) }));
        dispatch(refreshCreditConsumption(true));
        dispatch(reloadLeftOut(listings, legacyIds));
        return changeApplyProductMessage(product, legacyIds.length, listings.length);
      },
    });

  return {
    deleteListing,
    pauseListing,
    unpauseListing,
    premiumListing: boost('premium'),
    featureListing: boost('featured'),
    refreshListing: boost('refresh'),
  };
}
