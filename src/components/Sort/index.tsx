import { Icon } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { Options, type OptionsProps } from '#/components/Options';
import { useFormatMessage } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';

interface SortProps {
  sortItems: readonly OptionItem[];
  onSort: (option: OptionItem) => void;
  /** The current option, or its key. */
  sortOption?: OptionItem;
  sortOptionKey?: string;
  /** Draws the trigger; without it the current option is shown beside the sort glyph. */
  sortHandler?: OptionsProps['handler'];
  handlerProps?: OptionsProps['handlerProps'];
}

export function Sort({ sortItems, onSort, sortOptionKey, sortOption, sortHandler, handlerProps }: SortProps) {
  const formatMessage = useFormatMessage();
  const current = sortOption ?? sortItems.find(({ key }) => key === sortOptionKey);
  const pass = (option: OptionItem | undefined) => {
    if (option) onSort(option);
  };
  return (
    <Options
      handler={sortHandler ?? (() => <CurrentOption text={current?.text ?? formatMessage('sort')} />)}
      handlerProps={{ flex: 1, ...handlerProps }}
      pressedBgColor="$grey100"
      title={formatMessage('sort')}
      dataList={sortItems}
      selectedItems={current && [current]}
      onApply={([option]) => pass(option)}
      reset={() => pass(sortItems[0])}
    />
  );
}

function CurrentOption({ text }: { text: string }) {
  return (
    <HStack space="sm" alignItems="center" px="$3" h="$10">
      <Icon name="sort" size="md" color="$grey800" />
      <Text fontFamily="$heading" color="$grey1000" numberOfLines={1}>
        {text}
      </Text>
      <Icon name="arrow-drop-down" size="md" color="$grey800" />
    </HStack>
  );
}
