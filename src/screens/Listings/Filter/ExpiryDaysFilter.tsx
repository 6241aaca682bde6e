import { useFormatMessage } from '#/core/texts';
import { getExpiryStatusFilters } from '#/features/listings';
import { type ChoiceProps, ChipGroup } from './ChipGroup';

export function ExpiryDaysFilter({ selectedStatus, onChange }: ChoiceProps) {
  const formatMessage = useFormatMessage();
  return (
    <ChipGroup
      title={formatMessage('duration_to_expiry')}
      options={getExpiryStatusFilters(formatMessage)}
      selected={selectedStatus}
      onChange={onChange}
    />
  );
}
