import { FlashList } from '@shopify/flash-list';
import { RefreshControl, Spinner } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { useFormatMessage } from '#/core/texts';
import {
  useAllListingsSelector,
  useFailedPartSelector,
  useListingsFiltersSelector,
  useListingsLoadingMoreSelector,
} from '#/features/listings';
import { EmptyListings } from '#/features/listings/EmptyListings';
import { emptyListTexts } from './emptyListTexts';
import { ListingItemSwipable } from './rows/ListingItemSwipable';
import { useListingLayout } from './useListingLayout';
import { useNextPage } from './useNextPage';
import { useSwipeControl } from './useSwipeControl';

/** The last row can be scrolled clear of what floats over the list. */
const content = { paddingBottom: 110 };

export function ListingRows({ onRefresh }: { onRefresh: () => void }) {
  const listings = useAllListingsSelector();
  const failedPart = useFailedPartSelector();
  const isLoadingMore = useListingsLoadingMoreSelector();
  const listingLayout = useListingLayout();
  const loadNextPage = useNextPage();
  const handleSwipeGestureControl = useSwipeControl();
  return (
    <FlashList
      data={listings}
      // Rows know only their place: a change of places must reach them.
      extraData={listings}
      keyExtractor={({ id }) => id}
      renderItem={({ index }) => (
        <ListingItemSwipable
          index={index}
          listingLayout={listingLayout}
          handleSwipeGestureControl={handleSwipeGestureControl}
        />
      )}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      onEndReached={loadNextPage}
      onEndReachedThreshold={2}
      onScroll={() => handleSwipeGestureControl(null)}
      contentContainerStyle={content}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListEmptyComponent={failedPart ? null : <NoListings />}
      ListFooterComponent={
        isLoadingMore ? (
          <Spinner my="$4" />
        ) : failedPart === 'more' ? (
          <LoadFailure onRetry={loadNextPage} />
        ) : null
      }
    />
  );
}

function NoListings() {
  const formatMessage = useFormatMessage();
  const [heading, message] = emptyListTexts(useListingsFiltersSelector());
  return <EmptyListings heading={formatMessage(heading)} message={formatMessage(message)} />;
}
