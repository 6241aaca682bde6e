import { useFormatMessage } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { getListingTypeFilters } from '#/features/listings';
import { useAgentType } from '#/features/session';
import { ChipGroup } from './ChipGroup';

interface ListingTypeFilterProps {
  selectedListingType: OptionItem;
  onChange: (option: OptionItem) => void;
}

export function ListingTypeFilter({ selectedListingType, onChange }: ListingTypeFilterProps) {
  const formatMessage = useFormatMessage();
  return (
    <ChipGroup
      title={formatMessage('listing_type')}
      options={getListingTypeFilters(formatMessage, useAgentType())}
      selected={selectedListingType}
      onChange={onChange}
    />
  );
}
