import { useChosenInSight } from '@sellvane/platform/useChosenInSight';
import { Chip } from '#/components/Chip';
import { HStack, ScrollView } from '#/components/kit';
import type { OptionItem } from '#/core/vocabulary';
import { useWindowSizes } from '#/core/windowSize';

export interface FilterOption extends OptionItem {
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

/** The number comes later, and goes with the choice. The chips beside it stay where they are. */
const ROOM_FOR_COUNT = 92;

/** One row of chips of which one is chosen. */
export function NBAFilters({
  options,
  selected,
  onUpdate,
  count,
  scrollable = true,
  isLoading = false,
}: NBAFiltersProps) {
  const { fontScale } = useWindowSizes();
  const chosen = typeof selected === 'string' ? selected : selected.key;
  const { strip, tap } = useChosenInSight(
    options.findIndex(({ key }) => key === chosen),
    options.length,
  );
  const chips = options.map((option, place) => {
    const isActive = option.key === chosen;
    return (
      <Chip
        key={option.key}
        testID={option.testID}
        text={isActive && chosen === 'all' && count ? `${option.text} (${count})` : option.text}
        minW={scrollable && option.key === 'all' ? ROOM_FOR_COUNT * fontScale : undefined}
        isActive={isActive}
        isDisabled={isLoading && !isActive}
        onPress={() => {
          if (isLoading) return;
          tap(place);
          onUpdate(option);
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
