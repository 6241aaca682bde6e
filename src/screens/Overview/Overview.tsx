import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Box, type ScrollViewProps } from '#/components/kit';
import { TabScreen } from '#/components/TabScreen';
import { EVENTS, trackEvent } from '#/core/analytics';
import { isNewLeadsFeatureEnabled, useRemoteValue } from '#/core/remoteConfig';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { translate } from '#/core/texts';
import { AuctionBanner } from '#/features/accountSwitcher';
import { NotificationsPreferencesModal } from '#/features/notifications';
import { PerformanceOverview } from '#/features/performance';
import { useInAppRating } from '#/features/rating/useInAppRating';
import { useIsRentalAgentType, useMayBid } from '#/features/session';
import { AuctionHeader } from './AuctionHeader';
import { column } from './column';
import { PerformanceLeaderboard } from './leaderboard/PerformanceLeaderboard';
import { ListingSummary } from './summary/ListingSummary';

const page: ScrollViewProps = { stickyHeaderIndices: [0], bg: '$grey50' };

const trackPageView = () =>
  trackEvent('EVENT_NAME_PAGE_VIEW', {
    pagetype: EVENTS.PAGE_TYPE_HOME,
    pagegroup: EVENTS.PAGE_GROUP_OVERVIEW,
  });

/** The dealer's home. Each card loads, and fails, by itself. */
export function Overview() {
  const isRentalAgent = useIsRentalAgentType();
  const mayBid = useMayBid();
  const hasLeaderboard = useRemoteValue(isNewLeadsFeatureEnabled) === 'enabled';
  const { inAppRating } = useInAppRating();

  const checkRating = useEffectEvent(() => {
    inAppRating(false).catch(reportAs(ExceptionContexts.IN_APP_RATING_EXCEPTION));
  });
  useEffect(() => checkRating(), []);
  useFocusEffect(trackPageView);

  return (
    <TabScreen safeArea isScrollView scrollViewProps={page}>
      <AuctionHeader />
      <NotificationsPreferencesModal />
      <Box {...column} pb="$3" $md-p="$4" $md-pb="$6" $lg-px="$6">
        {mayBid && !isRentalAgent ? (
          <Box overflow="hidden" $md-mb="$3" $md-borderRadius="$md">
            <AuctionBanner />
          </Box>
        ) : null}
        <ListingSummary />
        {hasLeaderboard ? (
          <PerformanceLeaderboard />
        ) : (
          <PerformanceOverview title={translate('performance')} />
        )}
      </Box>
    </TabScreen>
  );
}
