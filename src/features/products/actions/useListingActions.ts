import { translate } from '#/core/texts';
import type { Listing } from '#/features/listings';
import { type Boost, BOOST_WORDS } from '../products';
import { type OnConfirmed, useListingChanges } from '../useListingChanges';
import {
  activateListings,
  deactivateListings,
  deleteListings,
  featureListings,
  premiumListings,
  refreshListings,
} from './actionsApi';
import { type ReasonForm, useVASActions } from './useVASActions';

const requests = { premium: premiumListings, featured: featureListings, refresh: refreshListings };

/** Deleting and pausing for every dealer; unpausing and the products for those with a credit package. */
export function useListingActions() {
  const changes = useListingChanges();
  const { VASAction, PauseVASAction } = useVASActions();

  const deleteListing = (onConfirmed: OnConfirmed, onCancel: () => void, listing: Listing) =>
    VASAction({
      title: translate('delete'),
      message: translate('listings_delete'),
      failureMessage: translate('listing_delete_failed'),
      onCancel,
      onConfirm: () => changes.remove(listing, () => deleteListings([listing.legacy_id]), onConfirmed),
    });

  const pauseListing = (onConfirmed: OnConfirmed, onCancel: () => void, listing: Listing, form: ReasonForm) =>
    PauseVASAction({
      title: translate('deactivate_listing'),
      message: form,
      failureMessage: translate('oops'),
      onCancel,
      onConfirm: () => changes.pause(listing, () => deactivateListings([listing.legacy_id]), onConfirmed),
    });

  const unpauseListing = (onConfirmed: OnConfirmed, onCancel: () => void, listing: Listing) =>
    VASAction({
      title: translate('activate_listing'),
      message: translate('activate_listing_msg'),
      failureMessage: translate('oops'),
      onCancel,
      onConfirm: () => {
        const send = () => activateListings([listing.legacy_id]).then(() => undefined);
        return changes.activate(listing, {}, send, onConfirmed);
      },
    });

  const boost = (product: Boost) => (onConfirmed: OnConfirmed, onCancel: () => void, listings: Listing[]) =>
    VASAction({
      title: translate(`title_confirmation_${BOOST_WORDS[product]}`),
      message: translate('listings_confirmation', { selectedCount: `${listings.length}` }),
      failureMessage: translate(`listing_${BOOST_WORDS[product]}_failed`),
      onCancel,
      onConfirm: () => {
        const ids = listings.map(({ legacy_id }) => legacy_id);
        const send = () => requests[product](ids).then(doneIds => ({ doneIds }));
        return changes.boost(product, listings, {}, send, onConfirmed);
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
