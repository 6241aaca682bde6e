import { Chip } from '#/components/Chip';
import { Icon } from '#/components/Icon';
import { Box, Divider, HStack } from '#/components/kit';
import { NBAFilters } from '#/components/NBAFilters';
import { Search } from '#/components/Search';
import { Sort } from '#/components/Sort';
import { EVENTS } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { useWindowSizes } from '#/core/windowSize';
import type { LeadsSearchState } from '#/features/leads/lead';
import { useLeadsIsLoadingSelector } from '#/features/leads/leadState';
import { getLeadTypes, getSortItems } from '#/features/leads/options';
import { trackLeadsPage } from '../usePageView';

interface LeadsHeaderProps {
  searchState: LeadsSearchState;
  onSearchStateChange: (searchState: LeadsSearchState) => void;
  count: number;
}

const oneRow = { flexDirection: 'row', alignItems: 'center', gap: 16, h: 42, mb: 24 } as const;

const lowerRow = { ps: '$4', borderBottomWidth: '$1', borderColor: '$grey100' } as const;

const sortChip = () => (
  <Chip text={translate('sort')} icon={<Icon name="sort" size="sm" color="$grey800" />} />
);

/** Search, order and the kinds of contact, above the list. */
export function LeadsHeader({ searchState, onSearchStateChange, count }: LeadsHeaderProps) {
  const { isLarge, fontScale } = useWindowSizes();
  const isLoading = useLeadsIsLoadingSelector();

  const search = (searchText: string) => {
    trackLeadsPage('EVENT_NAME_SEARCH_BAR', {
      name: EVENTS.EVENT_ATTRIBUTE_SEARCH_BAR,
      value: searchText,
    });
    onSearchStateChange({ ...searchState, searchText });
  };
  const sort = (sortOption: OptionItem) => {
    trackLeadsPage(
      'EVENT_NAME_SORTING_CHANGE',
      {
        page_section: EVENTS.PAGE_SECTION_SORTING,
        name: EVENTS.EVENT_ATTRIBUTE_SORTING_TYPE,
        value: sortOption.key,
      },
      ExceptionContexts.EVENT_NAME_LEADS_SORT_CHANGE_ERROR,
    );
    onSearchStateChange({ ...searchState, sortOption });
  };
  const chooseType = (leadType: OptionItem) => {
    trackLeadsPage('EVENT_NAME_QUICK_FILTERS_CLICK');
    onSearchStateChange({ ...searchState, leadType });
  };

  const sortControl = (
    <Box w={45 + 40 * fontScale} h={Math.max(32, 20 * fontScale)}>
      <Sort
        sortItems={getSortItems()}
        sortOption={searchState.sortOption}
        sortHandler={sortChip}
        handlerProps={{ testID: 'sort-lead-chip', borderRadius: '$full', hitSlop: 6 }}
        onSort={sort}
      />
    </Box>
  );
  const quickFilters = (
    <Box flex={1}>
      <NBAFilters
        options={getLeadTypes()}
        selected={searchState.leadType}
        count={count}
        isLoading={isLoading && !isLarge}
        onUpdate={chooseType}
      />
    </Box>
  );
  return (
    <Box bg="$white" {...(isLarge && oneRow)}>
      {/* The field and the order have the same place in both layouts: they keep a text, or an open sheet. */}
      <Box w={isLarge ? 343 : undefined}>
        <Search
          m={isLarge ? '$0' : '$4'}
          placeholder={translate('leads_search_text_placeholder')}
          shown={searchState}
          onChange={search}
        />
      </Box>
      {isLarge ? quickFilters : <Divider bg="$grey100" />}
      <HStack alignItems="center" {...(!isLarge && lowerRow)}>
        {sortControl}
        {isLarge ? null : (
          <>
            <Divider orientation="vertical" h="70%" ms="$3" bg="$grey100" />
            {quickFilters}
          </>
        )}
      </HStack>
    </Box>
  );
}
