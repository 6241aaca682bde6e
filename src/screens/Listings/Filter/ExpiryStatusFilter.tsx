import { useFormatMessage } from '#/core/texts';
import { getOpsStatusFilters } from '#/features/listings';
import { type ChoiceProps, ChipGroup } from './ChipGroup';

export function ExpiryStatusFilter({ selectedStatus, onChange }: ChoiceProps) {
  const formatMessage = useFormatMessage();
  return (
    <ChipGroup
      title={formatMessage('auto_renewal')}
      options={getOpsStatusFilters(formatMessage)}
      selected={selectedStatus}
      onChange={onChange}
    />
  );
}
