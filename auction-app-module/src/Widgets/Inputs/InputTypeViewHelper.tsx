import type { SheetOption } from '../../Sheets/SingleSelectBottomSheet';
import { OptionChip } from './OptionChip';
import { OptionRow } from './OptionRow';

/** More options than this are listed in a sheet. */
export const MAX_CHIPS = 5;

/** Draws an option as a chip when its list is short, and as a row of text otherwise. */
export function getDynamicViewForItems(
  options: readonly SheetOption[] | undefined,
  { name }: SheetOption,
  isSelected: boolean,
  forceRows = false,
) {
  if (!options && !forceRows) return null;
  const Option = forceRows || (options?.length ?? 0) > MAX_CHIPS ? OptionRow : OptionChip;
  return <Option name={name} isSelected={isSelected} />;
}
