import { EVENTS } from '#/core/analytics';
import { type Listing, LISTING_STATUS } from '#/features/listings';
import { isLive, useListingRights } from '#/features/products/availability';
import { useManageListing } from '../../actions/useManageListing';

export interface RowAction {
  name: 'edit' | 'delete' | 'deactivate' | 'activate';
  isAllowed: boolean;
  run: () => void;
}

/** What can be done with a listing right in its row. */
export function useRowActions(listing: Listing, index: number): Record<'pausing' | 'editing', RowAction[]> {
  const { mayWrite, mayDelete, mayPause } = useListingRights();
  const { edit, remove, pause, unpause } = useManageListing(listing, EVENTS.PAGE_TYPE_LISTINGS_PAGE, index);
  const isPaused = listing.status === LISTING_STATUS.PAUSED;
  return {
    pausing: [
      isPaused
        ? { name: 'activate', isAllowed: mayPause, run: unpause }
        : { name: 'deactivate', isAllowed: mayPause && isLive(listing), run: pause },
    ],
    editing: [
      { name: 'edit', isAllowed: mayWrite && !isPaused, run: edit },
      { name: 'delete', isAllowed: mayDelete, run: () => remove() },
    ],
  };
}
