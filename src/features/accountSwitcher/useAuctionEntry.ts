import { triggerBannerClickedEvent } from 'auction-app-module';
import { type EventName, EVENTS, trackEvent } from '#/core/analytics';
import { getUserDetails } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { SCREENS, useRoutes } from '#/core/routes';
import { Site, useSite } from '#/core/site';
import { useAppDispatch } from '#/core/state/hooks';
import { ACCOUNT_TYPES, AUCTION_ACCOUNT_STATUS } from '#/core/vocabulary';
import {
  auctionSetupScreen,
  updateCurrentAccountType,
  useAuctionSignIn,
  useUserInfoAuctionProfile,
  useUserInfoLoading,
  useWithDetails,
} from '#/features/session';

/** The way from home to the auctions, or to the next step of an auction account that is not active yet. */
export function useAuctionEntry() {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const { siteExtension } = useSite();
  const signInToAuctions = useAuctionSignIn();
  const withDetails = useWithDetails();
  const isActive = useUserInfoAuctionProfile()?.status === AUCTION_ACCOUNT_STATUS.ACTIVE;
  const isReady = !useUserInfoLoading();

  const track = (event: EventName) => trackEvent(event, { page_section: EVENTS.PAGE_SECTION_AUCTIONS });

  const reportClick = async () => {
    if (siteExtension !== Site.Com) return;
    const user = (await getUserDetails())?.user_data;
    triggerBannerClickedEvent({ user_email: user?.email ?? '' });
  };

  // The banner signs in ahead. But that may have failed, and rental agents have no banner.
  const openAuctions = async () => {
    const isOpen = await signInToAuctions({ onlyIfMissing: true });
    // Meanwhile the dealer may have gone elsewhere, signed out, or got there by a second tap.
    if (isOpen && routes.isInFront()) routes.open('AuctionTabs');
  };

  return {
    isActive,
    /** False while the dealer's details are on their way: whoever has an auction account must not be led to open one. */
    isReady,
    /** Counts a press on one of the two entries. It never holds up what follows. */
    trackPress: (isBanner: boolean) => {
      reportClick().catch(reportAs(ExceptionContexts.GO_TO_SCREEN_EXCEPTION));
      if (isBanner) track('EVENT_NAME_AUCTION_BANNER');
      if (isActive) track('EVENT_NAME_AUCTION_SWITCHER');
    },
    onAuctionAccountFlow: () =>
      void withDetails(({ auctionStatus }) => {
        if (auctionStatus === AUCTION_ACCOUNT_STATUS.ACTIVE) {
          openAuctions().catch(reportAs(ExceptionContexts.GO_TO_SCREEN_EXCEPTION));
          return;
        }
        dispatch(updateCurrentAccountType(ACCOUNT_TYPES.AUCTION_ACCOUNT));
        routes.open(auctionSetupScreen(auctionStatus), { fromScreen: SCREENS.Overview });
      }),
  };
}
