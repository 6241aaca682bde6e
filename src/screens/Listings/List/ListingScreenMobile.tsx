import { isWeb } from '@sellvane/platform/device';
import { Freeze } from '@sellvane/platform/navigation/Freeze';
import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useState } from 'react';
import { ErrorHandler } from '#/components/ErrorHandler';
import { CloseButton } from '#/components/IconButtons';
import { Heading, HStack, VStack } from '#/components/kit';
import { TabScreen } from '#/components/TabScreen';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { transformToParams, useListingsFiltersSelector } from '#/features/listings';
import { FilterScreen } from '../Filter';
import { ListingHeader } from './header/ListingHeader';
import { ListingFabWithPermission } from './ListingFabWithPermission';
import { Listings } from './Listings';

export function ListingScreenMobile() {
  const isLarge = useIsLargeLayout();
  const filters = useListingsFiltersSelector();
  const returns = useReturns();
  const [isPanelOpen, setPanelOpen] = useState(false);
  useFingerGuard(isPanelOpen);
  // A window that is made narrower keeps the open panel, with all that is chosen in it.
  const hasPanel = isWeb && (isLarge || isPanelOpen);
  return (
    <TabScreen safeArea>
      <VStack flex={1}>
        {/* Over the panel as well: its buttons stay where they are when the panel opens. */}
        <ListingHeader onFilter={hasPanel ? () => setPanelOpen(!isPanelOpen) : undefined} />
        {/* The panel stands last, but the keyboard comes to it right after the header's buttons. */}
        <HStack flex={1} flexDirection="row-reverse">
          {isPanelOpen ? <FilterPanel isAlone={!isLarge} onToggleFilter={setPanelOpen} /> : null}
          <Freeze freeze={isPanelOpen && !isLarge}>
            <VStack flex={1}>
              <ErrorHandler visit={returns} search={filters}>
                <Listings />
                <ListingFabWithPermission />
              </ErrorHandler>
            </VStack>
          </Freeze>
        </HStack>
      </VStack>
    </TabScreen>
  );
}

interface FilterPanelProps {
  /** There is no room for the list beside it. */
  isAlone: boolean;
  onToggleFilter: (isOpen: boolean) => void;
}

/** The filter form beside the list of a wide window. */
function FilterPanel({ isAlone, onToggleFilter }: FilterPanelProps) {
  const filters = useListingsFiltersSelector();
  return (
    <VStack w={isAlone ? '$full' : 400} borderStartWidth="$1" borderColor="$grey100">
      <HStack alignItems="center" justifyContent="space-between" ps="$4" pe="$1">
        <Heading variant="title">{translate('filters')}</Heading>
        <CloseButton testID="filters-close-btn" onPress={() => onToggleFilter(false)} />
      </HStack>
      <FilterScreen noPadding {...transformToParams(filters)} onToggleFilter={onToggleFilter} />
    </VStack>
  );
}
