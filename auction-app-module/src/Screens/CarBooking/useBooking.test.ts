/*
 * Runs the useBooking hook with uploads, the booking request and the deletion of files replaced by
 * mocks. The first test walks to the payment step, asks for the booking while one proof is still
 * uploading, and then plays what may happen meanwhile. The second follows which picked files are
 * deleted, and when.
 */
import { deletePick } from '@sellvane/platform/pickers/pickedFiles';
import { act } from '@testing-library/react-native';
import { renderHookInAuctions } from '../../../test/renderInAuctions';
import { bookCar } from '../../Api/bookings';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { storeFile } from '../../Uploads/FileUploadHelper';
import type { UploadFile } from '../../Uploads/UploadFile';
import { type StepProps, useBooking } from './useBooking';

jest.mock('../../Navigation/params', () => ({ useParams: () => ({}) }));
// bookCar answers with the booking it was given, so the hook takes its success path and the ids
// sent can be read from the mock's calls.
jest.mock('../../Api/bookings', () => ({
  ...jest.requireActual('../../Api/bookings'),
  bookCar: jest.fn(async booking => booking),
}));
// Returns undefined until a test gives it a behaviour. That has to come before a file is added,
// since the hook calls then on the result.
jest.mock('../../Uploads/FileUploadHelper', () => ({ storeFile: jest.fn() }));
jest.mock('@sellvane/platform/pickers/pickedFiles', () => ({ deletePick: jest.fn(async () => {}) }));

const file = (key: string): UploadFile => ({
  key,
  name: key,
  uri: key,
  isUploading: true,
  uploaded: false,
  error: false,
});

type Booking = StepProps['booking'];

/**
 * Filled in by storeFile once the upload of 'slow' starts. The two functions below look ends and
 * fails up when called, because the table is built before that upload's promise exists.
 */
const slow = { ends: () => {}, fails: () => {} };
const uploadEnds = () => slow.ends();
const uploadFails = () => slow.fails();
const proceed = (booking: Booking) => booking.proceed();
const openPicker = (booking: Booking) => booking.pickProofs(true);

// Each row holds the end of the test's name, the actions in order, and the proof ids of each
// booking expected. Id 1 is the quick proof and 2 the slow one: [[1, 2]] is one booking with both,
// [] is none.
it.each<[string, ((booking: Booking) => void)[], number[][]]>([
  ['is sent once with both', [proceed, uploadEnds], [[1, 2]]],
  ['is called off when that fails', [uploadFails], []],
  ['is called off when that is removed', [booking => booking.removeProof(file('slow')), uploadEnds], []],
  ['is called off when the step is left', [booking => booking.goToStep(2), uploadEnds], []],
  [
    'is called off when the picker is opened',
    [openPicker, booking => booking.pickProofs(false), uploadEnds],
    [],
  ],
])('a booking asked for while a second proof is on its way %s', async (_, meanwhile, sent) => {
  // The rows share one mock, so calls left from an earlier row would be counted here.
  jest.mocked(bookCar).mockClear();
  jest.mocked(storeFile).mockImplementation(async ({ key }) => {
    if (key !== 'slow') return 1;
    return new Promise((resolve, reject) => Object.assign(slow, { ends: () => resolve(2), fails: reject }));
  });
  const loadAuction = jest.fn(async () => 'the auction below');
  const { result } = renderHookInAuctions(() => {
    useAuctionQuery(['light', 7], loadAuction);
    return useBooking({ id: 9 });
  });
  // Reads result.current anew for each action, so that it works with the form and step of the
  // latest render.
  const step = (action: (booking: Booking) => void) => act(async () => action(result.current));

  await step(({ proceed, change, addSide }) => {
    proceed();
    change({ type: 'deliveryChosen', delivery: 'pick_up_delivery' });
    change({ type: 'receiverTyped', field: 'name', text: 'Omar' });
    change({ type: 'receiverTyped', field: 'email', text: 'omar@example.com' });
    change({ type: 'receiverTyped', field: 'phone', text: '00971501234567' });
    addSide('emiratesIdFront', file('front'), undefined);
    addSide('emiratesIdBack', file('back'), undefined);
  });
  // Gets from delivery to payment only because the step before has stored both sides of the
  // identity card: two document ids are required.
  await step(({ proceed }) => proceed());
  await step(({ addProofs }) => addProofs([file('quick'), file('slow')]));
  await step(({ proceed }) => proceed());
  expect(result.current.isSubmitting).toBe(true);

  for (const action of meanwhile) await step(action);
  expect(jest.mocked(bookCar).mock.calls.map(([booking]) => booking.payment_proof_ids)).toEqual(sent);
  expect(result.current.isSubmitting).toBe(false);
  expect(result.current.delay).toBe(meanwhile.includes(uploadFails) ? 'proofLost' : undefined);
  // One load when the hook is mounted, and one more for a booking made, which invalidates the
  // auction queries.
  expect(loadAuction).toHaveBeenCalledTimes(1 + sent.length);
  await step(openPicker);
  expect(result.current.delay).toBeUndefined();
});

it('leaves no copy of the papers on the phone', async () => {
  jest.mocked(deletePick).mockClear();
  jest.mocked(storeFile).mockResolvedValue(1);
  const { result, unmount } = renderHookInAuctions(() => useBooking({ id: 9 }));
  await act(async () => {
    result.current.addSide('emiratesIdFront', file('front'), undefined);
    result.current.addProofs([file('proof'), file('wrong proof')]);
  });
  await act(async () => result.current.removeProof(file('wrong proof')));
  expect(jest.mocked(deletePick).mock.calls).toEqual([['wrong proof']]);
  // On unmounting, the files still in the form are deleted, the card's sides before the proofs.
  // The wrong proof has left the form and is not deleted twice.
  await act(async () => unmount());
  expect(jest.mocked(deletePick).mock.calls).toEqual([['wrong proof'], ['front'], ['proof']]);
});
