import { Box } from '#/components/kit';
import { transformToParams, useListingsFiltersSelector } from '#/features/listings';
import { FilterScreen } from '../Filter';

/** The filter form beside the list of a wide window. */
export function FilterPanel({ onToggleFilter }: { onToggleFilter: (isOpen: boolean) => void }) {
  const filters = useListingsFiltersSelector();
  return (
    <Box w={400} borderStartWidth="$1" borderColor="$grey100">
      <FilterScreen noPadding {...transformToParams(filters)} onToggleFilter={onToggleFilter} />
    </Box>
  );
}
