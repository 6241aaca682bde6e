import type { WonOffer } from '../../Records/Booking';
import { asStored, type UploadFile } from '../../Uploads/UploadFile';
import { changeForm, EMPTY_FORM, type FormChange } from './bookingForm';
import { canBeBooked } from './expenses';
import { bookingOf, totalOf } from './rules';
import { changeStep } from './steps';

const line = (id: number, service_type: string, price: number) => ({
  id,
  price,
  booking_service: { service_type },
});
const [fee, passing, polish, toDubai, pickUp] = [
  line(1, 'fixed', 800),
  line(2, 'additional', 150.1),
  line(3, 'additional', 350.2),
  line(4, 'door_step_delivery', 300),
  line(5, 'pick_up_delivery', 50),
];
const offer: WonOffer = {
  id: 9,
  final_amount: 60_000,
  booking_expenses: [fee, passing, polish, toDubai, pickUp],
};

const formAfter = (...changes: FormChange[]) => changes.reduce(changeForm, EMPTY_FORM);
const tick = (service: typeof fee): FormChange => ({ type: 'serviceToggled', service });
const type = (field: 'name' | 'email' | 'phone', text: string): FormChange => ({
  type: 'receiverTyped',
  field,
  text,
});
const doorStep: FormChange = { type: 'deliveryChosen', delivery: 'door_step_delivery' };
const selfPickUp: FormChange = { type: 'deliveryChosen', delivery: 'pick_up_delivery' };
const city: FormChange = { type: 'cityChosen', city: toDubai };
const typed: FormChange = { type: 'addressTyped', text: 'Villa 7' };
const file = (key: string): UploadFile => ({
  key,
  name: key,
  uri: key,
  isUploading: true,
  uploaded: false,
  error: false,
});
const stored = (key: string, id: number): FormChange => ({
  type: 'fileStored',
  file: asStored(file(key), id),
});

it.each<[string, Partial<WonOffer>, FormChange[], number, number[]]>([
  [
    'services with fils, in the order ticked',
    {},
    [tick(polish), tick(passing), selfPickUp],
    61_350.3,
    [1, 3, 2, 5],
  ],
  ['a service ticked twice', {}, [tick(passing), tick(polish), tick(passing)], 61_150.2, [1, 3]],
  ['door-step delivery before a city', {}, [selfPickUp, doorStep], 60_800, [1]],
  ['a change of mind and back', {}, [doorStep, city, selfPickUp, doorStep], 61_100, [1, 4]],
  ['a pick-up that the offer lacks', { booking_expenses: [fee, toDubai] }, [city, selfPickUp], 60_800, [1]],
  ['an offer without an amount', { final_amount: undefined }, [], 800, [1]],
])('charges %s', (_, differences, changes, amount, booking_expense_ids) => {
  const [changed, form] = [{ ...offer, ...differences }, formAfter(...changes)];
  expect(totalOf(changed, form)).toBe(amount);
  expect(bookingOf(changed, form)).toMatchObject({ amount, booking_expense_ids });
});

it('cannot book without a fixed fee, or without any delivery', () => {
  const lists = [[fee, toDubai], [fee, pickUp], [fee, passing], [toDubai, pickUp], undefined];
  expect(lists.map(booking_expenses => canBeBooked({ id: 9, booking_expenses }))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

describe('the address of a pin', () => {
  const [here, there, centre] = [1, 2, 3].map(latitude => ({ latitude, longitude: 55 }));
  const pin = (point = here!): FormChange => ({ type: 'pinned', pin: point });
  const found = (point = here!, address = `Street ${point.latitude}`): FormChange => ({
    type: 'placeFound',
    pin: point,
    address,
    centre,
  });
  const confirmed: FormChange = { type: 'deliveryConfirmed' };
  const to = (name: string): FormChange => ({ type: 'cityChosen', city: { id: name.length, name } });

  it.each<[string, FormChange[], string, number | '']>([
    ['goes with it when another city is chosen', [pin(), found(), confirmed, to('dubai')], '', ''],
    ['stays without it once corrected', [pin(), found(), typed, to('dubai')], 'Villa 7', ''],
    [
      'stays with it in the city that is chosen last',
      [to('Sharjah'), pin(), found(here, 'Street 1, Dubai, UAE'), to('dubai')],
      'Street 1, Dubai, UAE',
      1,
    ],
    [
      'goes with it where it names both cities',
      [to('Al Ain'), pin(), found(here, 'Street 1, Al Ain, Abu Dhabi'), to('Abu Dhabi')],
      '',
      '',
    ],
    ['does not outlast it', [pin(), found(), pin(there)], '', 2],
    ['stays when the same city is chosen again', [pin(), found(), city], 'Street 1', 1],
    ['replaces what was typed before', [typed, pin(), found()], 'Street 1', 1],
    ['leaves what was typed while it was looked up', [pin(), typed, found()], 'Villa 7', 1],
    ['is dropped when a newer pin was set', [pin(), pin(there), found(there), found()], 'Street 2', 2],
    ['comes too late for a step that was left', [typed, pin(), confirmed, found()], 'Villa 7', 1],
    ['stays corrected when the map is left untouched', [pin(), found(), typed, pin(centre)], 'Villa 7', 1],
  ])('%s', (_, changes, receiver_address, latitude) => {
    expect(bookingOf(offer, formAfter(doorStep, city, ...changes))).toMatchObject({
      receiver_address,
      latitude,
    });
  });
});

it('keeps proofs in the order picked, however their uploads end', () => {
  const form = formAfter(
    { type: 'proofsPicked', files: ['a', 'b', 'c'].map(file) },
    { type: 'proofsPicked', files: [file('d')] },
    stored('d', 1),
    { type: 'fileDropped', file: file('b') },
    stored('a', 2),
  );
  expect(form.proofs.map(({ key }) => key)).toEqual(['a', 'c', 'd']);
  expect(bookingOf(offer, form).payment_proof_ids).toEqual([2, 1]);
});

const complete: FormChange[] = [
  selfPickUp,
  type('name', 'Omar'),
  type('email', 'omar@example.com'),
  type('phone', '00971501234567'),
  { type: 'sidePicked', side: 'emiratesIdFront', file: file('front') },
  { type: 'sidePicked', side: 'emiratesIdBack', file: file('back') },
  stored('front', 1),
  stored('back', 2),
];
const LEAVING = ['qja_proceed_to_pay', 'qja_delivery_option'];

it.each<[number, number, string, FormChange[], number, string[]]>([
  [1, 3, 'all is filled in', complete, 1, []],
  [1, 1, 'nothing is ticked', [], 1, ['qja_proceed_to_delivery']],
  [1, 2, 'a service is ticked', [tick(passing)], 2, ['qja_proceed_to_delivery', 'qja_tap_service']],
  [2, 3, 'all is filled in', complete, 3, LEAVING],
  [2, 3, 'a side is still on its way', complete.slice(0, -1), 2, []],
  [2, 3, 'no delivery is chosen', complete.slice(1), 2, []],
  [2, 3, 'the door step has no address', [...complete, doorStep, city], 2, []],
  [2, 3, 'the door step has no city', [...complete, doorStep, typed], 2, []],
  [2, 3, 'the name is a blank', [...complete, type('name', ' ')], 2, []],
  [2, 3, 'the e-mail is malformed', [...complete, type('email', 'omar@example')], 2, LEAVING],
  [2, 3, 'the phone is in Arabic figures', [...complete, type('phone', '٠٠٩٧١٥٠١٢٣٤٥٦٧')], 3, LEAVING],
  [3, 1, 'nothing is filled in', [], 1, []],
])('from step %d to %d when %s', (step, target, _, changes, next, events) => {
  expect(changeStep(step, target, formAfter(...changes))).toMatchObject({ step: next, events });
});
