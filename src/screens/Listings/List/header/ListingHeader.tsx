import { useEffect } from 'react';
import { Box, Divider, HStack } from '#/components/kit';
import { Search } from '#/components/Search';
import { EVENTS } from '#/core/analytics';
import { useAppDispatch } from '#/core/state/hooks';
import { useListColumn } from '#/core/styles/useListColumn';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { setSearchState, setSelectActive, useListingsFiltersSelector } from '#/features/listings';
import { useIsRentalAgentType } from '#/features/session';
import { trackListingsPage } from '../trackListingsPage';
import { Filter, type FilterProps } from './Filter';
import { ListingSort } from './ListingSort';
import { NBAFiltersWrapper } from './NBAFiltersWrapper';
import { SelectFilter } from './SelectFilter';

const wide = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 16,
  px: '$4',
  py: '$3',
} as const;

/** Search, filters, order and select mode, above the list. */
export function ListingHeader({ onFilter }: FilterProps) {
  const isLarge = useIsLargeLayout();
  const isRentalAgent = useIsRentalAgentType();
  const column = useListColumn();
  const filters = useListingsFiltersSelector();
  const search = useSearch();
  useEndOfSelectMode();

  const quickFilters = isRentalAgent ? null : <NBAFiltersWrapper />;
  return (
    <Box bg="$white" {...column} {...(isLarge && wide)}>
      {/* The field, and the controls below, have the same place in both layouts: they keep a text, or an open sheet. */}
      <Box {...(isLarge && { flex: 1, maxWidth: 343 })}>
        <Search
          m={isLarge ? '$0' : '$4'}
          placeholder={translate('search_text_placeholder')}
          shown={filters}
          onChange={search}
        />
      </Box>
      {isLarge ? quickFilters : <Divider bg="$grey100" />}
      <HStack w={isLarge ? 191 : undefined}>
        <Filter onFilter={onFilter} />
        <ListingSort />
        {isLarge ? null : <SelectFilter />}
      </HStack>
      {isLarge ? null : (
        <>
          <Divider bg="$grey100" />
          {quickFilters}
        </>
      )}
    </Box>
  );
}

function useSearch() {
  const dispatch = useAppDispatch();
  const filters = useListingsFiltersSelector();
  return function search(searchText: string) {
    trackListingsPage('EVENT_NAME_SEARCH_BAR', {
      name: EVENTS.EVENT_ATTRIBUTE_SEARCH_BAR,
      value: searchText,
    });
    dispatch(setSearchState({ ...filters, searchText }));
  };
}

/** Whoever arrives through a notification wants to see its listings, not to go on selecting others. */
function useEndOfSelectMode() {
  const dispatch = useAppDispatch();
  const { notificationId } = useListingsFiltersSelector();
  useEffect(() => {
    dispatch(setSelectActive(false));
  }, [dispatch, notificationId]);
}
