import { pagingAtStart } from '@sellvane/platform/lists/paging';
import type { ListRenderItem } from '@shopify/flash-list';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { CardList } from '../../Widgets/CardList';
import { RenderNoResultView } from '../../Widgets/NoResults';

interface LiveListProps<Row> {
  rows: Row[];
  renderItem: ListRenderItem<Row>;
  isLoading: boolean;
  hasFailed: boolean;
  /** What a pull loads anew beside whatever has failed. The rows themselves follow the database. */
  onRefresh?: () => void;
  /** Hears how many there are, once that is known. */
  setListingCount: (count: number | undefined) => void;
  loader: ReactElement;
  emptyText: string;
  testID: string;
}

const keyOf = ({ id }: { id: number }) => id;
const nothing = async () => {};

/** A page of the home: cards that follow the realtime database. */
export function LiveList<Row extends { id: number }>({
  isLoading,
  hasFailed,
  onRefresh = nothing,
  setListingCount,
  emptyText,
  ...list
}: LiveListProps<Row>) {
  const count = hasFailed && !list.rows.length ? undefined : list.rows.length;
  useEffect(() => setListingCount(count), [count, setListingCount]);

  return (
    <CardList
      {...list}
      paging={{
        ...pagingAtStart,
        isLoading: isLoading && !count,
        failedPart: hasFailed ? 'list' : null,
      }}
      keyOf={keyOf}
      onRefresh={onRefresh}
      onLoadMore={nothing}
      onRenew={nothing}
      contentContainerStyle={count ? styles.content : undefined}
      empty={<RenderNoResultView subTitle={emptyText} />}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
});
