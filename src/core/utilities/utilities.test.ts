/*
 * Pins the behaviour of the shared helpers, mostly with tables in which a row gives input and
 * expected result. The tests are independent except for the last one, whose checks build on each
 * other through the stored announcement record and a faked clock.
 */
import { getLeadsAnnouncementInfo, saveLeadsAnnouncementInfo } from '#/core/storage';
import {
  changeQueryParam,
  checkLeadsModalAlreadyDisplayedInMonth,
  checkPermission,
  deepEqual,
  generateUrlWithParams,
  getChartDomain,
  getISOWeekInMonth,
  getSpinPhotographyPayload,
  isValidEmail,
} from '.';

// The last test fakes the clock anew on each check, so the real one is put back here.
afterEach(() => jest.useRealTimers());

// '*' grants anything; other names must match whole, so a longer permission does not grant its own
// prefix.
test.each([
  [['*'], 'anything', true],
  [[], 'dealer-view-listings-and-leads', false],
  [['dealer-view-listings-and-leads'], 'dealer-view-listings-and-leads', true],
  [['dealer-view-listings-and-leads'], 'dealer-view-listings', false],
])('%p grant %s: %p', (permissions, codename, granted) => {
  expect(checkPermission(permissions, codename)).toBe(granted);
});

// Parameters come first and keep their place when the address overrides them, hence from_date
// leads and page ends the query. A '+' is read as a space and written as %20, and of a repeated
// name the last value stays.
test.each([
  [
    '/credits/?page=2&from_date=2024-05-01+00%3A00%3A00.000',
    { from_date: '2024-04-01 00:00:00.000', include_listing_info: true },
    '/credits/?from_date=2024-05-01%2000%3A00%3A00.000&include_listing_info=true&page=2',
  ],
  ['/credits/', {}, '/credits/?'],
  ['/credits/?flag&a=1?2&a=é', {}, '/credits/?flag=&a=%C3%A9'],
])('%s with %p', (address, params, expected) => {
  expect(generateUrlWithParams(address, params)).toBe(expected);
});

// The name is found in any case but written as the caller spells it. It must follow '?' or '&', so
// ximwidth is left alone and a new parameter is appended.
test.each([
  ['/a.jpg?imwidth=300&impolicy=x', '/a.jpg?imwidth=96&impolicy=x'],
  ['/a.jpg?x=1&IMWIDTH=300', '/a.jpg?x=1&imwidth=96'],
  ['/a.jpg?ximwidth=3', '/a.jpg?ximwidth=3&imwidth=96'],
  ['/a.jpg', '/a.jpg?imwidth=96'],
  ['', ''],
  [undefined, ''],
])('the width of %s', (address, expected) => {
  expect(changeQueryParam(address, 'imwidth', '96')).toBe(expected);
});

// From 10 to 20 both ends move out by half the span, 5. From 0 to 1000 only the upper end moves,
// as the axis does not go below zero.
test.each([
  [0, 1000, [0, 1500]],
  [10, 20, [5, 25]],
  [7, 7, [7, 7]],
  [3, 50, [0, 72]],
  [0, 1, [0, 1]],
  [4, 5, [4, 5]],
])('the axis of %i to %i', (lowest, highest, expected) => {
  expect(getChartDomain(lowest, highest)).toEqual(expected);
});

test('e-mail addresses', () => {
  const good = ['sales@alnoor-cars.example', ' a.b+c@mail.alnoor.ae '];
  const bad = ['sales', 'sales@alnoor', '@alnoor.ae', 'a b@alnoor.ae', 'a@b@alnoor.ae', 'a@alnoor..ae'];
  // One comparison covers both lists: a rejected good address or an accepted bad one changes the
  // result. The padded address comes back untrimmed, since the check does not alter its input.
  expect([...good, ...bad].filter(isValidEmail)).toEqual(good);
});

test('records are compared by what they hold', () => {
  expect(deepEqual({ a: [1, { b: null }] }, { a: [1, { b: null }] })).toBe(true);
  // Both records have one key and both lookups give undefined, so only a check of the key names
  // tells them apart.
  expect(deepEqual({ a: undefined }, { b: undefined })).toBe(false);
  expect(deepEqual([], {})).toBe(false);
});

describe('the body of a photography booking', () => {
  // Key, English name and shown text differ on purpose, so the expected body reveals which is
  // used: the key for the city, the English name for the location.
  const place = (key: string, name_en: string) => [{ key, name_en, text: 'shown name' }];
  const details = {
    carsCount: { staticCars: '3' },
    location: {
      branch: [],
      showroomCity: place('sharjah', 'Sharjah'),
      showroomCityArea: place('12', 'Industrial Area 3'),
    },
    email: 'sales@alnoor-cars.example',
    phoneNumber: '501234567',
    preferredDateTime: { time: { start_time: '2024-06-05T09:00:00', end_time: '2024-06-05T11:00:00' } },
  };

  test('names the showroom', () => {
    expect(getSpinPhotographyPayload(details)).toEqual({
      static_photography_count: '3',
      view360_photography_count: 0,
      timeslot: '2024-06-05T09:00:00',
      email: 'sales@alnoor-cars.example',
      phone_number: '501234567',
      city: 'sharjah',
      location: 'Industrial Area 3, Sharjah',
    });
  });

  test('prefers a branch, and leaves out what was not chosen', () => {
    // The showroom stays filled in, which proves that the branch replaces both its city and its
    // location.
    const branch = place('3', 'Al Quoz Branch');
    expect(
      getSpinPhotographyPayload({ ...details, location: { ...details.location, branch } }),
    ).toMatchObject({
      city: 'dubai',
      location: 'Al Quoz Branch',
    });
    // The round trip through JSON drops undefined values, so the list holds just the keys that
    // would be sent.
    const open = getSpinPhotographyPayload({ ...details, location: {}, preferredDateTime: {} });
    expect(Object.keys(JSON.parse(JSON.stringify(open)))).toEqual([
      'static_photography_count',
      'view360_photography_count',
      'email',
      'phone_number',
    ]);
  });
});

// A week belongs to the month of its Monday. 1 May 2024 falls in the week of Monday 29 April, the
// fifth Monday of April, so it gives 4/5; 1 January 2025 likewise counts for December.
test.each([
  ['2024-05-01', 4, 5],
  ['2024-05-05', 4, 5],
  ['2024-05-06', 5, 1],
  ['2025-01-01', 12, 5],
])('%s lies in week %i/%i', (date, month, week) => {
  expect(getISOWeekInMonth(date)).toEqual({ month, week });
});

test('the announcement of the leads is due once a month', async () => {
  const check = (now: string) => {
    jest.useFakeTimers({ now: new Date(now), doNotFake: ['nextTick'] });
    return checkLeadsModalAlreadyDisplayedInMonth();
  };
  // The first two dates share April's fifth week, so the second check shows nothing. 7 May lies in
  // May's first week, which raises the counter to 2. This needs storage without an earlier record.
  expect(await check('2024-05-02T12:00:00Z')).toEqual({ counter: 1, display: true });
  expect(await check('2024-05-03T12:00:00Z')).toEqual({ counter: 1, display: false });
  expect(await check('2024-05-07T12:00:00Z')).toEqual({ counter: 2, display: true });

  // A record that cannot be parsed must reject the check and stay in storage unchanged.
  saveLeadsAnnouncementInfo('not JSON');
  await expect(check('2024-05-07T12:00:00Z')).rejects.toThrow();
  expect(getLeadsAnnouncementInfo()).toBe('not JSON');
});
