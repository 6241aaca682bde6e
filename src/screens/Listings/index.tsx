import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { Text } from '#/components/kit';
import { useAppDispatch } from '#/core/state/hooks';
import {
  fetchListingsData,
  getListingsURL,
  useAllListingsSelector,
  useListingsFiltersSelector,
} from '#/features/listings';

export function ListingScreen() {
  const listings = useAllListingsSelector();
  const filters = useListingsFiltersSelector();
  const dispatch = useAppDispatch();
  useEffect(() => {
    void getListingsURL(filters).then(url => dispatch(fetchListingsData({ url })));
  }, [filters, dispatch]);
  return <FlashList data={listings} renderItem={({ item }) => <Text h={166}>{item.title}</Text>} />;
}
