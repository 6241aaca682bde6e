import { useState } from 'react';
import { Text } from '#/components/kit';
import { daysOf, type Period } from '#/core/format';
import { type TextKey, translate } from '#/core/texts';
import { useToday } from '#/core/utilities/useToday';
import { DaysFilter, DEFAULT_PERIOD, FiguresArea, Tabs } from '#/features/performance';
import { type LeaderboardData, useGetLeaderboardDataQuery } from './leaderboardData';
import { Table, type TableColumn } from './Table';

const rank: TableColumn = { title: 'title_rank', key: 'rank', space: 1 };
const leads: TableColumn = { title: 'title_leads', key: 'leads', space: 1 };

const boards: { title: TextKey; list: keyof LeaderboardData; header: TableColumn[] }[] = [
  {
    title: 'by_makes',
    list: 'by_make',
    header: [rank, { title: 'title_make', key: 'make', space: 2 }, leads],
  },
  {
    title: 'by_models',
    list: 'by_model',
    header: [rank, { title: 'title_model', key: 'model', space: 2 }, leads],
  },
  {
    title: 'by_listings',
    list: 'by_product_type',
    header: [
      { title: 'title_type', key: 'producttype', space: 2 },
      { title: 'title_count', key: 'count', space: 1 },
      leads,
    ],
  },
];

/** The leads of a period: by make, by model and by the type of listing. */
export function Leaderboard() {
  const [period, setPeriod] = useState<Period>(DEFAULT_PERIOD);
  const query = useGetLeaderboardDataQuery(period);
  const today = useToday();

  const noLeads = (
    <Text my="$20" px="$6" fontFamily="$heading" textAlign="center">
      {/* A line may end after a hyphen, which would tear a date apart. The invisible joiner holds it together. */}
      {translate('no_leads_in_last', daysOf(period, today)).replace(/-(?=\d)/g, '-\u2060')}
    </Text>
  );

  return (
    <>
      <DaysFilter period={period} onPress={setPeriod} reportType="leaderboard" />
      <FiguresArea query={query}>
        {data => (
          <Tabs
            tabs={boards.map(({ title, list, header }, index) => ({
              id: index + 1,
              title: translate(title),
              content: data[list].length ? <Table data={data[list]} header={header} /> : noLeads,
            }))}
          />
        )}
      </FiguresArea>
    </>
  );
}
