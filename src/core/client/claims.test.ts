/*
 * Saves tokens and reads their claims back through storage, with crash reports mocked to count the
 * complaints.
 */
import { decode, encode } from '#/core/base64';
import { recordError } from '#/core/services/crashReports';
import { saveTokens, storage } from '#/core/storage';
import { getUserDetails, isMotorsAgent } from './claims';

jest.mock('#/core/services/crashReports');

test('texts survive base64, also in the alphabet of tokens', () => {
  expect(encode('')).toBe('');
  expect(encode('1234')).toBe('MTIzNA==');
  // "?>~" needs the two characters in which the alphabets differ.
  expect(decode('eyJuYW1lIjoi2YbZiNixID8-fiJ9')).toBe('{"name":"نور ?>~"}');
});

test('nobody signed in', async () => {
  storage.clearAll();
  expect(await getUserDetails()).toBeUndefined();
  expect(await isMotorsAgent()).toBe(false);
});

// Both nulls are dropped before anyone sees them, so a missing address and a null one look alike
// to callers.
test('a user without an e-mail address, which the token says with a null', async () => {
  const claims = { user_data: { user_id: 7, email: null }, flags: null };
  saveTokens({ access_token: `head.${encode(JSON.stringify(claims))}.signature`, refresh_token: '' });
  expect(await getUserDetails()).toEqual({ user_data: { user_id: 7 } });
});

// `unreadable` has no dot and so no middle segment. The result is an empty record, not undefined,
// because somebody is signed in.
test.each(['unreadable', 'head.bm90IEpTT04.signature'])('the token "%s" is reported once', async token => {
  saveTokens({ access_token: token, refresh_token: '' });
  expect(await getUserDetails()).toEqual({});
  expect(recordError).toHaveBeenCalledTimes(1);
  // Each row counts from zero.
  jest.mocked(recordError).mockClear();
});
