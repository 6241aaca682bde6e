import { Sort } from '#/components/Sort';
import { EVENTS } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import {
  getSortItems,
  setSelectActive,
  transformToParams,
  useListingsFiltersSelector,
} from '#/features/listings';
import { trackListingsPage } from '../trackListingsPage';
import { HeaderAction } from './HeaderAction';

const sortHandler = () => <HeaderAction icon="sort" text={translate('sort')} />;

export function ListingSort() {
  const dispatch = useAppDispatch();
  const filters = useListingsFiltersSelector();
  const { goToTab } = useRoutes();

  const sort = (sortOption: OptionItem) => {
    trackListingsPage(
      'EVENT_NAME_SORTING_CHANGE',
      {
        page_section: EVENTS.PAGE_SECTION_SORTING,
        name: EVENTS.EVENT_ATTRIBUTE_SORTING_TYPE,
        value: sortOption.key,
      },
      ExceptionContexts.PAGE_SECTION_SORTING_ERROR,
    );
    dispatch(setSelectActive(false));
    goToTab('ListingsScreen', { ...transformToParams(filters), sortOption });
  };
  return (
    <Sort
      sortItems={getSortItems()}
      sortOption={filters.sortOption}
      sortHandler={sortHandler}
      onSort={sort}
    />
  );
}
