import {
  BottomTabBar,
  type BottomTabBarProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { isIOS } from '@sellvane/platform/device';
import { isRTL } from '@sellvane/platform/mirror';
import { freezeOnBlur } from '@sellvane/platform/navigation/FreezeWhileHidden';
import { tabButton } from '@sellvane/platform/navigation/tabButton';
import { useNewStart } from '@sellvane/platform/navigation/useNewStart';
import { kindOf } from '@sellvane/platform/requests/RequestError';
import type { ComponentType } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '#/components/Icon';
import { colorToken, useColorMode } from '#/components/kit';
import { type EventName, trackEvent } from '#/core/analytics';
import { endsSession, useApiErrorHandler } from '#/core/requests';
import { routeName, SCREENS, type TabKey } from '#/core/routes';
import { resetNotificationDetails } from '#/core/state/commonState';
import { useAppDispatch } from '#/core/state/hooks';
import { type TextKey, translate } from '#/core/texts';
import { forgetCalls } from '#/features/callTracking/calltrackingState';
import { BottomTabContainer } from '#/features/credits/BottomTabContainer';
import { fetchDealerDetails, useIsRentalAgentType } from '#/features/session';
import { CreditSummaryHost } from './creditHosts';
import * as families from './families';
import { screenLayout } from './screenLayout';

const Tabs = createBottomTabNavigator();

interface TabDescriptor {
  label: TextKey;
  icon: IconName;
  component: ComponentType;
  closesAlert: boolean;
  event: EventName;
  eventParams: Record<string, string>;
}

const tabs: Record<TabKey, TabDescriptor> = {
  Overview: {
    label: 'overview',
    icon: 'dashboard',
    component: families.overview('Overview'),
    closesAlert: false,
    event: 'EVENT_NAME_OVERVIEW_CLICK',
    eventParams: { pagetype: 'home', pagegroup: 'overview', page_section: 'overview' },
  },
  ListingsScreen: {
    label: 'listings',
    icon: 'directions-car',
    component: families.listings('ListingScreen'),
    closesAlert: true,
    event: 'EVENT_NAME_LISTINGS_CLICK',
    eventParams: { pagetype: 'listings_page', pagegroup: 'my_listings', page_section: 'listings' },
  },
  LeadsScreen: {
    label: 'leads',
    icon: 'people',
    component: families.leads('LeadsScreen'),
    closesAlert: true,
    event: 'EVENT_NAME_LEADS_CLICK',
    eventParams: { pagetype: 'leads_page', pagegroup: 'leads', page_section: 'leads' },
  },
  Account: {
    label: 'account',
    icon: 'account-circle',
    component: families.account('Account'),
    closesAlert: true,
    event: 'EVENT_NAME_ACCOUNT_CLICK',
    eventParams: { pagetype: 'my_account', pagegroup: 'account_settings', page_section: 'my_account' },
  },
};

/** The dealer's home. Rental agents get no leads. */
export function MainTabNavigator() {
  const isDark = useColorMode() === 'dark';
  const insets = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  // Four labels share the width: in large text they grow as far as they fit. iOS shows the one that is held down.
  const growth = isIOS ? 1 : Math.min(Math.max(fontScale, 1), 1.25);
  const dispatch = useAppDispatch();
  const isRentalAgent = useIsRentalAgentType();
  const { handleError } = useApiErrorHandler();

  useNewStart(async () => {
    // Lists that are there renew themselves. The calls are kept without theirs.
    dispatch(forgetCalls());
    const answer = await dispatch(fetchDealerDetails());
    if (!fetchDealerDetails.rejected.match(answer)) return true;
    if (endsSession(answer.error)) handleError(answer.error);
    return kindOf(answer.error) !== 'blocker';
  });

  const press = ({ closesAlert, event, eventParams }: TabDescriptor) => {
    if (closesAlert) dispatch(resetNotificationDetails());
    trackEvent(event, eventParams);
  };

  return (
    <Tabs.Navigator
      tabBar={bar => <TabBarWithCredits {...bar} />}
      screenLayout={screenLayout}
      screenOptions={{
        headerShown: false,
        freezeOnBlur,
        sceneStyle: { backgroundColor: colorToken(isDark ? '$textDark400' : '$singletons50') },
        tabBarButton: tabButton,
        tabBarStyle: {
          height: (isRTL ? 64 : 60) + 18 * (growth - 1) + insets.bottom,
          backgroundColor: colorToken(isDark ? '$textLight400' : '$singletons50'),
        },
        // 6 above and 12 below, with the 5 that the button has of its own.
        tabBarItemStyle: { paddingTop: 1, paddingBottom: 7 },
        tabBarIconStyle: { height: 24 },
        tabBarAllowFontScaling: false,
        tabBarLabelStyle: { fontSize: 12 * growth, fontFamily: 'InterRegular' },
        tabBarLabelPosition: 'below-icon',
        tabBarActiveTintColor: colorToken('$primary500'),
        tabBarInactiveTintColor: colorToken('$textLight400'),
      }}
    >
      {(Object.entries(tabs) as [TabKey, TabDescriptor][])
        .filter(([screen]) => !(isRentalAgent && screen === 'LeadsScreen'))
        .map(([screen, tab]) => (
          <Tabs.Screen
            key={screen}
            name={routeName(screen)}
            component={tab.component}
            listeners={{ tabPress: () => press(tab) }}
            options={{
              tabBarLabel: translate(tab.label),
              tabBarButtonTestID: `tab-${SCREENS[screen]}`,
              tabBarIcon: ({ focused }) => (
                <Icon name={tab.icon} size="lg" color={focused ? '$primary500' : '$textLight500'} />
              ),
            }}
          />
        ))}
    </Tabs.Navigator>
  );
}

/** The Account tab shows the credits itself. */
function TabBarWithCredits(bar: BottomTabBarProps) {
  const { routes, index } = bar.state;
  return (
    <>
      {routes[index]?.name === routeName('Account') ? null : <BottomTabContainer />}
      <BottomTabBar {...bar} />
      <CreditSummaryHost />
    </>
  );
}
