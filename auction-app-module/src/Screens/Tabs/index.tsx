/*
 * Builds the bottom tab bar of the auctions from one table of tabs. Each entry supplies the icon,
 * the screen and the analytics event, and its id leads to the label and the test ID. The bar's
 * height and side padding are worked out on every render from the tenant, the platform, the window
 * and the safe area. The logout callback arrives as a route param and is handed on to the last tab
 * alone.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { isAndroid, isWeb } from '@sellvane/platform/device';
import { freezeOnBlur, freezeWhileHidden } from '@sellvane/platform/navigation/FreezeWhileHidden';
import { tabButton } from '@sellvane/platform/navigation/tabButton';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { auctionListingEvent } from '../../Analytics/eventParams';
import { QJA_ALERTS_TAB, QJA_HOME, QJA_VIEW_BOOKINGS, QJA_VIEW_MORE_MENU } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { IC_ALERTS_TAB, IC_AUCTIONS, IC_MORE, IC_OFFERS_TAB } from '../../Assets/Images';
import { ConfigManager } from '../../Config/ConfigManager';
import { QUORRA_LB_TENANT } from '../../Config/tenants';
import { AUCTION_SCREEN, type TABS } from '../../Constants/RouteNames';
import { useCardRow } from '../../Helpers/window';
import { useParams } from '../../Navigation/params';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Icon } from '../../Widgets/Icon';
import { Auctions } from '../Auctions';
import { Bookings } from '../Bookings/Bookings';
import { SettingsScreen } from '../More/SettingsScreen';
import { Notification } from '../Notification';

const Tab = createBottomTabNavigator();

/**
 * The order here is the order in the bar. An id is more than a key: it picks the translation, and
 * 'auctions' and 'more' get special treatment in Tabs, so renaming one means changing those places
 * too.
 */
const tabs = [
  { id: 'auctions', icon: IC_AUCTIONS, screen: Auctions, event: QJA_HOME },
  { id: 'bookings', icon: IC_OFFERS_TAB, screen: Bookings, event: QJA_VIEW_BOOKINGS },
  { id: 'alerts', icon: IC_ALERTS_TAB, screen: Notification, event: QJA_ALERTS_TAB },
  { id: 'more', icon: IC_MORE, screen: SettingsScreen, event: QJA_VIEW_MORE_MENU },
] as const;

/** What icon and label need, above the phone's own bar. */
const LEAST_HEIGHT = 56;

/**
 * This is a wish, not the final height: Tabs raises it when the phone's own bar needs more. With a
 * bottom inset of 48 on Android, 56 + 48 = 104 beats 70; without an inset the 70 stands.
 */
function getBarHeight() {
  // The tenant is checked before the platform, so its height holds on all of them.
  if (ConfigManager.TENANT === QUORRA_LB_TENANT) return 60;
  return isAndroid || isWeb ? 70 : 90;
}

/** The shell of the auctions. */
export function Tabs() {
  // The press listeners are made anew with each render, so an event carries the user known at that
  // time.
  const user = useAuctionUser();
  const { logout } = useParams<typeof TABS>();
  const { bottom, left, right } = useSafeAreaInsets();
  // Lines the tabs up with the cards on wide windows: a window of 1000 and a row of 600 leave 200
  // on each side. On a narrow window this falls to 0, and the larger side inset takes over. One
  // value serves both sides, which keeps the tabs centred.
  const besideCards = (useWindowDimensions().width - useCardRow().rowWidth) / 2;

  return (
    <Tab.Navigator
      screenLayout={freezeWhileHidden}
      screenOptions={{
        headerShown: false,
        freezeOnBlur,
        tabBarButton: tabButton,
        tabBarStyle: {
          height: Math.max(getBarHeight(), LEAST_HEIGHT + bottom),
          paddingHorizontal: Math.max(besideCards, left, right),
          backgroundColor: Colors.white,
        },
        // As everywhere in the auctions, whose texts keep their size.
        tabBarAllowFontScaling: false,
        tabBarItemStyle: styles.item,
        tabBarLabelStyle: styles.label,
        tabBarLabelPosition: 'below-icon',
        tabBarActiveTintColor: Colors.primary,
        tabBarInactiveTintColor: Colors.tabInactiveColor,
      }}
    >
      {tabs.map(({ id, icon, screen, event }) => (
        <Tab.Screen
          key={id}
          // Only the auctions tab is ever navigated to, so only it needs a fixed name.
          name={id === 'auctions' ? AUCTION_SCREEN : translate(`TabBar.${id}`)}
          component={screen}
          initialParams={id === 'more' ? { logout } : undefined}
          listeners={{ tabPress: () => triggerEvent(event, auctionListingEvent(user, event)) }}
          options={{
            tabBarLabel: translate(`TabBar.${id}`),
            tabBarButtonTestID: `auction-bar-${id}`,
            // The navigator passes the active or the inactive tint, so the icon changes colour
            // together with its label.
            tabBarIcon: ({ color }) => <Icon img={icon} size={22} tintColor={color} />,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

/**
 * The item keeps its height and is centred even where the bar is taller, which is why it shares
 * the constant with the bar's lower limit.
 */
const styles = StyleSheet.create({
  item: { alignSelf: 'center', height: LEAST_HEIGHT },
  label: { fontFamily: FontFamily.regular, fontSize: FontSize.small, lineHeight: 18 },
});
