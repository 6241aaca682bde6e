import { Box } from '#/components/kit';
import type { PerformanceInsight } from '../performanceData';
import { Insight } from './Insight';

export function Insights({
  insights,
  listingId,
}: {
  insights: PerformanceInsight[];
  listingId: string | null;
}) {
  return (
    <Box mb="$4" $md-flexDirection="row" $md-flexWrap="wrap" $md-gap="$3">
      {insights.map((insight, index) => (
        <Insight
          key={insight.slug}
          insight={insight}
          listingId={listingId}
          isLast={index === insights.length - 1}
        />
      ))}
    </Box>
  );
}
