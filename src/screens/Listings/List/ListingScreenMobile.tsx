import { useState } from 'react';
import { HStack, VStack } from '#/components/kit';
import { TabScreen } from '#/components/TabScreen';
import { isWeb } from '@sellvane/platform/device';
import { useIsLargeLayout } from '#/core/palette';
import { FilterPanel } from './FilterPanel';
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
