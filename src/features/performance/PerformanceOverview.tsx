/*
 * Shows how an account or a single listing performed in a chosen period. The period is the one
 * piece of state: the filter sets it, the query fetches by it, and the chart takes its range from
 * it. Totals, chart and insights come from the same answer and appear together once it is there.
 */
import { useState } from 'react';
import { Heading, VStack } from '#/components/kit';
import { useOnScreenRefresh } from '#/components/ScreenContextProvider';
import { Section } from '#/components/Section';
import type { Period } from '#/core/format';
import { useAppDispatch } from '#/core/state/hooks';
import { fetchDealerDetails } from '#/features/session';
import type { GraphStyle } from './chart/Graph';
import { Insights } from './insights/Insights';
import { FiguresArea, Metrics } from './Metrics';
import { useGetPerformanceDataQuery } from './performanceData';
import { DaysFilter } from './period/DaysFilter';
import { DEFAULT_PERIOD } from './period/periods';

interface PerformanceOverviewProps {
  title: string;
  /** Without one it shows the whole account. */
  listingId?: string | null;
  /** As a page of a tab view it has no heading and no card of its own. */
  isTabView?: boolean;
  graphStyle?: GraphStyle;
}

/** Views, clicks and leads of a period: their totals, their days, and what they say. */
export function PerformanceOverview({
  title,
  listingId = null,
  isTabView,
  graphStyle,
}: PerformanceOverviewProps) {
  const dispatch = useAppDispatch();
  // Lives in this component only, so each new mount starts from the default period.
  const [period, setPeriod] = useState<Period>(DEFAULT_PERIOD);
  const query = useGetPerformanceDataQuery({ id: listingId, period });

  // A refresh here fetches the dealer's details, and is skipped while the figures are still
  // loading.
  useOnScreenRefresh(() => {
    if (!query.isLoading) void dispatch(fetchDealerDetails());
  });

  // Built once for both forms, so that the tab page and the card cannot drift apart.
  const column = (
    <VStack testID="performance-overview-widget-inner">
      {isTabView ? null : (
        <Heading variant="title" color="$grey1000">
          {title}
        </Heading>
      )}
      <DaysFilter period={period} onPress={setPeriod} listingId={listingId} reportType="performance" />
      <FiguresArea query={query}>
        {({ aggregations, insights }) => (
          <>
            <Metrics days={aggregations} period={period} listingId={listingId} graphStyle={graphStyle} />
            <Insights insights={insights} listingId={listingId} />
          </>
        )}
      </FiguresArea>
    </VStack>
  );
  // The bare column, without the card. The card's minimum height of 580 limits how far it shrinks
  // while a loader 300 high stands in for the figures.
  if (isTabView) return column;
  return (
    <Section testID="performance-overview-widget" minHeight={580}>
      {column}
    </Section>
  );
}
