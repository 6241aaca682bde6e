import { useFormatMessage } from '#/core/texts';
import { getStatusFilters } from '#/features/listings';
import { type ChoiceProps, ChipGroup } from './ChipGroup';

export function StatusFilter({ selectedStatus, onChange }: ChoiceProps) {
  const formatMessage = useFormatMessage();
  return (
    <ChipGroup
      title={formatMessage('listing_status')}
      options={getStatusFilters(formatMessage)}
      selected={selectedStatus}
      onChange={onChange}
    />
  );
}
