import { auctionDetailPageEvents } from '../Analytics/carEventParams';
import type { BuyingPreference } from '../Records/BuyingPreference';
import { getFormattedAmount } from './amounts';
import { formatDate, getRelativeTimeForNotification } from './dates';
import { managePreference } from './managePreference';
import { getCarFeatures, getCarInformation } from './report';

const audi = {
  id: 1,
  opening_offer: 50_000,
  inventory: {
    inventoriable: {
      reference_number: 'CAR-1',
      model_year: 2020,
      make: { select_value: 'Audi' },
      assembly: { name: 'GCC Specs' },
    },
  },
};
const makes = (...names: string[]) => ({
  car_preferences: names.map(select_value => ({ make: { id: 1, select_value } })),
});

test.each<[string, Partial<BuyingPreference>[], boolean]>([
  ['no preference', [], false],
  ['one that sets nothing', [{ min_price: 1, max_price: 2_000_000, car_preferences: [] }], false],
  ['all makes, whatever is listed', [{ is_all_mmv: true, ...makes('Ford') }], true],
  [
    'all makes of other specs',
    [{ is_all_mmv: true, assemblies: [{ id: 1, name: 'American Specs' }] }],
    false,
  ],
  ['its make at the upper price', [{ ...makes('BMW', 'Audi'), min_price: 1, max_price: 50_000 }], true],
  ['its make just under its price', [{ ...makes('Audi'), min_price: 1, max_price: 49_999 }], false],
  ['a miss, then a match', [makes('Ford'), { min_year: 2020, max_year: 2021 }], true],
  [
    'a mileage that the car does not tell',
    [{ ...makes('Audi'), min_mileage: 1, max_mileage: 90_000 }],
    false,
  ],
  ['a narrowed range with one bound', [{ min_year: 2018 }], false],
])('an Audi is preferred or not by %s', (_, wishes, expected) => {
  expect(
    managePreference(
      audi,
      wishes.map(wish => ({ id: 1, ...wish })),
    ),
  ).toBe(expected);
});

test.each([
  [undefined, 'AED', 'AED 0'],
  [999, 'AED', 'AED 999'],
  ['2000000', 'AED', 'AED 2,000,000'],
  [1234.5678, 'AED', 'AED 1,234.5678'],
  [1300, undefined, '1,300'],
])('the amount %s in %s reads %s', (amount, code, expected) => {
  expect(getFormattedAmount(amount, code)).toBe(expected);
});

test.each([
  ['2024-02-10T23:59', '2024-02-11T00:01', 'Yesterday', 'Last Saturday at 11:59 PM'],
  ['2024-02-11T09:05', '2024-02-17T20:00', 'Sunday', 'Sunday at 9:05 AM'],
  ['2024-02-05T10:00', '2024-02-18T10:00', 'Mon, 05 Feb', '02/05/2024'],
  ['soon', '2024-02-18T10:00', '', ''],
  [undefined, '2024-02-18T10:00', '', ''],
])('%s, read at %s, is the day "%s" and the alert time "%s"', (date, readAt, day, time) => {
  const now = new Date(readAt).getTime();
  expect([formatDate(date, now), getRelativeTimeForNotification(date, now)]).toEqual([day, time]);
});

test('a report lists what is to be shown: features in their ranks, details only with both answers', () => {
  const checkpoints = ['Petrol', 'N/A', 'Available', '', 'Available'].map((answer, id) => ({
    id,
    answer,
    answer_tld: id === 1 ? 'لا' : '',
    display_order: 1,
  }));
  checkpoints.push({ id: 5, answer: 'Available', answer_tld: 'نعم', display_order: 0 });
  const sections = [
    { slug: 'car_specs', checkpoints },
    { slug: 'basic_details', checkpoints },
    { slug: 'car_specs' },
  ];
  expect(getCarFeatures(sections).map(({ id, value }) => [id, value])).toEqual([
    [2, 1],
    [4, 1],
    [1, 2],
    [0, 'Petrol'],
  ]);
  expect(getCarInformation(sections).map(({ id }) => id)).toEqual([1]);
});

test('an event of the detail screen carries the fields of its kind and no others', () => {
  const common = (event_Name: string) => ({
    screen: 'Auction Car Detail',
    screen_Section: 'Auction Car Detail',
    appSections: 'Gallery',
    source: 'mobile',
    action: 'tap',
    user_id: 7,
    car_reference: 'CAR-1',
    event_Name,
  });
  const paramsOf = (name: string) =>
    auctionDetailPageEvents({ id: 7, groups: [] }, audi, name, 500, 'Gallery');
  expect(paramsOf('qja_zoom_img')).toStrictEqual(common('qja_zoom_img'));
  expect(paramsOf('qja_confirm_offer')).toStrictEqual({
    ...common('qja_confirm_offer'),
    button_Action: 'Confirm Offer',
    bid_amount: 500,
    car_model_year: 2020,
    make_model_variant: '2020 Audi',
  });
});
