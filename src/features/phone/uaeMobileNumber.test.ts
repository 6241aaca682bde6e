import { isValidPhoneNumber } from 'libphonenumber-js/mobile';
import { isValidUaeMobileNumber } from './uaeMobileNumber';

// When an update of the library fails this, copy `countries.AE` of its metadata.mobile.json to uaeNumberingPlan.json.
test('our copy of the numbering plan takes the numbers that the library takes', () => {
  const numbers = Array.from({ length: 1000 }, (_, start) => String(start).padStart(3, '0')).flatMap(start =>
    ['12345', '123456', '1234567'].map(rest => start + rest),
  );
  const valid = numbers.filter(isValidUaeMobileNumber);
  expect(valid).toContain('501123456');
  expect(valid).toEqual(numbers.filter(digits => isValidPhoneNumber(`+971${digits}`, 'AE')));
});
