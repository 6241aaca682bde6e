import type { ListRenderItemInfo } from '@shopify/flash-list';
import { type ComponentProps, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCardRow } from '../Helpers/window';
import { CardSeparator, SPACE_BETWEEN_CARDS } from './Card';
import { CardsContext } from './column';
import { PagedList } from './PagedList';

/** A list of cards. In a frame for cards, two stand in a row where the window has room. */
export function CardList<Row>({ renderItem, ...list }: ComponentProps<typeof PagedList<Row>>) {
  const { cardsInRow } = useCardRow();
  const isSplit = use(CardsContext) && cardsInRow > 1;
  const renderHalf = (row: ListRenderItemInfo<Row>) => (
    <View style={row.index % 2 ? styles.second : styles.first}>{renderItem?.(row)}</View>
  );
  return (
    <PagedList
      {...list}
      numColumns={isSplit ? cardsInRow : 1}
      renderItem={isSplit ? renderHalf : renderItem}
      ItemSeparatorComponent={CardSeparator}
    />
  );
}

const styles = StyleSheet.create({
  first: { marginRight: SPACE_BETWEEN_CARDS / 2 },
  second: { marginLeft: SPACE_BETWEEN_CARDS / 2 },
});
