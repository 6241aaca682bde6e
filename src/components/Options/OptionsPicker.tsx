import { useIsLargeSinceOpening } from '#/core/windowSize';
import { OptionsModal } from './OptionsModal';
import { type OptionsPickerProps, OptionsSheet } from './OptionsSheet';

/** A list to pick from: in a sheet on phones, in a centred modal at the large layout. */
export function OptionsPicker({ reset, placeholder, ...picker }: OptionsPickerProps) {
  return useIsLargeSinceOpening(picker.open) ? (
    <OptionsModal {...picker} />
  ) : (
    <OptionsSheet {...picker} placeholder={placeholder} reset={reset} />
  );
}
