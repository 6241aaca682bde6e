/*
 * Checks that no car is booked while a second payment slip is still being fetched, and that the
 * right slips are sent afterwards. A small wizard joins the real useBooking, Payment and TotalBar,
 * while the picker, the storing and the booking call are mocked. The timers are fake, so each
 * press is followed by settle, which lets the sheets finish sliding before the next one.
 */
import { SLIDE_DURATION } from '@sellvane/platform/overlay/useSheetSlide';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Button } from 'react-native';
import { held } from '../../../test/fakeBackOffice';
import { renderInAuctions } from '../../../test/renderInAuctions';
import { bookCar } from '../../Api/bookings';
import { Payment } from './PaymentAttachmentPicker';
import { DELIVERY, PAYMENT } from './steps';
import { TotalBar } from './TotalBar';
import { useBooking } from './useBooking';

jest.mock('@sellvane/platform/device', () => ({ isIOS: true, isDrawnByBrowser: false }));
jest.mock('@sellvane/platform/pickers/pickedFiles', () => ({
  deletePick: async () => {},
  fileSize: async () => 1,
}));
jest.mock('expo-image-picker');
jest.mock('../../Api/bookings', () => ({ bookCar: jest.fn(async booking => booking) }));
jest.mock('../../Navigation/params', () => ({ useParams: () => ({}) }));
// A stored file gets the number in its name as its id: the slip "3" becomes 3 in
// payment_proof_ids. The rest of the helper stays real.
jest.mock('../../Uploads/FileUploadHelper', () => ({
  ...jest.requireActual('../../Uploads/FileUploadHelper'),
  storeFile: async ({ name }: { name: string }) => Number(name),
}));
jest.useFakeTimers();

const file = (name: string) => ({
  key: name,
  name,
  uri: name,
  isUploading: true,
  uploaded: false,
  error: false,
});

/**
 * Payment is mounted at its own step only, so going back takes the picker away in the middle of a
 * fetch, as the third case needs.
 */
function Wizard() {
  const booking = useBooking({ id: 9 });
  // Gives the second step its delivery, receiver and both sides of the card. The sides take the
  // ids 1 and 2, so the slips start at 3.
  const fillIn = () => {
    booking.change({ type: 'deliveryChosen', delivery: 'pick_up_delivery' });
    booking.change({ type: 'receiverTyped', field: 'name', text: 'Omar' });
    booking.change({ type: 'receiverTyped', field: 'email', text: 'omar@example.com' });
    booking.change({ type: 'receiverTyped', field: 'phone', text: '00971501234567' });
    booking.addSide('emiratesIdFront', file('1'), undefined);
    booking.addSide('emiratesIdBack', file('2'), undefined);
  };
  return (
    <>
      <Button testID="fill-in" title="Fill in" onPress={fillIn} />
      <Button testID="go-back" title="Go back" onPress={() => booking.goToStep(DELIVERY)} />
      {booking.step === PAYMENT && <Payment booking={booking} />}
      <TotalBar booking={booking} />
    </>
  );
}

/**
 * The async form also runs the promises that settle between the timers, which a plain advance
 * would leave waiting.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(3 * SLIDE_DURATION));
const press = async (testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
};

/** An iPhone closes its picker at once, and hands over what was picked when it has fetched it. */
async function pickSlip() {
  // The picker's answer has to be in place before Gallery is pressed, and stays open until
  // release. The caller gets a function that ends the fetch: with a name it hands over one file,
  // without one it hands over nothing.
  const { answer, release } = held<{ assets: object[] | null }>();
  jest.mocked(launchImageLibraryAsync).mockReturnValueOnce(answer as never);
  await press('payment-proof-pick');
  await press('picture-source-Gallery');
  return async (name?: string) => {
    release({ assets: name ? [{ uri: `file:///${name}`, fileName: name }] : null });
    await settle();
  };
}

const closeSheet = async () => {
  fireEvent(screen.getByTestId('overlay-backdrop', { includeHiddenElements: true }), 'responderRelease');
  await settle();
};

type HandOver = Awaited<ReturnType<typeof pickSlip>>;

// Each case has a name, a way to end the wait, and the slips that are then expected. The first
// slip, 3, is kept in all of them, and 4 joins it only when it is handed over. In the last case
// the fetch is never answered: leaving the step and coming back ends the wait.
test.each<[string, (handOver: HandOver) => Promise<void>, number[]]>([
  ['it is there', handOver => handOver('4'), [3, 4]],
  ['that has failed', handOver => handOver().then(closeSheet), [3]],
  ['the step is opened again', () => press('go-back').then(() => press('booking-proceed')), [3]],
])('no car is booked while an iPhone fetches a second slip, but once %s', async (_, end, slips) => {
  jest.mocked(bookCar).mockClear();
  renderInAuctions(<Wizard />);
  // The first press leads to the second step, which is then filled in, and the last one leads on
  // to the payment.
  for (const button of ['booking-proceed', 'fill-in', 'booking-proceed']) await press(button);
  const handOverFirst = await pickSlip();
  await handOverFirst('3');

  // This fetch is left open while the booking is tried. That press is not made up for when the
  // wait ends: it takes a new one to book.
  const handOver = await pickSlip();
  await press('booking-proceed');
  await end(handOver);
  expect(bookCar).not.toHaveBeenCalled();
  await press('booking-proceed');
  // Comparing the whole list of calls also proves that the car is booked once and not twice.
  expect(jest.mocked(bookCar).mock.calls.map(([sent]) => sent.payment_proof_ids)).toEqual([slips]);
});
