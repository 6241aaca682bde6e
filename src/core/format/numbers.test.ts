import {
  audioDurationTime,
  currencyFormat,
  formatCurrency,
  formatNumber,
  nFormatter,
  ordinal_suffix_of,
} from '.';

test.each([
  [9999, '9,999'],
  [10000, '10.00K'],
  [12345, '12.35K'],
  [999999, '1000.00K'],
  [1e6, '1.00M'],
  [25e8, '2.50B'],
  [1e12, '1000000000000'],
  [-25000, '-25,000'],
  ['12.9', '12'],
  ['abc', '0'],
])('formatNumber(%p) is %s', (value, expected) => expect(formatNumber(value)).toBe(expected));

test.each([
  [1234567, '1,234,567'],
  ['150000.75', '150,000'],
  [undefined, '0'],
])('formatCurrency(%p) is %s', (value, expected) => expect(formatCurrency(value)).toBe(expected));

test.each([
  [1234, '1,234'],
  [1234.5, '1,234.50'],
  ['1234.567', '1,234.57'],
  [1.005, '1.00'],
  [0, '0'],
  [null, '0'],
])('currencyFormat(%p) is %s', (value, expected) => expect(currencyFormat(value)).toBe(expected));

test.each([
  [1500, 1, '1.5k'],
  [1000, 1, '1k'],
  [2345678, 3, '2.346M'],
  [1200, 3, '1.2k'],
  [999999, 1, '1000k'],
  [999.96, 1, '1000'],
  [1, 1, '1'],
  [0.5, 1, '0'],
  [-5000, 1, '0'],
])('nFormatter(%p, %p) is %s', (value, decimals, expected) =>
  expect(nFormatter(value, decimals)).toBe(expected),
);

test('ranks end as they are spoken', () => {
  expect([0, 1, 2, 3, 4, 11, 12, 13, 21, 100, 101, 113, 122].map(ordinal_suffix_of).join(' ')).toBe(
    '0 1st 2nd 3rd 4th 11th 12th 13th 21st 100 101st 113th 122nd',
  );
});

test.each([
  [0, '00:00'],
  [59_999, '00:59'],
  [72_500, '01:12'],
  [3_600_000, '00:00'],
  [-300, '00:00'],
])('%i ms of a recording are left: %s', (time, expected) => expect(audioDurationTime(time)).toBe(expected));
