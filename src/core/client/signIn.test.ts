import { getAccessToken, getRefreshToken, getTesrakToken } from '#/core/storage';
import { fakeMarketplace, signInDealer } from '../../../test/fakeMarketplace';
import { login, socialLogins, type SocialPlatform } from './signIn';

beforeEach(signInDealer);

const tokens = () => [getAccessToken(), getRefreshToken(), getTesrakToken()];

const marketplace = (answer: object) =>
  fakeMarketplace({
    '/en/auth/login/': call => call.answer(200, 'Secret' in call.form ? { token: 'temporary' } : answer),
    '/auth/social_auth/login/apple-id/': call => call.answer(200, answer),
  });

test('a password opens a session with a temporary token fetched just before', async () => {
  const { calls } = marketplace({ access_token: 'access', refresh_token: 'refresh', token: 'next' });
  await login('dealer@example.com', 'secret');
  expect(tokens()).toEqual(['access', 'refresh', 'next']);
  expect(calls[0]!.form).toMatchObject({ CountryID: '4', ConsumerID: 'android' });
  expect(calls[1]!.form).toEqual({ username: 'dealer@example.com', password: 'secret', token: 'temporary' });
  expect(calls[1]!.headers).toEqual({ 'User-Agent': 'sellvane' });
});

test('a refused sign-in fails with the answer and keeps its temporary token', async () => {
  const answer = { message: 'User account does not exist', token: 'next' };
  marketplace(answer);
  await expect(login('dealer@example.com', 'wrong')).rejects.toEqual(answer);
  expect(tokens()).toEqual([undefined, undefined, 'next']);
});

test('a provider proves who signs in; an unknown one sends nothing', async () => {
  const { calls } = marketplace({ access_token: 'access', refresh_token: 'refresh' });
  const proof = { email: '', accessToken: 'proof' };
  await expect(socialLogins({ ...proof, platform: 'other' as SocialPlatform })).rejects.toThrow(
    'Define platform',
  );
  expect([calls.length, getAccessToken()]).toEqual([0, undefined]);
  await socialLogins({ ...proof, platform: 'apple' });
  expect(calls[1]!.form).toEqual({ email: '', access_token: 'proof', token: 'temporary' });
  expect(getAccessToken()).toBe('access');
});
