/*
 * Turns the daily figures into three boxes with a total each, and a chart for the chosen one.
 * `FiguresArea` comes first in the flow: it calls its children only with loaded figures, so
 * `Metrics` never has to deal with missing ones. `Metrics` then builds the tabs, and `Tabs` keeps
 * track of which is selected.
 */
import type { ReactNode } from 'react';
import { ClicksIcon } from '#/components/icons/ClicksIcon';
import { ImpressionsIcon } from '#/components/icons/ImpressionsIcon';
import { LeadsIcon } from '#/components/icons/LeadsIcon';
import { Center } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { trackEvent } from '#/core/analytics';
import { formatNumber, type Period, rangeOf } from '#/core/format';
import { translate } from '#/core/texts';
import { useToday } from '#/core/utilities/useToday';
import { TabSections } from '#/core/vocabulary';
import { Graph, type GraphStyle } from './chart/Graph';
import { type DailyFigures, pageOf } from './performanceData';
import { Tabs } from './Tabs';
import type { FiguresQuery } from './useFiguresQuery';

/**
 * The order here is the order of the boxes, and the first is selected at the start. `as const`
 * keeps each `figure` a literal, so that `day[figure]` below is checked against the fields of a
 * day.
 */
const metrics = [
  {
    title: TabSections.Impressions,
    figure: 'views',
    Picture: ImpressionsIcon,
    event: 'EVENT_NAME_IMPRESSIONS_BOX',
  },
  {
    title: TabSections.Clicks,
    figure: 'clicks',
    Picture: ClicksIcon,
    event: 'EVENT_NAME_CLICKS_BOX',
  },
  {
    title: TabSections.Leads,
    figure: 'leads',
    Picture: LeadsIcon,
    event: 'EVENT_NAME_LEADS_BOX',
  },
] as const;

interface MetricsProps {
  days: DailyFigures[];
  period: Period;
  /**
   * Used only for the tracked event; it does not filter `days`.
   */
  listingId: string | null;
  graphStyle?: GraphStyle;
}

/** The three totals, and the chart of the one that is chosen. */
export function Metrics({ days, period, listingId, graphStyle }: MetricsProps) {
  // Worked out once, so all three charts span the same dates.
  const range = rangeOf(period, useToday());
  const tabs = metrics.map(({ title, figure, Picture, event }, index) => {
    // The total is the sum of these points: views of 3, 0 and 4 give 7, and no days give 0.
    const points = days.map(day => ({ date: day.date, value: day[figure] }));
    return {
      id: index + 1,
      title: translate(title),
      icon: <Picture />,
      count: formatNumber(points.reduce((total, { value }) => total + value, 0)),
      headerClickCallback: () => trackEvent(event, pageOf(listingId)),
      content: <Graph data={points} period={range} graphStyle={graphStyle} />,
    };
  });
  return <Tabs tabs={tabs} />;
}

interface FiguresAreaProps<Figures> {
  query: FiguresQuery<Figures>;
  children: (figures: Figures) => ReactNode;
}

/** The figures of the chosen period. Those that could not be loaded are never shown as zeros. */
export function FiguresArea<Figures>({ query, children }: FiguresAreaProps<Figures>) {
  // Asked before `isLoading`, so figures at hand stay on show during a reload or after a failed
  // one.
  if (query.data) return children(query.data);
  return <Center h={300}>{query.isLoading ? <Loader /> : <LoadFailure />}</Center>;
}
