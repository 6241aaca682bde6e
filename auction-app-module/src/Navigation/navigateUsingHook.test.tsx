import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AUCTION_SCREEN, OFFER_DETAIL, TABS, UPDATE_PREFERENCES } from '../Constants/RouteNames';
import { finishIn, navigateUsingHook } from './navigateUsingHook';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Empty = () => null;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="More" component={Empty} />
    <Tab.Screen name={AUCTION_SCREEN} component={Empty} />
  </Tab.Navigator>
);
const logout = 'the host’s routine';
const names = ['Home', TABS, OFFER_DETAIL, UPDATE_PREFERENCES, 'Picker'];

/** The open screens, each with what it was told; tabs show the one in front. */
function openScreens({ routes }: NavigationState | PartialState<NavigationState>): unknown[] {
  return routes.map(({ name, params, state }) => {
    const { logout: host, screen, ...told } = (params ?? {}) as Record<string, unknown>;
    expect(host).toBe(logout);
    const tab = state?.routes[state.index ?? 0];
    return tab ? [name, tab.name, tab.params] : [name, told];
  });
}

test.each<[string, [string, object?][], [string, object?], unknown[], typeof finishIn?]>([
  [
    'a picker answers the form that opened it',
    [['Home'], [UPDATE_PREFERENCES, { preference: 1 }], ['Picker']],
    [UPDATE_PREFERENCES, { data: ['Audi'] }],
    [
      ['Home', {}],
      [UPDATE_PREFERENCES, { preference: 1, data: ['Audi'] }],
    ],
  ],
  [
    'a new screen opens above the current one',
    [['Home'], ['Picker']],
    [OFFER_DETAIL, { id: 1 }],
    [
      ['Home', {}],
      ['Picker', {}],
      [OFFER_DETAIL, { id: 1 }],
    ],
  ],
  [
    'the auctions tab is returned to',
    [['Home'], [TABS, { screen: AUCTION_SCREEN, params: { tabIndex: 2 } }], [OFFER_DETAIL]],
    [AUCTION_SCREEN, { fresh: true }],
    [
      ['Home', {}],
      [TABS, AUCTION_SCREEN, { fresh: true }],
    ],
  ],
  [
    'the auctions tab opens in place of a screen that a push had opened',
    [['Home'], [OFFER_DETAIL]],
    [AUCTION_SCREEN],
    [
      ['Home', {}],
      [TABS, AUCTION_SCREEN, {}],
    ],
  ],
  [
    'a wizard that has ended returns to its opener',
    [['Home'], [OFFER_DETAIL, { id: 1 }], ['Picker']],
    [OFFER_DETAIL, { id: 2 }],
    [
      ['Home', {}],
      [OFFER_DETAIL, { id: 2 }],
    ],
    finishIn,
  ],
  [
    'a wizard that has ended makes room for a new screen',
    [['Home'], ['Picker']],
    [OFFER_DETAIL, { id: 1 }],
    [
      ['Home', {}],
      [OFFER_DETAIL, { id: 1 }],
    ],
    finishIn,
  ],
])('%s', async (_, open, [name, params], expected, go = navigateUsingHook) => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  await render(
    <NavigationContainer
      ref={navigation}
      initialState={{ routes: open.map(([route, told]) => ({ name: route, params: { logout, ...told } })) }}
    >
      <Stack.Navigator>
        {names.map(route => (
          <Stack.Screen
            key={route}
            name={route}
            component={route === TABS ? Tabs : Empty}
            initialParams={{ logout }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => go(navigation, name, params));
  expect(openScreens(navigation.getRootState()!)).toEqual(expected);
});
