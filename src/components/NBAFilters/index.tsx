import { useChosenInSight } from '@sellvane/platform/useChosenInSight';
import { Chip } from '#/components/Chip';
import { HStack, ScrollView } from '#/components/kit';
import type { OptionItem } from '#/core/vocabulary';

export interface FilterOption extends OptionItem {
  id?: string | number;
  testID?: string;
}

interface NBAFiltersProps {
  options: readonly FilterOption[];
  /** The chosen option, or its key. */
  selected: OptionItem | string;
  onUpdate: (option: FilterOption) => void;
  /** The number of results, shown on "all" while that is chosen. */
  count?: number;
  scrollable?: boolean;
  isLoading?: boolean;
}

/** One row of chips of which one is chosen. */
export function NBAFilters({
  options,
  selected,
  onUpdate,
  count,
  scrollable = true,
  isLoading = false,
}: NBAFiltersProps) {
  const chosen = typeof selected === 'string' ? selected : selected.key;
  const strip = useChosenInSight(
    options.findIndex(({ key }) => key === chosen),
    options.length,
  );
  const chips = options.map(option => {
    const isActive = option.key === chosen;
    return (
      <Chip
        key={`category-chip-${option.id}`}
        testID={option.testID}
        text={isActive && chosen === 'all' && count ? `${option.text} (${count})` : option.text}
        isActive={isActive}
        isDisabled={isLoading && !isActive}
        onPress={() => {
          if (!isLoading) onUpdate(option);
        }}
      />
    );
  });
  if (!scrollable) return <HStack flexWrap="wrap">{chips}</HStack>;
  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} flexGrow={0}>
      <HStack ps="$4">{chips}</HStack>
    </ScrollView>
  );
}
