import { isRTL } from '@sellvane/platform/mirror';
import { HStack } from '#/components/kit';
import { type Listing, useListingByIndexSelector } from '#/features/listings';
import { SwipeButton } from './SwipeButton';
import type { Direction } from './SwipeRow';
import { useRowActions } from './useRowActions';

interface ListingItemsSwipeActionsProps {
  index: number;
  direction: Direction;
}

/** The actions under one side of a swiped row. */
export function ListingItemsSwipeActions({ index, direction }: ListingItemsSwipeActionsProps) {
  const item = useListingByIndexSelector(index);
  const side = (direction === 'left') === isRTL ? 'editing' : 'pausing';
  return item ? <Buttons item={item} index={index} side={side} /> : null;
}

function Buttons({ item, index, side }: { item: Listing; index: number; side: 'editing' | 'pausing' }) {
  const actions = useRowActions(item, index)[side];
  return (
    <HStack h="$full">
      {actions.map(action => (
        <SwipeButton key={action.name} {...action} />
      ))}
    </HStack>
  );
}
