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

test.each(['unreadable', 'head.bm90IEpTT04.signature'])('the token "%s" is reported once', async token => {
  saveTokens({ access_token: token, refresh_token: '' });
  expect(await getUserDetails()).toEqual({});
  expect(recordError).toHaveBeenCalledTimes(1);
  jest.mocked(recordError).mockClear();
});
