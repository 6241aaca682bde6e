import { chosenState } from '@sellvane/platform/chosenState';
import { isWeb } from '@sellvane/platform/device';
import { isFocusByKeyboard } from '@sellvane/platform/keyboardFocus';
import { useScreenReader } from '@sellvane/platform/screenReader';
import { type RefObject, use, useState } from 'react';
import type { AccessibilityProps } from 'react-native';
import { Pressable } from '#/components/kit';
import { useRoutes } from '#/core/routes';
import { useAppDispatch, useAppStore } from '#/core/state/hooks';
import {
  beginSelecting,
  setCurrentListing,
  updateListing,
  useListingLegacyIdSelector,
  useListingSelectedSelector,
  useListingSetActive,
} from '#/features/listings';
import { ListingItemAtIndex, RentalCardAtIndex } from '#/features/listings/cards';
import { useIsRentalAgentType } from '#/features/session';
import { trackListingsPage } from '../trackListingsPage';
import type { SwipeControl } from '../useSwipeControl';
import { ListingCheckbox } from './ListingCheckbox';
import { RowActionsAloud } from './RowActionsAloud';
import { RowIndex } from './RowIndex';
import { SelectByKeyboard } from './SelectByKeyboard';

const LONG_PRESS = 600;
/** Around the card, the row would cut off the frame that shows the focus. */
const FOCUS_WITHIN = { outlineOffset: -2 };

interface ListingItemPressableProps {
  /** The row follows a finger: what looks like a press is none. */
  isMoving: RefObject<boolean>;
  listingLayout: number;
  handleSwipeGestureControl: SwipeControl;
}

/** The card of a row: a tap opens the listing, or marks it in select mode; a long press begins select mode. */
export function ListingItemPressable({
  isMoving,
  listingLayout,
  handleSwipeGestureControl,
}: ListingItemPressableProps) {
  const index = use(RowIndex);
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { open } = useRoutes();
  const [isKeyed, setKeyed] = useState(false);
  const legacyId = useListingLegacyIdSelector(index);
  const isSelecting = useListingSetActive();
  const isReadAloud = useScreenReader();
  const isSelected = useListingSelectedSelector(index);
  const Card = useIsRentalAgentType() ? RentalCardAtIndex : ListingItemAtIndex;

  const mark = (isSelected: boolean) =>
    dispatch(updateListing({ operation: 'selection', index, listing: { isSelected } }));

  const press = () => {
    // As things stand now: a tap may follow a change sooner than the next drawing.
    const { selectActive, allListings } = getState().listingState;
    const listing = allListings[index];
    if (!listing || isMoving.current) return;
    if (selectActive) {
      mark(!listing.isSelected);
      return;
    }
    dispatch(setCurrentListing(null));
    open('ListingDetails', { listing_uuid: listing.id, ...(!isWeb && { listingInfo: listing }) });
    setTimeout(() => {
      trackListingsPage('EVENT_NAME_LISTINGS_CLICK', {
        listing_id: listing.id,
        listing_position: `${index}`,
      });
      handleSwipeGestureControl(null);
    });
  };

  const beginSelection = () => {
    if (getState().listingState.selectActive) return;
    handleSwipeGestureControl(null);
    mark(true);
    dispatch(beginSelecting());
  };

  const draw = (actions?: AccessibilityProps) => (
    <Pressable
      testID={`listings-ad-item-${legacyId}`}
      // Also in select mode: for another role a browser draws a new element, and never hears the finger leave the old one.
      role="button"
      {...(isSelecting ? chosenState(isSelected) : actions)}
      style={FOCUS_WITHIN}
      $pressed-opacity={0.95}
      delayLongPress={LONG_PRESS}
      onPress={press}
      onLongPress={beginSelection}
      onFocus={() => setKeyed(isFocusByKeyboard())}
    >
      <Card index={index} listingLayout={listingLayout} />
      {isSelecting ? <ListingCheckbox isSelected={isSelected} listingLayout={listingLayout} /> : null}
    </Pressable>
  );

  return (
    <>
      {isReadAloud ? (
        <RowActionsAloud index={index} select={beginSelection}>
          {draw}
        </RowActionsAloud>
      ) : (
        draw()
      )}
      {isKeyed && !isSelecting ? <SelectByKeyboard onPress={beginSelection} /> : null}
    </>
  );
}
