import { isWeb } from '@sellvane/platform/device';
import { Button, ButtonText, Divider, HStack, ScrollView } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { useHeader, useRoutes } from '#/core/routes';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { listingsFromTop, transformToParams, useListingsFiltersSelector } from '#/features/listings';
import { MakeAndModel } from '#/features/listings/filterForm/MakeAndModel';
import { FiltersReset } from '#/features/listings/filterForm/PickerRow';
import { useIsOnePackageUser, useIsRentalAgentType } from '#/features/session';
import {
  ExpiryDaysFilter,
  ExpiryStatusFilter,
  ListingTypeFilter,
  RatingFilter,
  StatusFilter,
} from './chipFilters';
import type { FilterInputs } from './startSelection';
import { trackAppliedFilters } from './trackAppliedFilters';
import { useFilterSelection } from './useFilterSelection';

interface FilterScreenProps extends FilterInputs {
  /** Given to a page of the stack; a panel beside the list gets its inputs as properties. */
  route?: { params?: FilterInputs };
  /** Draws the form without the space around it. */
  noPadding?: boolean;
  /** Closes the panel. */
  onToggleFilter?: (isOpen: boolean) => void;
}

export function FilterScreen({ route, noPadding, onToggleFilter, ...props }: FilterScreenProps) {
  const { goToTab } = useRoutes();
  const filters = useListingsFiltersSelector();
  const isRentalAgent = useIsRentalAgentType();
  const isOnePackageUser = useIsOnePackageUser();
  const { selection, change, makesOptions, modelOptions, hasFailed } = useFilterSelection(
    route?.params ?? props,
  );

  const showResults = () => {
    trackAppliedFilters(selection);
    goToTab('ListingsScreen', { ...transformToParams(filters), ...selection });
    onToggleFilter?.(false);
  };
  const setDefaultFilters = () => {
    const { sortOption, searchText: _, notificationId, ...defaults } = listingsFromTop();
    change(defaults);
    goToTab('ListingsScreen', { ...defaults, sortOption: filters.sortOption ?? sortOption, notificationId });
    onToggleFilter?.(false);
  };
  useHeader({ right: isWeb ? undefined : <FiltersReset onPress={setDefaultFilters} /> });

  return (
    <Screen safeArea={!noPadding} p="$0" bg="$white">
      <ScrollView flex={1} contentContainerStyle={column(560)} showsVerticalScrollIndicator={false}>
        <MakeAndModel
          selection={selection}
          makesOptions={makesOptions}
          modelOptions={modelOptions}
          hasFailed={hasFailed}
          onChange={change}
        />
        <ListingTypeFilter
          selectedListingType={selection.selectedListingType}
          onChange={selectedListingType => change({ selectedListingType })}
        />
        <Divider />
        {isRentalAgent ? null : (
          <>
            <RatingFilter
              selectedStatus={selection.selectedRatingType}
              onChange={selectedRatingType => change({ selectedRatingType })}
            />
            <Divider />
          </>
        )}
        <StatusFilter
          selectedStatus={selection.selectedStatus}
          onChange={selectedStatus => change({ selectedStatus })}
        />
        {isOnePackageUser ? (
          <>
            <Divider />
            <ExpiryStatusFilter
              selectedStatus={selection.selectedExpiryStatus}
              onChange={selectedExpiryStatus => change({ selectedExpiryStatus })}
            />
            <Divider />
            <ExpiryDaysFilter
              selectedStatus={selection.selectedExpiryIn}
              onChange={selectedExpiryIn => change({ selectedExpiryIn })}
            />
          </>
        ) : null}
      </ScrollView>
      <HStack style={column(560)} px="$4" py="$3" gap="$3" borderTopWidth="$1" borderColor="$grey100">
        {isWeb ? (
          <Button flex={1} size="xl" variant="outline" testID="filters-reset-btn" onPress={setDefaultFilters}>
            <ButtonText variant="large">{translate('reset')}</ButtonText>
          </Button>
        ) : null}
        <Button flex={1} size="xl" testID="filters-show-results-btn" onPress={showResults}>
          <ButtonText variant="large">{translate('show_results')}</ButtonText>
        </Button>
      </HStack>
    </Screen>
  );
}
