import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { updateDetailsModalState } from '#/core/state/detailModalState';
import { renderWithProviders } from '#test/renderWithProviders';
import { DetailModal, type DetailModalPageProps } from './DetailModal';

jest.mock('@sellvane/platform/navigation/lazyScreen', () => ({ lazyScreen: () => MockPage }));

function MockPage({ listing_uuid, closeModal }: DetailModalPageProps & { listing_uuid: string }) {
  return <Text onPress={closeModal}>{listing_uuid}</Text>;
}

const Stack = createNativeStackNavigator();
const Below = () => null;

async function open() {
  const navigation = createNavigationContainerRef<ParamListBase>();
  const { store } = renderWithProviders(
    <>
      <Stack.Navigator>
        <Stack.Screen name="Listings" component={Below} />
        <Stack.Screen name="Login" component={Below} />
      </Stack.Navigator>
      <DetailModal />
    </>,
    { navigation },
  );
  await act(async () => {
    store.dispatch(
      updateDetailsModalState({
        showModal: true,
        position: 'center',
        childComponent: 'ListingDetails',
        childrenProps: { listing_uuid: 'a-1' },
      }),
    );
  });
  return navigation;
}

const isOpen = () => screen.queryByTestId('detail-modal') !== null;

test('a page in the modal has its parameters and can close itself', async () => {
  await open();
  await fireEvent.press(screen.getByText('a-1'));
  expect(isOpen()).toBe(false);
});

test('the modal goes once another screen comes up below it, and only then', async () => {
  const navigation = await open();
  await act(async () => navigation.setParams({ filters: [] }));
  expect(isOpen()).toBe(true);
  await act(async () => navigation.resetRoot({ routes: [{ name: 'Login' }] }));
  expect(isOpen()).toBe(false);
});
