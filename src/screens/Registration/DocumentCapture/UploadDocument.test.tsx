import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openImageLibrary, type PickResult } from '@sellvane/platform/pickers';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { routeName } from '#/core/routes';
import { renderWithProviders } from '#test/renderWithProviders';
import { UploadDocument } from './UploadDocument';

jest.mock('@sellvane/platform/pickers', () => ({
  ...jest.requireActual('@sellvane/platform/pickers'),
  openImageLibrary: jest.fn(),
}));

const Stack = createNativeStackNavigator();
const Empty = () => null;
const Provide = () => (
  <UploadDocument
    document="trade_license"
    documentType="TL"
    nextScreen="VerifyTradeLicenseScreen"
    image={null}
  />
);
const VERIFY = routeName('VerifyTradeLicenseScreen');

test.each([
  ['leads on to its check', false, VERIFY],
  ['calls nobody back who has left meanwhile', true, 'Documents'],
])('a picked document %s', async (_, isLeft, end) => {
  jest.useFakeTimers();
  let pick!: (result: PickResult) => void;
  jest.mocked(openImageLibrary).mockReturnValue(new Promise(resolve => (pick = resolve)));
  const navigation = createNavigationContainerRef<ParamListBase>();
  renderWithProviders(
    <Stack.Navigator>
      <Stack.Screen name="Documents" component={Empty} />
      <Stack.Screen name="Provide" component={Provide} />
      <Stack.Screen name={VERIFY} component={Empty} />
    </Stack.Navigator>,
    { navigation },
  );
  await act(async () => navigation.navigate('Provide'));
  fireEvent.press(screen.getByTestId('document-pick'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByTestId('image-picker-library'));
  if (isLeft) await act(async () => navigation.goBack());

  await act(async () => pick({ cancelled: false, uri: 'file:///license.jpg' }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigation.getCurrentRoute()!.name).toBe(end);
});
