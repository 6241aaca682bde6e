import { memo, useRef } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { isWeb } from '#/core/device';
import { isRTL } from '#/core/mirror';
import { ListingItemsSwipeActions } from '#/features/listings/pending';
import { useIsRentalAgentType } from '#/features/session';
import type { SwipeControl } from '../useSwipeControl';
import { ListingItemPressable } from './ListingItemPressable';
import { SwipeableWebComponent } from './SwipeableWebComponent';

export interface RowProps {
  /** The row's place in the list. It changes when the row is used again further down. */
  index: number;
  listingLayout: number;
  handleSwipeGestureControl: SwipeControl;
}

const SwipeRow = isWeb ? SwipeableWebComponent : ReanimatedSwipeable;

// How far a phone's row is dragged before it opens; how far a browser's row stands open.
const pauseSide = isWeb ? 80 : 40;
const editSide = isWeb ? 160 : 20;

/** A row of the list that uncovers its actions when it is swiped aside. */
// Memoised: the list draws its rows anew for reasons of its own.
export const ListingItemSwipable = memo(function ListingItemSwipable({
  index,
  listingLayout,
  handleSwipeGestureControl,
}: RowProps) {
  const isRentalAgent = useIsRentalAgentType();
  const row = useRef<SwipeableMethods>(null);

  const actions = (direction: 'left' | 'right') => () => (
    <ListingItemsSwipeActions index={index} direction={direction} />
  );
  // Cars for rent are not paused.
  const hasLeft = !isRentalAgent || isRTL;
  const hasRight = !isRentalAgent || !isRTL;
  return (
    <SwipeRow
      ref={row}
      leftThreshold={isRTL ? editSide : pauseSide}
      rightThreshold={isRTL ? pauseSide : editSide}
      renderLeftActions={hasLeft ? actions('left') : undefined}
      renderRightActions={hasRight ? actions('right') : undefined}
      onSwipeableWillOpen={() => handleSwipeGestureControl(row.current)}
    >
      <ListingItemPressable
        index={index}
        listingLayout={listingLayout}
        handleSwipeGestureControl={handleSwipeGestureControl}
      />
    </SwipeRow>
  );
});
