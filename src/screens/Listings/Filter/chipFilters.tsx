import { type FilterOption, NBAFilters } from '#/components/NBAFilters';
import { type TextKey, translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import {
  getExpiryStatusFilters,
  getListingTypeFilters,
  getOpsStatusFilters,
  getRatingTypes,
  getStatusFilters,
} from '#/features/listings';
import { FilterBlock } from '#/features/listings/filterForm/PickerRow';
import { useAgentType } from '#/features/session';

interface ChipGroupProps {
  title: TextKey;
  options: FilterOption[];
  selected: OptionItem;
  onChange: (option: OptionItem) => void;
}

const ChipGroup = ({ title, options, selected, onChange }: ChipGroupProps) => (
  <FilterBlock title={translate(title)}>
    <NBAFilters scrollable={false} options={options} selected={selected} onUpdate={onChange} />
  </FilterBlock>
);

interface ListingTypeFilterProps extends Pick<ChipGroupProps, 'onChange'> {
  selectedListingType: OptionItem;
}

export function ListingTypeFilter({ selectedListingType, onChange }: ListingTypeFilterProps) {
  const options = getListingTypeFilters(useAgentType());
  return (
    <ChipGroup title="listing_type" options={options} selected={selectedListingType} onChange={onChange} />
  );
}

interface StatusFilterProps extends Pick<ChipGroupProps, 'onChange'> {
  selectedStatus: OptionItem;
}

const statusFilter = (title: TextKey, getOptions: () => FilterOption[]) =>
  function ChipFilter({ selectedStatus, onChange }: StatusFilterProps) {
    return <ChipGroup title={title} options={getOptions()} selected={selectedStatus} onChange={onChange} />;
  };

export const RatingFilter = statusFilter('listing_rating', getRatingTypes);
export const StatusFilter = statusFilter('listing_status', getStatusFilters);
export const ExpiryStatusFilter = statusFilter('auto_renewal', getOpsStatusFilters);
export const ExpiryDaysFilter = statusFilter('duration_to_expiry', getExpiryStatusFilters);
