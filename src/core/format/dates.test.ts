/** @jest-environment ./test/zoneEnvironment.js */
import { translate } from '#/core/texts';
import {
  CreditsConsumptionDateFormat,
  dateFormatter,
  dateLong,
  dateLongFormat,
  dateLongFormatAutoRenew,
  dateLongFormatOrdinal,
  dateLongOrdinal,
  dateShort,
  fullDateFormat,
  getConsumptionStartAndEndDate,
  getDateFormatted,
  getDateWeekAndDate,
  getMonths,
  getPreferredTimeText,
  getQueryKeyId,
  isDateYesterday,
  relativeTimeFromNow,
  timeDaysDifference,
} from '.';

declare const setTimeZone: (zone?: string) => void;

const DUBAI = 'Asia/Dubai';
const LONDON = 'Europe/London';
const LOS_ANGELES = 'America/Los_Angeles';

/** Runs one reading at a fixed moment in a time zone. */
function at<Result>(now: string, zone: string, read: () => Result) {
  setTimeZone(zone);
  jest.useFakeTimers({ now: new Date(now) });
  return read();
}

afterEach(() => {
  jest.useRealTimers();
  setTimeZone();
});

const NOON = '2024-06-05T12:00:00Z';

test.each([
  [DUBAI, '2024-06-05T17:30:00Z', '05 Jun'],
  [DUBAI, '2024-06-05T20:30:00.512Z', '06 Jun'],
  [DUBAI, '2024-06-05T22:30:00+04:00', '05 Jun'],
  // Without a zone it is UTC.
  [DUBAI, '2024-06-05T19:59:00', '05 Jun'],
  [DUBAI, '2024-06-05T22:30:00', '06 Jun'],
  [LONDON, '2024-06-05T22:30:00', '05 Jun'],
  [LONDON, '2024-06-05T23:30:00', '06 Jun'],
  [LOS_ANGELES, '2024-06-05T03:30:00.123456', '04 Jun'],
  // A day is no moment.
  [LOS_ANGELES, '2024-06-05', '05 Jun'],
])('in %s the time %s of the marketplace falls on %s', (zone, date, day) => {
  expect(at(NOON, zone, () => dateShort(date))).toBe(day);
});

test('every date pattern', () => {
  const write = (date: string) =>
    [
      dateLong,
      dateLongOrdinal,
      dateLongFormat,
      dateLongFormatOrdinal,
      dateLongFormatAutoRenew,
      getMonths,
      fullDateFormat,
      dateFormatter,
    ].map(format => format(date));

  expect(at(NOON, DUBAI, () => write('2024-06-03'))).toEqual([
    '03 Jun 2024',
    '3rd Jun 2024',
    '3 Jun 2024',
    'June 3rd',
    'Jun 3, 2024',
    'Jun',
    '03/06/2024',
    '2024-06-03',
  ]);
  expect(at(NOON, DUBAI, () => write('soon'))).toEqual(Array(8).fill(''));
});

test.each([
  [DUBAI, '2024-06-05', false],
  [DUBAI, '2024-06-04T20:30:00Z', false],
  [DUBAI, '2024-06-04T19:30:00Z', true],
  [DUBAI, '2024-06-04T01:00:00+04:00', true],
  [DUBAI, '2024-06-03T19:30:00', false],
  [LONDON, '2024-06-04', true],
])('in %s %s is yesterday: %s', (zone, date, expected) => {
  expect(at(NOON, zone, () => isDateYesterday(date))).toBe(expected);
});

test.each([
  [DUBAI, '2024-06-07T01:00:00', { days: 2, hours: 1, time: '05:00 am' }],
  [LOS_ANGELES, '2024-06-07T01:00:00', { days: 2, hours: 1, time: '06:00 pm' }],
  [DUBAI, '2024-06-07T05:00:00+04:00', { days: 2, hours: 1, time: '05:00 am' }],
  [DUBAI, '2024-06-05T00:30:00', { days: 0, hours: 0, time: '04:30 am' }],
  [DUBAI, '2024-06-04T22:00:00', { days: -1, hours: 22, time: '02:00 am' }],
])('in %s the product renews at %s', (zone, date, expected) => {
  expect(at(NOON, zone, () => relativeTimeFromNow(date))).toEqual(expected);
});

test('a day that the clocks shorten is still a day', () => {
  const days = () => timeDaysDifference('2024-03-31T12:00:00', '2024-03-30T12:00:00');
  expect(at(NOON, LONDON, days)).toBe(1);
});

test.each([
  // On 31 March one month back is February.
  ['2024-03-31T10:00:00Z', 0, '2024-03-01', '2024-03-31'],
  ['2024-03-31T10:00:00Z', 1, '2024-02-01', '2024-02-29'],
  ['2024-01-15T10:00:00Z', 0, '2024-01-01', '2024-01-15'],
  ['2024-01-15T10:00:00Z', 1, '2023-12-01', '2023-12-31'],
  // In Dubai the new month has begun, and the newest payments are in it.
  ['2024-01-31T21:00:00Z', 0, '2024-02-01', '2024-02-01'],
])('at %s the credits of %i months back run from %s to %s', (now, back, startDate, endDate) => {
  for (const zone of [DUBAI, LOS_ANGELES])
    expect(at(now, zone, () => getConsumptionStartAndEndDate(back))).toEqual({ startDate, endDate });
});

test('a range of credits starts and ends with its days', () => {
  const write = () =>
    (['start', 'end', ''] as const).map(kind => CreditsConsumptionDateFormat('2024-05-01', kind));
  expect(at('2024-06-05T08:15:42.123Z', DUBAI, write)).toEqual([
    '2024-05-01 00:00:00.000',
    '2024-05-01 23:59:59.999',
    '2024-05-01 08:15:42.123',
  ]);
});

test('the present time is written as the marketplace does, the cached period is local', () => {
  const [now, key] = at('2024-05-31T20:03:09Z', DUBAI, () => [
    getDateFormatted(),
    getQueryKeyId({
      type: 'performance-data',
      id: 7,
      period: { startDate: new Date('2024-05-01'), endDate: new Date() },
    }),
  ]);
  expect(now).toBe('2024-05-31T20:03:09');
  expect(key).toBe('performance-data-2024-05-01-2024-06-01-7');
  expect(getQueryKeyId({ type: 'leaderboard-data' })).toBe('leaderboard-data');
});

test('the cards of the photography booking', () => {
  const card = (date: string) => at(NOON, DUBAI, () => getDateWeekAndDate(date));
  expect(card('2024-06-06')).toEqual({
    weekText: translate('tomorrow'),
    dateText: `06, ${translate('jun_short')}`,
  });
  expect(card('2024-06-09')).toEqual({
    weekText: translate('sunday'),
    dateText: `09, ${translate('jun_short')}`,
  });
});

test.each([
  ['2024-06-06T09:00:00', '2024-06-06T13:30:00'],
  ['2024-06-06T09:00:00+04:00', '2024-06-06T13:30:00+0400'],
  ['2024-06-06T05:00:00Z', '2024-06-06T09:30:00.000Z'],
  ['2024-06-05T22:00:00-07:00', '2024-06-06T02:30:00-07:00'],
])('a photographer who comes at %s comes by the clocks of the Emirates', (start_time, end_time) => {
  for (const zone of [DUBAI, LOS_ANGELES]) {
    const write = (slot: object) => at(NOON, zone, () => getPreferredTimeText(slot));
    expect(write({ start_time, end_time })).toBe('9:00 AM - 1:30 PM');
    expect(write({ start_time })).toBe('9:00 AM');
    expect(write({ end_time })).toBe(' - 1:30 PM');
  }
  expect(getPreferredTimeText({})).toBe('');
});
