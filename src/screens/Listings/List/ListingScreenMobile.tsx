import { isWeb } from '@sellvane/platform/device';
import { useState } from 'react';
import { HStack, VStack, Box } from '#/components/kit';
import { TabScreen } from '#/components/TabScreen';
import { useIsLargeLayout } from '#/core/windowSize';
import { transformToParams, useListingsFiltersSelector } from '#/features/listings';
import { FilterScreen } from '../Filter';
import { ListingHeader } from './header/ListingHeader';
import { ListingFabWithPermission } from './ListingFabWithPermission';
import { Listings } from './Listings';

export function ListingScreenMobile() {
  const hasPanel = useIsLargeLayout() && isWeb;
  const [isPanelOpen, setPanelOpen] = useState(false);
  return (
    <TabScreen safeArea>
      <HStack flex={1}>
        <VStack flex={1}>
          <ListingHeader onFilter={hasPanel ? () => setPanelOpen(!isPanelOpen) : undefined} />
          <Listings />
          <ListingFabWithPermission />
        </VStack>
        {hasPanel && isPanelOpen ? <FilterPanel onToggleFilter={setPanelOpen} /> : null}
      </HStack>
    </TabScreen>
  );
}

/** The filter form beside the list of a wide window. */
export function FilterPanel({ onToggleFilter }: { onToggleFilter: (isOpen: boolean) => void }) {
  const filters = useListingsFiltersSelector();
  return (
    <Box w={400} borderStartWidth="$1" borderColor="$grey100">
      <FilterScreen noPadding {...transformToParams(filters)} onToggleFilter={onToggleFilter} />
    </Box>
  );
}
