import { isWeb } from '@sellvane/platform/device';
import { translate } from '#/core/texts';
import { PerformanceOverview } from '#/features/performance';
import { useIsRentalAgentType } from '#/features/session';
import { ComingSoon } from '../ComingSoon';
import { Leaderboard } from './Leaderboard';
import { TabViewComponents } from './TabViewComponents';

const graphStyle = isWeb ? { svgGraphHeight: 450, maxHeight: 340 } : undefined;

/** The card of two pages: how the listings do, and where their leads come from. */
export function PerformanceLeaderboard() {
  const isRentalAgent = useIsRentalAgentType();
  const title = translate('listing_performance');
  return (
    <TabViewComponents
      routes={[
        {
          key: 'first',
          title,
          content: isRentalAgent ? (
            <ComingSoon />
          ) : (
            <PerformanceOverview title={title} isTabView graphStyle={graphStyle} />
          ),
        },
        {
          key: 'second',
          title: translate('leads_breakdown'),
          content: isRentalAgent ? <ComingSoon /> : <Leaderboard />,
        },
      ]}
      isEmpty={isRentalAgent}
    />
  );
}
