/*
 * Runs the whole booking screen against a fake back office: an answer without an offer or without
 * fees, no user, an offer with gaps, and the ways back. The mocked route names offer 9, which is
 * the one that the fake answers for. Tests that walk through the steps start with openBooking,
 * which pushes the screen onto a real native stack, so that there is a screen to return to.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, Button } from 'react-native';
import { fakeBackOffice } from '../../../test/fakeBackOffice';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { CarBooking } from '.';

jest.mock('../../Navigation/params', () => ({ useParams: () => ({ auctionWonOfferId: '9' }) }));

/**
 * A name and a price of null are gaps on purpose: null must not reach the screen as text, and must
 * count as 0 in the total.
 */
const line = (id: number, service_type: string) => ({
  id,
  name: null,
  price: null,
  booking_service: { service_type },
});
const answerWith = (offer: object | null) =>
  fakeBackOffice({ 'api/auction/offers/9': () => ({ body: { offer } }) });

it.each([
  ['no offer', null, 'Oops something went wrong!'],
  ['an offer without fees', { id: 9 }, 'No Service Expense Added'],
])('tells of an answer with %s', async (_, offer, text) => {
  answerWith(offer);
  renderInAuctions(<CarBooking />);
  await screen.findByText(text);
});

// getByText does not wait, so the message has to be there at the first render.
it('does not wait for ever when the sign-on has failed', () => {
  renderInAuctions(<CarBooking />, { user: null });
  screen.getByText('Oops something went wrong!');
});

const Stack = createNativeStackNavigator();
const Auction = () => {
  const navigation = useNavigation();
  return (
    <Button testID="auction" title="Book" onPress={() => navigation.dispatch(StackActions.push('booking'))} />
  );
};

async function openBooking() {
  renderInAuctions(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="auction" component={Auction} />
      <Stack.Screen name="booking" component={CarBooking} />
    </Stack.Navigator>,
  );
  fireEvent.press(screen.getByTestId('auction'));
  await screen.findByTestId('booking-page-1');
}

it('draws an offer that is full of gaps', async () => {
  answerWith({
    id: 9,
    inventory: null,
    booking_expenses: [line(1, 'fixed'), null, line(2, 'door_step_delivery')],
  });
  await openBooking();
  expect(screen.getByTestId('booking-total')).toHaveTextContent('AED 0');
  // The texts are checked before each press. That covers the first step, the second step as it
  // opens, and the second step with pick-up chosen. The last press opens the door-step card, whose
  // field is looked up after the loop.
  for (const id of ['booking-step-2', 'booking-pick_up_delivery', 'booking-door_step_delivery']) {
    expect(screen.queryByText(/null|undefined|NaN|false/)).toBeNull();
    fireEvent.press(screen.getByTestId(id));
  }
  screen.getByText('Delivery Location');
});

it('goes one step back however the bidder goes back, and leaves from the first', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  answerWith({ id: 9, booking_expenses: [line(1, 'fixed'), line(2, 'pick_up_delivery')] });
  await openBooking();
  const pressArrow = () => fireEvent.press(screen.getByTestId('auction-back'));
  // There is no hardware button to press here, so the handlers that were registered with
  // BackHandler are called directly.
  const pressAndroidsButton = () => listen.mock.calls.forEach(([, press]) => (press as () => unknown)());
  const swipeOnIPhone = () => {
    // The native stack marks a screen that may not be swiped away with preventNativeDismiss, and
    // reports a swipe that was held back through onNativeDismissCancelled.
    const [held] = screen.UNSAFE_root.findAll(({ props }) => props.preventNativeDismiss);
    held!.props.onNativeDismissCancelled({ nativeEvent: { dismissCount: 1 } });
  };
  // Each round starts on the first page and has to end there, so the next way back is tried from
  // the same place.
  for (const goBack of [pressArrow, pressAndroidsButton, swipeOnIPhone]) {
    fireEvent.press(screen.getByTestId('booking-step-2'));
    await screen.findByTestId('booking-page-2');
    await act(async () => goBack());
    await screen.findByTestId('booking-page-1');
  }
  await act(async () => pressArrow());
  expect(screen.queryByTestId('car-booking')).toBeNull();
});
