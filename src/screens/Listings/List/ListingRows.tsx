import { isDrawnByBrowser } from '@sellvane/platform/device';
import { useState } from 'react';
import { PagedList } from '#/components/PagedList';
import { useListColumn } from '#/core/styles/useListColumn';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import {
  useAllListingsSelector,
  useListingSetActive,
  useListingsFiltersSelector,
  useListingsPaging,
} from '#/features/listings';
import { EmptyListings } from '#/features/listings/EmptyListings';
import { emptyListTexts } from './emptyListTexts';
import { useListingLayout } from './rowHeights';
import { ListingItemSwipable } from './rows/ListingItemSwipable';
import { useNextPage } from './useNextPage';
import { useRefreshList } from './useRefreshList';
import { useSwipeControl } from './useSwipeControl';

/** The last row can be scrolled clear of what floats over the list: a button, and in select mode the panel. */
const BUTTON = 110;
const PANEL = 250;
/** Select mode gives the list the place of the strip with the credits. Its last rows stay where they are. */
const STRIP = 44;

export function ListingRows() {
  const isLarge = useIsLargeLayout();
  const column = useListColumn();
  const listings = useAllListingsSelector();
  const paging = useListingsPaging();
  const isSelecting = useListingSetActive();
  // The room stays afterwards: without it the last rows would jump.
  const [room, setRoom] = useState(BUTTON);
  if (isSelecting && room < PANEL) setRoom(PANEL);
  const listingLayout = useListingLayout();
  const loadNextPage = useNextPage();
  const handleSwipeGestureControl = useSwipeControl();
  const { notificationId } = useListingsFiltersSelector();

  const closeRow = () => handleSwipeGestureControl(null);
  // An iPhone also scrolls by itself, when a refresh ends. Browsers tell of no drag.
  const onUserScroll = isDrawnByBrowser ? { onScroll: closeRow } : { onScrollBeginDrag: closeRow };

  return (
    <PagedList
      // A new ad, or what a notification tells of, is to be seen: the list begins at its top.
      key={notificationId}
      {...useRefreshList()}
      rows={listings}
      paging={paging}
      numColumns={isLarge ? 2 : 1}
      // Rows know only their place: a change of places must reach them.
      extraData={listings}
      keyOf={({ id }) => id}
      renderItem={({ index }) => (
        <ListingItemSwipable
          index={index}
          listingLayout={listingLayout}
          handleSwipeGestureControl={handleSwipeGestureControl}
        />
      )}
      onLoadMore={loadNextPage}
      onEndReachedThreshold={2}
      {...onUserScroll}
      contentContainerStyle={[column, { paddingBottom: isSelecting ? room + STRIP : room }]}
      empty={<NoListings />}
    />
  );
}

function NoListings() {
  const [heading, message] = emptyListTexts(useListingsFiltersSelector());
  return <EmptyListings heading={translate(heading)} message={translate(message)} />;
}
