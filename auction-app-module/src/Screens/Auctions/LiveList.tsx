import { pagingAtStart } from '@sellvane/platform/lists/paging';
import type { ListRenderItem } from '@shopify/flash-list';
import { useEffect, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useIsSigningOn } from '../../Session/useIsSigningOn';
import { useAuctionUser } from '../../State/useAuctionSelector';
import { CardSeparator } from '../../Widgets/CardSeparator';
import { PagedList } from '../../Widgets/PagedList';
import { RenderNoResultView } from '../../Widgets/RenderNoResultView';

interface LiveListProps<Row> {
  rows: Row[];
  renderItem: ListRenderItem<Row>;
  isLoading: boolean;
  hasFailed: boolean;
  /** Listeners that work are up to date: a pull only has to wake those that have failed. */
  onRefresh: () => void;
  setListingCount: (count: number) => void;
  loader: ReactElement;
  emptyText: string;
  testID: string;
}

const keyOf = ({ id }: { id: number }) => id;
const noMorePages = () => {};

/** A page of the home: cards that follow the realtime database. */
export function LiveList<Row extends { id: number }>({
  isLoading,
  hasFailed,
  setListingCount,
  emptyText,
  ...list
}: LiveListProps<Row>) {
  const user = useAuctionUser();
  const isSigningOn = useIsSigningOn();
  const count = list.rows.length;
  useEffect(() => setListingCount(count), [count, setListingCount]);

  return (
    <PagedList
      {...list}
      paging={{
        ...pagingAtStart,
        isLoading: user ? isLoading && !count : isSigningOn,
        failedPart: hasFailed ? 'list' : null,
      }}
      keyOf={keyOf}
      onLoadMore={noMorePages}
      ItemSeparatorComponent={CardSeparator}
      contentContainerStyle={count ? styles.content : undefined}
      empty={<RenderNoResultView subTitle={emptyText} />}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
});
