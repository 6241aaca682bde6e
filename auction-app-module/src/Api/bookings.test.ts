/*
 * Checks what a dealer learns when booking a car gets no answer in time. The first test runs the
 * booking through the mutation hook and watches the screen for the message; the second calls
 * `bookCar` directly and answers after it has given up. Fake timers stand in for the waiting, so
 * time passes only when a test moves it on.
 */
import { act, screen } from '@testing-library/react-native';
import { type FakeAnswer, fakeBackOffice, held } from '../../test/fakeBackOffice';
import { renderHookInAuctions } from '../../test/renderInAuctions';
import { getNetworkState } from '../Client/networkState';
import { useAuctionMutation } from '../Requests/useAuctionMutation';
import { beginSession } from '../Session/currentSession';
import { bookCar, type BookingRequest } from './bookings';

jest.mock('../Client/networkState');
// The alert's promise never settles, like an alert that nobody closes, so a booking without
// network stays waiting behind it.
jest.mock('../Client/showConnectionAlert', () => ({
  ...jest.requireActual('../Client/showConnectionAlert'),
  showConnectionAlert: jest.fn(() => new Promise(() => {})),
}));
jest.useFakeTimers();

const BOOKING = { document_ids: [1], payment_proof_ids: [2] } as BookingRequest;

test.each<[string, boolean, () => unknown, boolean]>([
  ['is told', true, () => {}, true],
  ['is not told to who has signed on since', true, () => beginSession('another'), false],
  ['is not told while an alert says that there is no network', false, () => {}, false],
])('that a booking got no answer %s', async (_, isConnected, meanwhile, isTold) => {
  jest.mocked(getNetworkState).mockResolvedValue({ isConnected, type: 'wifi' });
  // Never answers, which leaves the time limit as the only way for a sent request to end.
  fakeBackOffice({ 'api/auction/bookings': () => new Promise(() => {}) });
  const { result } = renderHookInAuctions(() => useAuctionMutation(() => bookCar(BOOKING, 7)));
  await act(async () => void result.current[0]());
  // Runs after the booking has begun, so signing on as another user happens while it is under way.
  await act(async () => void meanwhile());
  let hasTold = false;
  // Looks after every second and remembers a sighting, so a message that goes away again before
  // the 30 seconds are over still counts.
  for (let second = 0; second < 30; second += 1) {
    await act(async () => jest.advanceTimersByTimeAsync(1000));
    hasTold ||= screen.queryByText(/^No answer yet/) !== null;
  }
  expect(hasTold).toBe(isTold);
});

test('a booking that is answered after it was given up still tells that the car is booked', async () => {
  jest.mocked(getNetworkState).mockResolvedValue({ isConnected: true, type: 'wifi' });
  const { answer, release } = held<FakeAnswer>();
  fakeBackOffice({ 'api/auction/bookings': () => answer });
  const onLate = jest.fn();
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const outcome = expect(bookCar(BOOKING, 7, onLate)).rejects.toMatchObject({ kind: 'timeout' });
  // Goes past the 20 seconds that `bookCar` waits.
  await jest.advanceTimersByTimeAsync(25_000);
  await outcome;
  expect(onLate).not.toHaveBeenCalled();
  release({ body: { success: true } });
  // No time needs to pass; this lets the callbacks of the released answer run.
  await jest.advanceTimersByTimeAsync(0);
  expect(onLate).toHaveBeenCalledWith(BOOKING);
});
