import { Options, type OptionsProps } from '#/components/Options';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';

interface SortProps {
  sortItems: readonly OptionItem[];
  onSort: (option: OptionItem) => void;
  /** By what the list is sorted now. */
  sortOption: OptionItem;
  /** Draws the trigger. */
  sortHandler: OptionsProps['handler'];
  handlerProps?: OptionsProps['handlerProps'];
}

export function Sort({ sortItems, onSort, sortOption, sortHandler, handlerProps }: SortProps) {
  const pass = (option: OptionItem | undefined) => {
    if (option) onSort(option);
  };
  return (
    <Options
      handler={sortHandler}
      handlerProps={{ flex: 1, ...handlerProps }}
      pressedBgColor="$grey100"
      title={translate('sort')}
      dataList={sortItems}
      selectedItems={[sortOption]}
      onApply={([option]) => pass(option)}
      reset={() => pass(sortItems[0])}
    />
  );
}
