import { useReturns } from '@sellvane/platform/navigation/useReturns';
import { useEffect } from 'react';
import { ErrorHandler } from '#/components/ErrorHandler';
import { VStack } from '#/components/kit';
import { Section } from '#/components/Section';
import { TabScreen } from '#/components/TabScreen';
import { useAppDispatch } from '#/core/state/hooks';
import { useListColumn, useListReach } from '#/core/styles/useListColumn';
import { useIsLargeLayout } from '#/core/windowSize';
import { resetLeadsState, useLeadsFilterCountSelector } from '#/features/leads/leadState';
import { LEADS_PAGE, usePageView } from '../usePageView';
import { CallTrackingButton } from './CallTrackingButton';
import { Leads } from './Leads';
import { LeadsHeader } from './LeadsHeader';
import { useLeadsSearchState } from './useLeadsSearchState';

const wideCard = { my: '$2' } as const;
/**
 * No card, only a column. The button stands at the edge of the screen, not of the column. With a colour on it, Android would
 * not scroll the list by its margins, which reach beyond.
 */
const wholeScreen = {
  position: 'static',
  bg: undefined,
  p: '$0',
  mt: '$0',
  borderRadius: '$none',
  shadow: '0',
} as const;

/** Who has asked about the dealer's cars: the third tab. */
export function LeadsScreen() {
  const isLarge = useIsLargeLayout();
  const column = useListColumn();
  const reach = useListReach();
  const count = useLeadsFilterCountSelector();
  const [searchState, setSearchState] = useLeadsSearchState();
  const returns = useReturns();
  const dispatch = useAppDispatch();
  usePageView(LEADS_PAGE);

  useEffect(() => () => void dispatch(resetLeadsState()), [dispatch]);

  return (
    <TabScreen safeArea>
      <VStack flex={1} bg="$grey50">
        <Section flex={1} style={column} {...(isLarge ? wideCard : wholeScreen)}>
          <LeadsHeader searchState={searchState} onSearchStateChange={setSearchState} count={count} />
          <ErrorHandler visit={returns} search={searchState}>
            <VStack style={reach}>
              <Leads searchState={searchState} />
            </VStack>
            {isLarge ? null : <CallTrackingButton />}
          </ErrorHandler>
        </Section>
      </VStack>
    </TabScreen>
  );
}
