/*
 * Shows the bidder's alerts page by page and opens the screen that a tapped one is about. A tap
 * marks the row as read, lets findAlertTarget work out the target, with a single read of the
 * auction where one is named, and then navigates. Since that read can take a while, a later tap or
 * a change of screen in between decides whether the navigation still happens.
 */
import { useNavigation } from '@react-navigation/native';
import { useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { QJA_TAP_ALERT } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { getUserNotifications } from '../../Api/users';
import { IC_NO_NOTIFICATIONS } from '../../Assets/Images';
import { ConfigManager } from '../../Config/ConfigManager';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { auctionNode } from '../../Realtime/nodes';
import { readOnce } from '../../Realtime/readOnce';
import type { AuctionNotification } from '../../Records/AuctionNotification';
import { useUserPages } from '../../Requests/useUserPages';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { MainHeader } from '../../Widgets/MainHeader';
import { NoResults } from '../../Widgets/NoResults';
import { PagedList } from '../../Widgets/PagedList';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { findAlertTarget } from './findAlertTarget';
import { NotificationComponent } from './NotificationComponent';
import { NotificationShimmer } from './NotificationShimmer';

/** The Alerts tab. */
export function Notification() {
  const navigation = useNavigation();
  const userId = useAuctionUser()?.id;
  // A user who is not active gets an empty page without a request.
  const { changeRows, ...alerts } = useUserPages<AuctionNotification>(async ({ isActive }, page) =>
    isActive ? getUserNotifications(page) : { rows: [] },
  );

  // Shared by all taps, so that a newer one overtakes an older one that is still waiting for its
  // auction.
  const newest = useNewestOnly();
  const open = async (alert: AuctionNotification) => {
    triggerEvent(QJA_TAP_ALERT, { userId });
    // Done before the wait, so the row answers the tap at once, and it stays marked even if no
    // screen is opened afterwards.
    changeRows(rows => rows.map(row => (row.id === alert.id ? { ...row, is_read: true } : row)));
    // A failed read does not end up here: findAlertTarget turns it into a target without auction
    // details, so a silent database delays the opening but does not prevent it.
    const target = await newest(() => findAlertTarget(alert, id => readOnce(auctionNode(id))));
    // Meanwhile the bidder may have gone elsewhere.
    if (navigation.isFocused()) navigateUsingHook<string>(navigation, target.name, target.params);
  };

  return (
    <ScreenFrame isWide testID="auction-alerts" edges={[]}>
      <MainHeader showBackIcon />
      <PagedList
        {...alerts}
        renderItem={({ item }) => (
          <NotificationComponent alert={item} onPress={() => open(item).catch(ConfigManager.report)} />
        )}
        loader={<NotificationShimmer />}
        empty={
          <NoResults
            imageResource={IC_NO_NOTIFICATIONS}
            subTitle={translate('Common.noDataFoundAlerts')}
            color={Colors.white}
          />
        }
      />
    </ScreenFrame>
  );
}
