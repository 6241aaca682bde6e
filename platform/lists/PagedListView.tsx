import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { createContext, type ReactElement, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { isDrawnByBrowser } from '../device';
import { useNewStart } from '../navigation/useNewStart';
import { TapShield } from '../overlay/TapShield';
import { FlashList } from './FlashList';
import { keyboardDismissMode } from './keyboardDismissMode';
import type { Paging, ReadSight } from './paging';
import { RefreshControl } from './RefreshControl';
import { useFirstMovedRow } from './useFirstMovedRow';
import { useSteadyRows } from './useSteadyRows';

export interface PagedListProps<Row> extends Omit<
  FlashListProps<Row>,
  'data' | 'keyExtractor' | 'onEndReached' | 'onRefresh' | 'ListEmptyComponent'
> {
  rows: readonly Row[];
  paging: Paging;
  keyOf: (row: Row) => string | number;
  onRefresh: () => void;
  onLoadMore: () => void;
  /** Asks again for what is in sight, unseen. Resolves to false when that has to be done again. */
  onRenew: (readSight: ReadSight) => Promise<unknown>;
  /** Something that the user has done elsewhere has changed the rows. `onRenew` takes it back. */
  isRenewalWanted?: boolean;
  /** The rows must not change under what the user does with them. */
  isRenewalPutOff?: boolean;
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

const FirstMovedRow = createContext(Infinity);
const RowShield = ({ place }: { place: number }) => (place < use(FirstMovedRow) ? null : <TapShield />);

/**
 * A paged list with its footer, its retry, its empty state and pull-to-refresh. After a long absence it renews itself. Each
 * side gives it its look.
 */
export function PagedListView<Row>({
  rows,
  paging,
  keyOf,
  onRefresh,
  onLoadMore,
  onRenew,
  isRenewalWanted,
  isRenewalPutOff,
  isPullable = true,
  empty,
  loader,
  moreLoader,
  renderFailure,
  tintColor,
  renderItem,
  ...list
}: PagedListProps<Row> & PagedListLook) {
  const { pages, isLoading, isRefreshing, isRenewing, isLoadingMore, failedPart, oldRows } = paging;
  const view = useRef<FlashListRef<Row>>(null);
  const { noteRows, held, isAtTop } = useSteadyRows(view, rows, keyOf, list.numColumns);

  // While another screen hides the list there is no view to ask, and it keeps its place.
  const sight = useRef({ startIndex: 0, endIndex: 0 });
  const readSight = () => {
    sight.current = view.current?.computeVisibleIndices() ?? sight.current;
    return { ...sight.current, isAtTop: isAtTop() };
  };
  // It begins at its top, also where rows of an earlier visit are kept.
  const [seesOldRows, setSeesOldRows] = useState(oldRows > 0);
  const look = () => {
    const { startIndex, endIndex } = readSight();
    // A refresh leaves the first page alone. Whoever has scrolled on would lose what is in sight.
    const isLeftOut =
      isRefreshing && !isRenewing && startIndex > 0 && endIndex >= (pages[1]?.after ?? Infinity);
    setSeesOldRows(startIndex < oldRows || isLeftOut);
  };
  const onRefreshing = useEffectEvent(look);
  useEffect(() => {
    if (isRefreshing) onRefreshing();
  }, [isRefreshing]);
  const renew = () => {
    setSeesOldRows(false);
    return onRenew(readSight);
  };
  const firstMovedRow = useFirstMovedRow(rows, keyOf, paging, held);
  useNewStart(renew, { isBusy: isRenewalPutOff, isWanted: isRenewalWanted || seesOldRows });

  if (isLoading) return <View style={{ flex: 1 }}>{loader}</View>;

  const footer = isLoadingMore ? moreLoader : failedPart === 'more' ? renderFailure(onLoadMore, false) : null;
  return (
    <View style={{ flex: 1 }}>
      <FirstMovedRow value={firstMovedRow}>
        {failedPart === 'list' && rows.length > 0 ? (
          <View>
            {renderFailure(onRefresh, false)}
            <RowShield place={0} />
          </View>
        ) : null}
        <FlashList
          onEndReachedThreshold={0.5}
          scrollEventThrottle={SCROLL_REPORTS}
          keyboardDismissMode={keyboardDismissMode}
          // It would keep new rows above the window at the list's top, too. `useSteadyRows` does not.
          maintainVisibleContentPosition={{ disabled: true }}
          {...list}
          ref={view}
          onScroll={event => {
            list.onScroll?.(event);
            noteRows();
            look();
          }}
          data={rows}
          keyExtractor={row => String(keyOf(row))}
          renderItem={row => (
            <>
              {renderItem?.(row)}
              <RowShield place={row.index} />
            </>
          )}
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
      </FirstMovedRow>
    </View>
  );
}
