import { FlashList } from '@sellvane/platform/lists/FlashList';
import { FullWidthCell } from '@sellvane/platform/lists/FullWidthCell';
import { useIsScreenFocused } from '@sellvane/platform/navigation/useIsScreenFocused';
import { type ReactNode, useState } from 'react';
import { Icon } from '#/components/Icon';
import { ActionsheetItem, Box, Text } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { Search } from '#/components/Search';
import type { OptionItem } from '#/core/vocabulary';
import { useWindowSizes } from '#/core/windowSize';
import { choose, isChosen, LIST_LEAST, listHeight, optionHeight, search, useSelection } from './selection';

export interface OptionsListProps {
  /** In display order; while it is empty the entries are still loading. */
  dataList: readonly OptionItem[];
  selectedItems?: readonly OptionItem[];
  multiSelect?: boolean;
  filterable?: boolean;
  /** Of the filter field. */
  placeholder?: string;
  /** Filters while the user types, not only on submission. */
  isChangeOnType?: boolean;
  /** The list fills a page. */
  isPage?: boolean;
  /** Draws an entry's text, where its plain letters will not do. */
  renderText?: (item: OptionItem) => ReactNode;
  /** The new selection, after every press. */
  onApply: (selection: OptionItem[]) => void;
}

export function OptionsList({
  dataList,
  selectedItems,
  multiSelect = false,
  filterable,
  placeholder = '',
  isChangeOnType = false,
  isPage = false,
  renderText,
  onApply,
}: OptionsListProps) {
  const { height, fontScale } = useWindowSizes();
  const rowHeight = optionHeight(fontScale);
  const isFocused = useIsScreenFocused();
  const [filter, setFilter] = useState('');
  const [selection, setSelection] = useSelection(selectedItems);

  const press = (item: OptionItem) => {
    const next = choose(selection, item, multiSelect);
    setSelection(next);
    onApply(next);
  };

  return (
    <Box
      minH={LIST_LEAST}
      flexShrink={1}
      {...(isPage
        ? { flex: 1 }
        : { h: listHeight(height, filterable ? Infinity : dataList.length, rowHeight) })}
    >
      {filterable ? (
        <Box mb="$2">
          <Search m="$0" placeholder={placeholder} isChangeOnType={isChangeOnType} onChange={setFilter} />
        </Box>
      ) : null}
      {isFocused ? (
        <FlashList
          // New matches begin at the top, wherever the former ones were scrolled to.
          key={filter}
          data={search(dataList, filter)}
          extraData={selection}
          keyExtractor={item => String(item.key)}
          CellRendererComponent={FullWidthCell}
          renderItem={({ item }) => (
            <OptionRow
              item={item}
              text={renderText?.(item) ?? item.text}
              isSelected={isChosen(selection, item)}
              multiSelect={multiSelect}
              minH={rowHeight}
              onPress={press}
            />
          )}
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
        />
      ) : null}
      {dataList.length ? null : <Loader />}
    </Box>
  );
}

interface OptionRowProps {
  item: OptionItem;
  text: ReactNode;
  isSelected: boolean;
  multiSelect: boolean;
  minH: number;
  onPress: (item: OptionItem) => void;
}

function OptionRow({ item, text, isSelected, multiSelect, minH, onPress }: OptionRowProps) {
  return (
    <ActionsheetItem
      testID="options-option-btn"
      role={multiSelect ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      p="$0"
      px="$3"
      w="$full"
      minH={minH}
      alignItems="center"
      borderRadius="$none"
      borderBottomWidth="$1"
      borderColor="$grey100"
      bg="$singletons50"
      $pressed-bg="$grey100"
      onPress={() => onPress(item)}
    >
      <Text flex={1} fontFamily="$body" textAlign="left" numberOfLines={2}>
        {text}
      </Text>
      {isSelected ? <Icon name="check-circle" size="md" color="$primary500" /> : null}
    </ActionsheetItem>
  );
}
