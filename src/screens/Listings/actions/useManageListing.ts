import type { Listing } from '#/features/listings';
import { useListingActions } from '#/features/products/actions/useListingActions';
import { useOpsListingActions } from '#/features/products/onePackage/useOpsListingActions';
import { type PageType, useListingActionsTracker } from '#/features/products/useListingActionsTracker';
import { useWithDetails } from '#/features/session';
import { PauseForm } from './PauseForm';
import { useEditListing } from './useEditListing';

/** What a swiped row and the listing's menu both do with a listing. `position` is its place in the list. */
export function useManageListing(listing: Listing, page: PageType, position = 0) {
  const withDetails = useWithDetails();
  const { deleteListing, pauseListing, unpauseListing } = useListingActions();
  const { opsUnpauseListing } = useOpsListingActions();
  const { trackDeleteListing, trackPauseListing, trackUnPauseListing } = useListingActionsTracker(page);
  const edit = useEditListing(listing, page);

  /** A flow's callbacks for its success and for its cancel button. */
  const reportedBy = (track: typeof trackPauseListing, onDone?: () => void) =>
    [
      () => {
        track(listing.id, position, 'confirm');
        onDone?.();
      },
      () => track(listing.id, position, 'cancel'),
    ] as const;

  return {
    edit,
    remove: (onDeleted?: () => void) => deleteListing(...reportedBy(trackDeleteListing, onDeleted), listing),
    pause: () => pauseListing(...reportedBy(trackPauseListing), listing, PauseForm),
    unpause: () =>
      void withDetails(({ isOnePackage }) =>
        isOnePackage
          ? opsUnpauseListing(...reportedBy(trackUnPauseListing), listing)
          : unpauseListing(...reportedBy(trackUnPauseListing), listing),
      ),
  };
}
