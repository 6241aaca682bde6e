import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle } from 'react';
import { routeName, type ScreenKey } from '#/core/routes';
import { renderWithProviders } from '#test/renderWithProviders';
import { usePushNotificationHandler } from './usePushNotificationHandler';

type Handler = ReturnType<typeof usePushNotificationHandler>;

const Stack = createNativeStackNavigator();
const Empty = () => null;

function Root({ first, ref }: { first: ScreenKey; ref: Ref<Handler> }) {
  const handler = usePushNotificationHandler();
  useImperativeHandle(ref, () => handler);
  return (
    <Stack.Navigator>
      {[first, 'HomeNavigation' as const].map(screen => (
        <Stack.Screen key={screen} name={routeName(screen)} component={Empty} />
      ))}
    </Stack.Navigator>
  );
}

test.each([
  ['AuctionTabs', true, { name: 'Home', params: { screen: 'Account' } }],
  ['AuctionTabs', false, { name: 'AUCTION/Tabs' }],
  ['HibernatedUserScreen', true, { name: routeName('HibernatedUserScreen') }],
] as const)(
  'from %s, with an active dealer account: %s, a link to a tab ends on %j',
  async (first, isDealer, route) => {
    const navigation = createNavigationContainerRef<ParamListBase>();
    const handler = createRef<Handler>();
    renderWithProviders(<Root first={first} ref={handler} />, {
      navigation,
      auth: { userInfo: { info: { accounts: { is_active_auto_agent: isDealer } } } },
    });

    await act(() => handler.current!.navigateToScreenFromDeeplink('ziredoded://account'));
    expect(navigation.getRootState()?.routes).toMatchObject([route]);
  },
);
