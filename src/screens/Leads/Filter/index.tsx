import { useState } from 'react';
import { Box, Button, ButtonText, ScrollView } from '#/components/kit';
import { NBAFilters } from '#/components/NBAFilters';
import { Screen } from '#/components/Screen';
import { EVENTS } from '#/core/analytics';
import { useHeader, useParams, useRoutes } from '#/core/routes';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { DefaultLeadsScreenParams } from '#/core/vocabulary';
import { getLeadTypes } from '#/features/leads/options';
import { useGetListingFilterOptionsQuery } from '#/features/listings';
import { appliedCars } from '#/features/listings/filterForm/appliedCars';
import { MakeAndModel } from '#/features/listings/filterForm/MakeAndModel';
import { FilterBlock, FiltersReset } from '#/features/listings/filterForm/PickerRow';
import { trackLeadsPage } from '../usePageView';

const RESET_DELAY = 2000;

/** Makes, models and a kind of contact for the Leads tab. */
export function LeadsFilterScreen() {
  const { goToTab } = useRoutes();
  const params = useParams<'LeadsFilterScreen'>();
  const [selection, setSelection] = useState({
    selectedMakes: params?.selectedMakes ?? [],
    selectedModels: params?.selectedModels ?? [],
    selectedLeadType: params?.selectedLeadType ?? DefaultLeadsScreenParams().selectedLeadType,
  });
  const change = (choice: Partial<typeof selection>) => setSelection({ ...selection, ...choice });
  const { data: options, isLoadingError } = useGetListingFilterOptionsQuery(selection.selectedMakes);
  const reset = () => {
    const { searchText: _, ...defaults } = DefaultLeadsScreenParams();
    goToTab('LeadsScreen', defaults);
  };
  useHeader({ right: <FiltersReset onPress={reset} />, delay: RESET_DELAY });

  const showResults = () => {
    trackLeadsPage('EVENT_NAME_CLICK_FILTER', {
      page_section: EVENTS.PAGE_SECTION_FILTERS,
      name: EVENTS.EVENT_ATTRIBUTE_APPLIED_FILTERS,
      value: [...appliedCars(selection), `listing_type: ${selection.selectedLeadType.key}`].join('|'),
    });
    goToTab('LeadsScreen', selection);
  };

  return (
    <Screen safeArea p="$0" bg="$white">
      <ScrollView flex={1} contentContainerStyle={column(560)} showsVerticalScrollIndicator={false}>
        <MakeAndModel
          selection={selection}
          makesOptions={options?.makesOptions ?? []}
          modelOptions={options?.modelOptions ?? []}
          hasFailed={isLoadingError}
          onChange={change}
        />
        <FilterBlock title={translate('lead_type')}>
          <NBAFilters
            scrollable={false}
            options={getLeadTypes()}
            selected={selection.selectedLeadType}
            onUpdate={selectedLeadType => change({ selectedLeadType })}
          />
        </FilterBlock>
      </ScrollView>
      <Box style={column(560)} px="$4" py="$3" borderTopWidth="$1" borderColor="$grey100">
        <Button size="xl" testID="filters-show-results-btn" onPress={showResults}>
          <ButtonText variant="large">{translate('show_results')}</ButtonText>
        </Button>
      </Box>
    </Screen>
  );
}
