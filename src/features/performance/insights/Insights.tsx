import { Box, HStack, Text, tokens } from '#/components/kit';
import { useWindowSizes } from '#/core/windowSize';
import type { PerformanceInsight } from '../performanceData';
import { InsightIcon } from './InsightIcon';
import { InsightsInfoSheet } from './InsightsInfoSheet';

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

interface InsightProps {
  insight: PerformanceInsight;
  listingId: string | null;
  isLast: boolean;
}

/** One ratio: a line of a list on phones, a box beside the next one in wider windows. */
function Insight({ insight, listingId, isLast }: InsightProps) {
  const isBox = useWindowSizes().width >= tokens.breakpoints.md;
  return (
    <HStack
      testID="performance-overview-insight"
      alignItems="center"
      gap="$3"
      borderColor="$grey100"
      {...(isBox ? box : { py: '$3', borderBottomWidth: isLast ? '$0' : '$1' })}
    >
      <InsightIcon slug={insight.slug} size={isBox ? 'xl' : 'md'} />
      <HStack
        flex={1}
        alignItems="center"
        justifyContent="space-between"
        columnGap="$2"
        $lg-flexDirection="column-reverse"
        $lg-alignItems="flex-start"
      >
        <Text flexShrink={1} color="$textLight800">
          {insight.name}
        </Text>
        <Text fontFamily="$heading" color="$textLight800" $md-fontSize={20}>
          {insight.value}
        </Text>
      </HStack>
      <InsightsInfoSheet insight={insight} listingId={listingId} />
    </HStack>
  );
}

const box = {
  flexBasis: '40%',
  flexGrow: 1,
  px: '$4',
  py: '$3',
  borderWidth: '$1',
  borderRadius: '$md',
} as const;
