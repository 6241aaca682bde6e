import { isWeb } from '@sellvane/platform/device';
import { isRTL } from '@sellvane/platform/mirror';
import { memo, type RefObject, use, useEffect, useRef } from 'react';
import { useListingLegacyIdSelector } from '#/features/listings';
import { useIsRentalAgentType } from '#/features/session';
import type { SwipeControl, SwipeHandle } from '../useSwipeControl';
import { ListingItemPressable } from './ListingItemPressable';
import { ListingItemsSwipeActions } from './ListingItemsSwipeActions';
import { RowIndex } from './RowIndex';
import { type Direction, type Side, SwipeRow } from './SwipeRow';

const PAUSE: Side = { width: 80, threshold: 40 };
const EDIT: Side = { width: 160, threshold: isWeb ? 40 : 20 };
const NOTHING: Side = { width: 0, threshold: 0 };

interface ListingItemSwipableProps extends SwipableCardProps {
  /** The row's place in the list. It changes when the row is used again further down. */
  index: number;
}

/** A row of the list that uncovers its actions when it is swiped aside. */
// Memoised: the list draws its rows anew for reasons of its own.
export const ListingItemSwipable = memo(function ListingItemSwipable({
  index,
  listingLayout,
  handleSwipeGestureControl,
}: ListingItemSwipableProps) {
  return (
    <RowIndex value={index}>
      <SwipableCard listingLayout={listingLayout} handleSwipeGestureControl={handleSwipeGestureControl} />
    </RowIndex>
  );
});

interface SwipableCardProps {
  listingLayout: number;
  handleSwipeGestureControl: SwipeControl;
}

/** Gestures are costly to draw. They learn the row's place from its context, so they stay when the row is used again. */
function SwipableCard({ listingLayout, handleSwipeGestureControl }: SwipableCardProps) {
  // Cars for rent are not paused.
  const pause = useIsRentalAgentType() ? NOTHING : PAUSE;
  const row = useRef<SwipeHandle>(null);
  const isMoving = useRef(false);

  const release = (isOpen: boolean) => {
    // A browser takes the end of a drag for a click as well, which comes right after.
    setTimeout(() => (isMoving.current = false));
    if (isOpen) handleSwipeGestureControl(row.current);
  };

  return (
    <SwipeRow
      ref={row}
      left={isRTL ? EDIT : pause}
      right={isRTL ? pause : EDIT}
      renderActions={direction => <RowActions direction={direction} row={row} />}
      onDragStart={() => (isMoving.current = true)}
      onRelease={release}
    >
      <ListingItemPressable
        isMoving={isMoving}
        listingLayout={listingLayout}
        handleSwipeGestureControl={handleSwipeGestureControl}
      />
    </SwipeRow>
  );
}

interface RowActionsProps {
  direction: Direction;
  row: RefObject<SwipeHandle | null>;
}

function RowActions({ direction, row }: RowActionsProps) {
  const index = use(RowIndex);
  const legacyId = useListingLegacyIdSelector(index);
  const served = useRef(legacyId);
  // The list uses its rows again: one that stands open must not come to serve another listing.
  useEffect(() => {
    if (served.current !== legacyId) row.current?.close();
    served.current = legacyId;
  }, [legacyId, row]);

  return <ListingItemsSwipeActions index={index} direction={direction} />;
}
