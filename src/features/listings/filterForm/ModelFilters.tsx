/*
 * Labels a PickerRow with the word for model and hands it the chosen models to sum up.
 */
import { useFormatMessage } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { PickerRow } from './PickerRow';

export function ModelFilters({ models, disabled }: { models: OptionItem[]; disabled?: boolean }) {
  const formatMessage = useFormatMessage();
  return <PickerRow label={formatMessage('model')} selected={models} disabled={disabled} />;
}
