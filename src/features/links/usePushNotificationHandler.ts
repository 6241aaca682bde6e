import { NavigationContainerRefContext } from '@react-navigation/native';
import { closeLayers } from '@sellvane/platform/overlay/layers';
import { use } from 'react';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { routeName, type ScreenKey, screenOfLink, useRoutes } from '#/core/routes';
import type { PushTap } from '#/core/services/push';
import { useAppStore } from '#/core/state/hooks';
import {
  AGENT_ACCOUNT_TYPE,
  AUCTION_ACCOUNT_STATUS,
  DefaultLeadsScreenParams,
  DefaultListingScreenParams,
} from '#/core/vocabulary';
import { setIsAutoAgent, useAuctionSignIn } from '#/features/session';
import { deeplinkparser, getListingDetailsParams, getListingsParams } from './deeplinks';
import { auctionScreenOf, getAuctionRecord, getDeepLink } from './pushTap';

const screenNameOf = (link: string) => deeplinkparser(link).getScreenName().toLowerCase();

/** Opens what a link or a tapped notification names, wherever the app stands. What the account lacks stays shut. */
export function usePushNotificationHandler() {
  const routes = useRoutes();
  const navigation = use(NavigationContainerRefContext);
  const store = useAppStore();
  const signInToAuctions = useAuctionSignIn();

  // Read when they are needed: a tap comes long after the drawing that has installed its handler.
  const session = () => store.getState().authState;
  const accounts = () => session().userInfo?.info.accounts;
  const isInStack = (screen: ScreenKey) =>
    navigation?.getRootState()?.routes.some(({ name }) => name === routeName(screen));

  /** Whether the dealer's tabs are there. A dealer whose stack begins with the auctions is taken home first. */
  const reachHome = () => {
    if (isInStack('HomeNavigation')) return true;
    if (!accounts()?.is_active_auto_agent || isInStack('HibernatedUserScreen')) return false;
    if (!session().currentAccount.agent_user_id) store.dispatch(setIsAutoAgent(true));
    routes.resetTo('HomeNavigation');
    return true;
  };

  const navigateToScreenFromDeeplink = async (link: string) => {
    const screen = screenOfLink(screenNameOf(link));
    if (!screen || (screen === 'LeadsScreen' && session().agentType === AGENT_ACCOUNT_TYPE.RENTAL)) return;
    await closeLayers();
    if (!reachHome()) return;
    const everyListing = DefaultListingScreenParams();
    switch (screen) {
      case 'ListingsScreen':
        return routes.goToTab(screen, getListingsParams(everyListing, link));
      case 'LeadsScreen':
        return routes.goToTab(screen, DefaultLeadsScreenParams());
      case 'ListingDetails':
        // An ad that was begun stays open below it: on the way to the list it would have to be given up.
        if (!isInStack('Webview')) routes.goToTab('ListingsScreen', everyListing);
        return routes.open(screen, getListingDetailsParams(link));
      case 'Account':
        return routes.goToTab(screen);
      default:
        return routes.open(screen);
    }
  };

  const openAuctions = async (record: unknown) => {
    if (!(await signInToAuctions({ onlyIfMissing: true }))) return;
    const target = record ? auctionScreenOf(record) : undefined;
    const hasAuctions = accounts()?.auction_profile?.status === AUCTION_ACCOUNT_STATUS.ACTIVE;
    if (!(record ? target : hasAuctions)) return;

    await closeLayers();
    if (target) routes.open(target.screen, target.params);
    else if (isInStack('AuctionTabs')) routes.answerOpener('AuctionTabs');
    else routes.open('AuctionTabs');
  };

  const redirectHandler = (tap: PushTap) => {
    const link = getDeepLink(tap);
    const record = getAuctionRecord(tap);
    if (record || screenNameOf(link) === 'auctiontabs') {
      openAuctions(record).catch(reportAs(ExceptionContexts.GET_USER_DETAILS_AUCTION_NOTIFICATION));
    } else {
      void navigateToScreenFromDeeplink(link);
    }
  };

  return { redirectHandler, navigateToScreenFromDeeplink };
}
