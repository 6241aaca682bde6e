import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openImageLibrary, type PickedFile } from '@sellvane/platform/pickers';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { send } from '#/core/client';
import { routeName } from '#/core/routes';
import { renderWithProviders } from '#test/renderWithProviders';
import { VerifyTradeLicenseScreen } from '.';
import { UploadDocument } from './UploadDocument';

jest.mock('@sellvane/platform/pickers', () => ({
  ...jest.requireActual('@sellvane/platform/pickers'),
  openImageLibrary: jest.fn(),
}));

jest.mock('expo-document-picker');
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('#/core/client', () => ({ ...jest.requireActual('#/core/client'), send: jest.fn() }));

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

function start() {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<ParamListBase>();
  renderWithProviders(
    <Stack.Navigator>
      <Stack.Screen name="Documents" component={Empty} />
      <Stack.Screen name="Provide" component={Provide} />
      <Stack.Screen name={VERIFY} component={VerifyTradeLicenseScreen} />
    </Stack.Navigator>,
    { navigation },
  );
  return navigation;
}

async function openPicker(navigation: ReturnType<typeof start>, row: string) {
  await act(async () => navigation.navigate('Provide'));
  fireEvent.press(screen.getByTestId('document-pick'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByTestId(row));
}

test.each([
  ['leads on to its check', false, VERIFY],
  ['calls nobody back who has left meanwhile', true, 'Documents'],
])('a picked document %s', async (_, isLeft, end) => {
  let pick!: (file: PickedFile) => void;
  jest.mocked(openImageLibrary).mockReturnValue(new Promise(resolve => (pick = resolve)));
  const navigation = start();
  await openPicker(navigation, 'image-picker-library');
  if (isLeft) await act(async () => navigation.goBack());

  await act(async () => pick({ uri: 'file:///license.jpg', name: 'license.jpg' }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigation.getCurrentRoute()!.name).toBe(end);
});

// As Android copies it, and as iOS tells of it.
test.each([
  ['file:///cache/DocumentPicker/0b6f3c7e.', 'application/pdf'],
  ['file:///cache/DocumentPicker/0B6F3C7E.', 'application/octet-stream'],
])('a PDF whose name has no ending is shown and sent as one (%s, %s)', async (uri, mimeType) => {
  const assets = [{ uri, name: 'Trade licence No. 12', mimeType, lastModified: 0 }];
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets });
  jest.mocked(send).mockResolvedValue({});
  await openPicker(start(), 'image-picker-document');
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(screen.UNSAFE_getByType('Pdf' as never).props.source).toEqual({ uri });
  const append = jest.spyOn(FormData.prototype, 'append');
  fireEvent.press(screen.getByTestId('document-continue'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  const sent = { name: 'TL.pdf', type: 'application/pdf' };
  expect(append).toHaveBeenCalledWith('document', expect.objectContaining(sent));
});
