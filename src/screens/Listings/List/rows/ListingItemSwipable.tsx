import { memo, use, useRef, useState } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Box } from '#/components/kit';
import { isWeb } from '@sellvane/platform/device';
import { isRTL } from '@sellvane/platform/mirror';
import { ListingItemsSwipeActions } from '#/features/listings/pending';
import { useIsRentalAgentType } from '#/features/session';
import type { SwipeControl } from '../useSwipeControl';
import { ListingItemPressable } from './ListingItemPressable';
import { RowIndex } from './RowIndex';
import { SwipeableWebComponent } from './SwipeableWebComponent';

const SwipeRow = isWeb ? SwipeableWebComponent : ReanimatedSwipeable;

interface Side {
  direction: 'left' | 'right';
  /** Of its actions. */
  width: number;
  /** How far a phone's row is dragged before it opens; how far a browser's row stands open. */
  threshold: number;
  isForSalesOnly?: boolean;
}

const pause = { width: 80, threshold: isWeb ? 80 : 40, isForSalesOnly: true };
const edit = { width: 160, threshold: isWeb ? 160 : 20 };
const left: Side = { direction: 'left', ...(isRTL ? edit : pause) };
const right: Side = { direction: 'right', ...(isRTL ? pause : edit) };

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
  const isRentalAgent = useIsRentalAgentType();
  const row = useRef<SwipeableMethods>(null);
  const [isSwiped, setSwiped] = useState(false);
  const isMoving = useRef(false);

  const begin = () => {
    isMoving.current = true;
    setSwiped(true);
  };
  // A browser takes the end of a drag for a click as well, which comes right after.
  const end = () => setTimeout(() => (isMoving.current = false));

  const actionsOf = ({ direction, width, isForSalesOnly }: Side) => {
    if (isForSalesOnly && isRentalAgent) return undefined;
    // Few rows are ever swiped: the others only keep the room.
    return () => (
      <Box w={width} h="$full">
        {isSwiped ? <RowActions direction={direction} /> : null}
      </Box>
    );
  };
  return (
    <SwipeRow
      ref={row}
      leftThreshold={left.threshold}
      rightThreshold={right.threshold}
      renderLeftActions={actionsOf(left)}
      renderRightActions={actionsOf(right)}
      onSwipeableOpenStartDrag={begin}
      onSwipeableWillClose={end}
      onSwipeableWillOpen={() => {
        end();
        handleSwipeGestureControl(row.current);
      }}
    >
      <ListingItemPressable
        isMoving={isMoving}
        listingLayout={listingLayout}
        handleSwipeGestureControl={handleSwipeGestureControl}
      />
    </SwipeRow>
  );
}

const RowActions = ({ direction }: Pick<Side, 'direction'>) => (
  <ListingItemsSwipeActions index={use(RowIndex)} direction={direction} />
);
