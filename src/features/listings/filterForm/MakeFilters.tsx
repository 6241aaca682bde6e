/*
 * Labels a PickerRow with the word for make and hands it the chosen makes to sum up.
 */
import { useFormatMessage } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { PickerRow } from './PickerRow';

export function MakeFilters({ makes, disabled }: { makes: OptionItem[]; disabled?: boolean }) {
  const formatMessage = useFormatMessage();
  return <PickerRow label={formatMessage('make')} selected={makes} disabled={disabled} />;
}
