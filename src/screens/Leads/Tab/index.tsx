import { VStack } from '#/components/kit';
import { Section } from '#/components/Section';
import { TabScreen } from '#/components/TabScreen';
import { useListColumn, useListReach } from '#/core/styles/useListColumn';
import { useIsLargeLayout } from '#/core/windowSize';
import { useLeadsFilterCountSelector } from '#/features/leads/leadState';
import { LEADS_PAGE, usePageView } from '../usePageView';
import { CallTrackingButton } from './CallTrackingButton';
import { Leads } from './Leads';
import { LeadsHeader } from './LeadsHeader';
import { useLeadsSearchState } from './useLeadsSearchState';

const wideCard = { my: '$2' } as const;
const wholeScreen = { bg: '$grey50', p: '$0', mt: '$0', borderRadius: '$none', shadow: '0' } as const;

/** Who has asked about the dealer's cars: the third tab. */
export function LeadsScreen() {
  const isLarge = useIsLargeLayout();
  const column = useListColumn();
  const reach = useListReach();
  const count = useLeadsFilterCountSelector();
  const [searchState, setSearchState] = useLeadsSearchState();
  usePageView(LEADS_PAGE);

  return (
    <TabScreen safeArea>
      <VStack flex={1} bg="$grey50">
        <Section flex={1} style={column} {...(isLarge ? wideCard : wholeScreen)}>
          <LeadsHeader searchState={searchState} onSearchStateChange={setSearchState} count={count} />
          <VStack style={reach}>
            <Leads searchState={searchState} />
          </VStack>
        </Section>
        {isLarge ? null : <CallTrackingButton />}
      </VStack>
    </TabScreen>
  );
}
