import { isRTL } from '@sellvane/platform/mirror';
import { HStack } from '#/components/kit';
import { EVENTS } from '#/core/analytics';
import { type Listing, LISTING_STATUS, useListingByIndexSelector } from '#/features/listings';
import { isLive, useListingRights } from '#/features/products/availability';
import { useManageListing } from '../../actions/useManageListing';
import { SwipeButton } from './SwipeButton';
import type { Direction } from './SwipeRow';

interface ListingItemsSwipeActionsProps {
  index: number;
  direction: Direction;
}

/** The actions under one side of a swiped row. */
export function ListingItemsSwipeActions({ index, direction }: ListingItemsSwipeActionsProps) {
  const item = useListingByIndexSelector(index);
  if (!item) return null;
  const Buttons = (direction === 'left') === isRTL ? EditDeleteButtons : PauseUnPauseButtons;
  return <Buttons item={item} index={index} />;
}

interface ButtonsProps {
  item: Listing;
  index: number;
}

function EditDeleteButtons({ item, index }: ButtonsProps) {
  const { mayWrite, mayDelete } = useListingRights();
  const { edit, remove } = useManageListing(item, EVENTS.PAGE_TYPE_LISTINGS_PAGE, index);
  const mayEdit = mayWrite && item.status !== LISTING_STATUS.PAUSED;
  return (
    <HStack h="$full">
      <SwipeButton action="edit" icon="edit" bg="$grey600" active={mayEdit} onPress={edit} />
      <SwipeButton
        action="delete"
        icon="delete"
        bg="$primary500"
        active={mayDelete}
        onPress={() => remove()}
      />
    </HStack>
  );
}

function PauseUnPauseButtons({ item, index }: ButtonsProps) {
  const { mayPause } = useListingRights();
  const { pause, unpause } = useManageListing(item, EVENTS.PAGE_TYPE_LISTINGS_PAGE, index);
  return item.status === LISTING_STATUS.PAUSED ? (
    <SwipeButton action="activate" icon="done" bg="$green500" active={mayPause} onPress={unpause} />
  ) : (
    <SwipeButton
      action="deactivate"
      icon="do-not-disturb"
      bg="$grey600"
      active={mayPause && isLive(item)}
      onPress={pause}
    />
  );
}
