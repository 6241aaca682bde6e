import { EMAIL_REGEX, SELLVANE_PHONE_REGEX } from './Constants';

test.each([
  ['khalid@alnoor.example', true],
  ['k.rahman+cars@mail.alnoor.example', true],
  ['"khalid @ home"@alnoor.example', true],
  ['khalid@alnoor.e', false],
  ['khalid..r@alnoor.example', false],
  ['.khalid@alnoor.example', false],
  ['khalid.@alnoor.example', false],
  ['khalid r@alnoor.example', false],
  ['khalid@alnoor', false],
  ['khalid@alnoor.example\n', false],
])('a receiver reachable at %j: %s', (email, isValid) => {
  expect(EMAIL_REGEX.test(email)).toBe(isValid);
});

test.each([
  ['00971501234567', true],
  ['00971-50(123).4567', true],
  ['0091234567', true],
  [`001${'2'.repeat(32)}`, true],
  ['+971501234567', false],
  ['0501234567', false],
  ['000971501234567', false],
  ['00971 501234567', false],
  ['0097150123456x', false],
  ['009123456', false],
  [`001${'2'.repeat(33)}`, false],
])('a receiver with the phone number %j: %s', (phone, isValid) => {
  expect(SELLVANE_PHONE_REGEX.test(phone)).toBe(isValid);
});
