import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { View } from 'react-native';
import { isDrawnByBrowser } from '../device';
import { FlashList } from './FlashList';
import { keyboardDismissMode } from './keyboardDismissMode';
import type { Paging } from './paging';
import { RefreshControl } from './RefreshControl';

export interface PagedListProps<Row> extends Omit<
  FlashListProps<Row>,
  'data' | 'keyExtractor' | 'onEndReached' | 'onRefresh' | 'ListEmptyComponent'
> {
  ref?: Ref<FlashListRef<Row>>;
  rows: readonly Row[];
  paging: Paging;
  keyOf: (row: Row) => string | number;
  onRefresh: () => void;
  onLoadMore: () => void;
  /** False within a page that has a pull of its own. */
  isPullable?: boolean;
  /** Shown only when the back end has said that there is nothing. */
  empty: ReactElement | null;
}

/** How one side of the app draws what all its lists share. */
export interface PagedListLook {
  /** In place of the list until its first page is there. */
  loader: ReactElement;
  moreLoader: ReactElement;
  /** `isAlone`: there are no rows around it. */
  renderFailure: (retry: () => void, isAlone: boolean) => ReactElement | null;
  tintColor: string;
}

/**
 * Milliseconds between two reports of the list's position. The list draws and measures itself anew whenever a row has
 * come or gone since the last one: twice a row, if it hears of every frame. In browsers it keeps 700 pixels ready ahead,
 * enough to hear of every fourth.
 */
const SCROLL_REPORTS = isDrawnByBrowser ? 62 : 1;

/** A paged list with its footer, its retry, its empty state and pull-to-refresh. Each side gives it its look. */
export function PagedListView<Row>({
  rows,
  paging,
  keyOf,
  onRefresh,
  onLoadMore,
  isPullable = true,
  empty,
  loader,
  moreLoader,
  renderFailure,
  tintColor,
  ...list
}: PagedListProps<Row> & PagedListLook) {
  const { isLoading, isRefreshing, isLoadingMore, failedPart } = paging;
  if (isLoading) return <View style={{ flex: 1 }}>{loader}</View>;

  const footer = isLoadingMore ? moreLoader : failedPart === 'more' ? renderFailure(onLoadMore, false) : null;
  return (
    <View style={{ flex: 1 }}>
      {failedPart === 'list' && rows.length > 0 ? renderFailure(onRefresh, false) : null}
      <FlashList
        onEndReachedThreshold={0.5}
        scrollEventThrottle={SCROLL_REPORTS}
        keyboardDismissMode={keyboardDismissMode}
        // Rows that a refresh brings are to be seen, not kept above the window.
        maintainVisibleContentPosition={{ disabled: true }}
        {...list}
        data={rows}
        keyExtractor={row => String(keyOf(row))}
        refreshControl={
          isPullable ? (
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={onRefresh}
              tintColor={tintColor}
              colors={[tintColor]}
            />
          ) : undefined
        }
        // After a failure the user asks again: the footer changes the list's length, and it would ask for ever.
        onEndReached={failedPart ? undefined : onLoadMore}
        ListEmptyComponent={failedPart ? renderFailure(onRefresh, true) : empty}
        ListFooterComponent={footer ?? list.ListFooterComponent}
      />
    </View>
  );
}
