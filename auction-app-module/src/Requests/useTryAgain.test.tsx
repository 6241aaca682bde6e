import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { fakeRealtime } from '../../test/fakeRealtime';
import { renderInAuctions } from '../../test/renderInAuctions';
import { auctionNode } from '../Realtime/nodes';
import { useLive } from '../Realtime/useLive';
import { LoadFailure } from '../Widgets/LoadFailure';
import { ScreenFrame } from '../Widgets/ScreenFrame';
import { useAuctionQuery } from './useAuctionQuery';
import { useUserPages } from './useUserPages';

const Stack = createNativeStackNavigator();

const report = jest.fn<Promise<string>, []>();
const firstPage = jest.fn<Promise<{ rows: { id: number }[] }>, []>();

function Auction({ navigation }: { navigation: { navigate: (name: string) => void } }) {
  const parts = {
    report: useAuctionQuery(['report'], report).data,
    price: useLive(auctionNode(1)).value?.highest_bid,
    alerts: useUserPages(firstPage).rows.length || undefined,
  };
  return (
    <ScreenFrame>
      <Text testID="parts">{JSON.stringify(parts)}</Text>
      <Text onPress={() => navigation.navigate('Pictures')}>Pictures</Text>
      <LoadFailure />
    </ScreenFrame>
  );
}

const Pictures = ({ navigation }: { navigation: { goBack: () => void } }) => (
  <Text onPress={() => navigation.goBack()}>Back</Text>
);

const tellAppState = (state: AppStateStatus) =>
  act(() => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state)));

test.each<[string, () => Promise<unknown> | void]>([
  ['a retry', () => void fireEvent.press(screen.getByTestId('auction-retry'))],
  [
    'a return to the screen',
    async () => {
      fireEvent.press(screen.getByText('Pictures'));
      fireEvent.press(await screen.findByText('Back'));
    },
  ],
  [
    'a return to the app',
    () => {
      tellAppState('background');
      tellAppState('active');
    },
  ],
])('%s asks once more for all that has failed, and for nothing else', async (_, tryAgain) => {
  const database = fakeRealtime();
  jest.spyOn(AppState, 'addEventListener').mockClear();
  report.mockReset().mockRejectedValueOnce(new Error('Bad gateway')).mockResolvedValue('fine');
  firstPage
    .mockReset()
    .mockRejectedValueOnce(new Error('Bad gateway'))
    .mockResolvedValue({ rows: [{ id: 1 }] });
  renderInAuctions(
    <Stack.Navigator>
      <Stack.Screen name="Auction" component={Auction as never} />
      <Stack.Screen name="Pictures" component={Pictures as never} />
    </Stack.Navigator>,
  );
  await act(async () => database.refuse('auctions/1'));
  expect(screen.getByTestId('parts')).toHaveTextContent('{}');

  await tryAgain();
  await act(async () => {});
  act(() => database.write('auctions/1', { id: 1, highest_bid: 500 }));
  await waitFor(() =>
    expect(screen.getByTestId('parts')).toHaveTextContent('{"report":"fine","price":500,"alerts":1}'),
  );
  fireEvent.press(screen.getByTestId('auction-retry'));
  expect([report, firstPage].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
  expect(database.listened()).toEqual(['auctions/1']);
});
