import { Chip } from '#/components/Chip';
import { HStack } from '#/components/kit';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import {
  type FilterOption,
  getExpiryStatusFilters,
  getListingTypeFilters,
  getOpsStatusFilters,
  getStatusFilters,
} from '#/features/listings';
import { FilterBlock } from '#/features/listings/filterForm/PickerRow';
import { useAgentType } from '#/features/session';

export interface ChoiceProps {
  selectedStatus: OptionItem;
  onChange: (option: OptionItem) => void;
}

interface ChipGroupProps {
  title: string;
  options: FilterOption[];
  selected: OptionItem;
  onChange: (option: OptionItem) => void;
}

export function ChipGroup({ title, options, selected, onChange }: ChipGroupProps) {
  return (
    <FilterBlock title={title}>
      <HStack flexWrap="wrap">
        {options.map(option => (
          <Chip
            key={option.key}
            testID={option.testID}
            text={option.text}
            isActive={option.key === selected.key}
            onPress={() => onChange(option)}
          />
        ))}
      </HStack>
    </FilterBlock>
  );
}

export function ExpiryDaysFilter({ selectedStatus, onChange }: ChoiceProps) {
  return (
    <ChipGroup
      title={translate('duration_to_expiry')}
      options={getExpiryStatusFilters()}
      selected={selectedStatus}
      onChange={onChange}
    />
  );
}

export function ExpiryStatusFilter({ selectedStatus, onChange }: ChoiceProps) {
  return (
    <ChipGroup
      title={translate('auto_renewal')}
      options={getOpsStatusFilters()}
      selected={selectedStatus}
      onChange={onChange}
    />
  );
}

interface ListingTypeFilterProps {
  selectedListingType: OptionItem;
  onChange: (option: OptionItem) => void;
}

export function ListingTypeFilter({ selectedListingType, onChange }: ListingTypeFilterProps) {
  return (
    <ChipGroup
      title={translate('listing_type')}
      options={getListingTypeFilters(useAgentType())}
      selected={selectedListingType}
      onChange={onChange}
    />
  );
}

export function StatusFilter({ selectedStatus, onChange }: ChoiceProps) {
  return (
    <ChipGroup
      title={translate('listing_status')}
      options={getStatusFilters()}
      selected={selectedStatus}
      onChange={onChange}
    />
  );
}
