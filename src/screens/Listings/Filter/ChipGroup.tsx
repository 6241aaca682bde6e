import { Chip } from '#/components/Chip';
import { HStack } from '#/components/kit';
import type { OptionItem } from '#/core/vocabulary';
import type { FilterOption } from '#/features/listings';
import { FilterBlock } from '#/features/listings/filterForm/FilterBlock';

export interface ChoiceProps {
  selectedStatus: OptionItem;
  onChange: (option: OptionItem) => void;
}

interface ChipGroupProps {
  title: string;
  options: FilterOption[];
  selected: OptionItem;
  onChange: (option: OptionItem) => void;
}

export function ChipGroup({ title, options, selected, onChange }: ChipGroupProps) {
  return (
    <FilterBlock title={title}>
      <HStack flexWrap="wrap">
        {options.map(option => (
          <Chip
            key={option.key}
            testID={option.testID}
            text={option.text}
            isActive={option.key === selected.key}
            onPress={() => onChange(option)}
          />
        ))}
      </HStack>
    </FilterBlock>
  );
}
