import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { routeName } from '#/core/routes';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderWithProviders } from '#test/renderWithProviders';
import { UserInfoForm } from '.';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const RIGHTS = routeName('SelectUserPermission');

// On a phone the field keeps the focus while a button is pressed.
test('"Next" checks the address that is still being typed, and goes on with it once it is accepted', async () => {
  await signInDealer();
  const { calls } = fakeMarketplace();
  const navigation = createNavigationContainerRef<ParamListBase>();
  renderWithProviders(
    <Stack.Navigator>
      <Stack.Screen name="Form" component={UserInfoForm} />
      <Stack.Screen name={RIGHTS} component={Empty} />
    </Stack.Navigator>,
    { navigation },
  );
  const enter = async (email: string, found: boolean) => {
    fireEvent.changeText(screen.getAllByTestId('add-user-email-field').at(-1)!, email);
    fireEvent.press(screen.getByTestId('user-next-action-btn'));
    const asked = calls.length;
    await waitFor(() => expect(calls).toHaveLength(asked + 1));
    calls.at(-1)!.answer(200, { found });
  };

  await enter('nobody@sandbox.example', false);
  await waitFor(() => expect(screen.getByTestId('user-next-action-btn')).toBeEnabled());
  expect(navigation.getCurrentRoute()!.name).toBe('Form');

  await enter('new@sandbox.example', true);
  await waitFor(() => expect(navigation.getCurrentRoute()!.name).toBe(RIGHTS));
  expect(navigation.getCurrentRoute()!.params).toMatchObject({ employee: 'new@sandbox.example' });
});
