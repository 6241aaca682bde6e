import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { auctionListingEvent } from '../../Analytics/eventParams';
import { QJA_HOME, QJA_LIVE, QJA_NEGOTIATIONS, QJA_UPCOMING } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { ConfigManager } from '../../Config/ConfigManager';
import { INFORMATION_BOTTOM_SHEET, TAB_LIVE, TAB_UPCOMING } from '../../Constants/Constants';
import { type AUCTION_SCREEN, OFFER_DETAIL } from '../../Constants/RouteNames';
import { withCount } from '../../Helpers/texts';
import { goBack, navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { useParams } from '../../Navigation/params';
import { useIsSignedOn } from '../../Session/hooks';
import { CustomBottomSheet } from '../../Sheets/CustomBottomSheet';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CustomTabs } from '../../Widgets/CustomTabs';
import { MainHeader } from '../../Widgets/MainHeader';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { AllAuctions } from './AllAuctions';
import { checkNotificationQueue } from './checkNotificationQueue';
import { NegotiationsTab } from './NegotiationsTab';

const PAGE_EVENTS = [QJA_LIVE, QJA_UPCOMING, QJA_NEGOTIATIONS];

/** The home of the auctions: live, upcoming and negotiated ones, side by side. */
export function Auctions() {
  const navigation = useNavigation();
  const user = useAuctionUser();
  const { tabIndex } = useParams<typeof AUCTION_SCREEN>();
  const [index, setIndex] = useState<number>();
  const [liveCount, setLiveCount] = useState<number | undefined>(0);
  const [upcomingCount, setUpcomingCount] = useState<number | undefined>(0);
  const [negotiationsCount, setNegotiationsCount] = useState<number | undefined>(0);
  const [isExplainingStar, setExplainingStar] = useState(false);

  // The home may open before the sign-on has ended. It is counted once that is over, with the user's id.
  const isSignedOn = useIsSignedOn();
  const track = useEffectEvent((event: string) => triggerEvent(event, auctionListingEvent(user, event)));
  useEffect(() => {
    if (isSignedOn) track(QJA_HOME);
  }, [isSignedOn]);
  useEffect(() => {
    if (isSignedOn && index !== undefined) track(PAGE_EVENTS[index]!);
  }, [isSignedOn, index]);

  const arrive = useEffectEvent(async () => {
    const pending = await checkNotificationQueue();
    if (pending) navigateUsingHook(navigation, OFFER_DETAIL, pending);
  });
  useEffect(() => void arrive(), []);

  const onIndexChanged = (page: number) => {
    setIndex(page);
    // An opener's wish holds once, not at every return to the home.
    if (tabIndex !== undefined) navigation.dispatch(CommonActions.setParams({ tabIndex: undefined }));
  };

  const leave = () => {
    const exit = user && ConfigManager.getExitRoute(Boolean(user.auction_user_profile?.classified));
    // Also where the exit does not lie below, the auctions go off the stack, and their listeners with them.
    if (exit) navigation.dispatch(StackActions.popTo(exit));
    else goBack(navigation);
  };

  const explainStar = () => setExplainingStar(true);

  return (
    <ScreenFrame isLive isWide testID="auctions-home" edges={[]} background={Colors.calenderEmptyColor}>
      <MainHeader showBackIcon onPressBack={leave} />
      <CustomTabs
        routesObject={[
          { key: 'Live', title: withCount(translate('HomeScreen.live'), liveCount) },
          { key: 'Upcoming', title: withCount(translate('HomeScreen.upcomingTitle'), upcomingCount) },
          {
            key: 'Negotiations',
            title: withCount(translate('HomeScreen.negotiationsTitle'), negotiationsCount),
          },
        ]}
        sceneObject={{
          Live: (
            <AllAuctions
              tabStatus={TAB_LIVE}
              index={0}
              setListingCount={setLiveCount}
              onStarPress={explainStar}
            />
          ),
          Upcoming: (
            <AllAuctions
              tabStatus={TAB_UPCOMING}
              index={1}
              setListingCount={setUpcomingCount}
              onStarPress={explainStar}
            />
          ),
          Negotiations: <NegotiationsTab setListingCount={setNegotiationsCount} />,
        }}
        selectedIndex={tabIndex ?? index}
        onIndexChanged={onIndexChanged}
      />
      <CustomBottomSheet
        type={INFORMATION_BOTTOM_SHEET}
        open={isExplainingStar}
        onClose={() => setExplainingStar(false)}
      />
    </ScreenFrame>
  );
}
