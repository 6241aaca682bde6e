/*
 * Taps alerts in a small navigator whose targets are plain texts, and checks which of them opens
 * while the realtime database gives no answer.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fakeBackOffice } from '../../../test/fakeBackOffice';
import { fakeRealtime } from '../../../test/fakeRealtime';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { NEGOTIATIONS_DETATL_SCREEN, OFFER_DETAIL } from '../../Constants/RouteNames';
import { Notification } from '.';

jest.mock('../../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));

const Stack = createNativeStackNavigator();

// The ids in taps are pressed in turn without waiting. With [1, 2] the first alert is still held
// up by the read of auction 90 when the second is tapped. A negotiation needs no read, so it
// opens, and the auction must not come up over it.
test.each([
  ['opens its auction all the same', [1], 'The auction'],
  ['keeps no other alert waiting', [1, 2], 'The negotiation'],
])('an alert that is tapped while the database is silent %s', async (_, taps, opened) => {
  fakeRealtime();
  const notifications = [
    { id: 1, source_type: 'Auction', payload: { data: { auction_id: 90 } } },
    { id: 2, source_type: 'Negotiation', payload: { data: { id: 73 } } },
  ];
  fakeBackOffice({ '': () => ({ body: { notifications } }) });
  renderInAuctions(
    <Stack.Navigator>
      <Stack.Screen name="Alerts" component={Notification} />
      <Stack.Screen name={OFFER_DETAIL}>{() => <Text>The auction</Text>}</Stack.Screen>
      <Stack.Screen name={NEGOTIATIONS_DETATL_SCREEN}>{() => <Text>The negotiation</Text>}</Stack.Screen>
    </Stack.Navigator>,
  );
  await screen.findByTestId('auction-alert-1');
  for (const id of taps) fireEvent.press(screen.getByTestId(`auction-alert-${id}`));
  // Longer than the default second of findByText, to leave time for the unanswered read to be
  // given up.
  await screen.findByText(opened, {}, { timeout: 3000 });
});
