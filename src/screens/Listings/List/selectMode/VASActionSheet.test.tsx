import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { beginSelecting, setSelectActive } from '#/features/listings';
import { createStore, renderWithProviders } from '#test/renderWithProviders';
import { VASActionSheet } from './VASActionSheet';

const Tabs = createBottomTabNavigator();

test("Android's back button ends the selection, and leaves the listings only without one", async () => {
  const store = createStore();
  const navigation = createNavigationContainerRef<ParamListBase>();
  renderWithProviders(
    <Tabs.Navigator>
      <Tabs.Screen name="Overview">{() => null}</Tabs.Screen>
      <Tabs.Screen name="Listings">
        {() => <VASActionSheet listings={[]} onCancel={() => store.dispatch(setSelectActive(false))} />}
      </Tabs.Screen>
    </Tabs.Navigator>,
    { store, navigation },
  );
  await act(async () => navigation.navigate('Listings'));
  await act(async () => store.dispatch(beginSelecting()));

  const places = [];
  for (let press = 1; press <= 2; press++) {
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    places.push([navigation.getCurrentRoute()!.name, store.getState().listingState.selectActive]);
  }
  expect(places).toEqual([
    ['Listings', false],
    ['Overview', false],
  ]);
});
