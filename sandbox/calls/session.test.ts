/*
 * Tests the dealer session from outside, through calls to a running sandbox: how tokens expire and
 * are renewed, and which agency an employee may act for. Both tests share one sandbox, opened
 * before the first and closed after the last, and each signs in with its own account. The order of
 * steps within the first test matters, since each expiry builds on the tokens obtained before it.
 */
import { formOf, openSandbox } from '../testClient';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => (sandbox = await openSandbox()));
afterAll(() => sandbox.close());

const INFORMATION = '/dealer/v2/get-user-informations/';

test('an expired session is renewed once, by the refresh token or by the temporary one', async () => {
  const { access, refresh, temporary } = await sandbox.signIn('dealer@sandbox.example');
  expect(await sandbox.as(access!)(INFORMATION)).toHaveProperty(
    'accounts.auto_agent.name',
    'Palm Gate Motors',
  );

  // Without a body this ends the access token but leaves the refresh token usable, as the renewal
  // below shows.
  await sandbox.read('/sandbox/expire-tokens', { method: 'POST' });
  expect(await sandbox.as(access!)(INFORMATION)).toEqual({ status: 'token expired' });

  const renew = (token: string) =>
    sandbox.read('/en/auth/refresh_token/', { method: 'POST', headers: { 'x-refresh-token': token } });
  const first = await renew(refresh!);
  expect(await sandbox.as(first.access_token)(INFORMATION)).toHaveProperty('accounts');
  // The first refresh token was spent by the renewal above, so it brings nothing now, while the
  // one that replaced it still works.
  expect(await renew(refresh!)).not.toHaveProperty('access_token');
  expect(await renew(first.refresh_token)).toHaveProperty('access_token');

  // With the refresh tokens expired as well, the temporary token is the remaining way back to a
  // session.
  await sandbox.read('/sandbox/expire-tokens', { json: { refresh: true } });
  // Sends the same temporary token each time, so the failure at the end comes from its expiry and
  // not from a different token.
  const again = () => sandbox.read('/en/auth/login/', { form: formOf({ tesrak_token: temporary! }) });
  expect(await sandbox.as((await again()).access_token)(INFORMATION)).toHaveProperty('accounts');
  await sandbox.read('/sandbox/expire-tokens', { json: { temporary: true } });
  expect(await again()).not.toHaveProperty('access_token');
});

test('an employee sees the agency that the header names, and no other', async () => {
  const { access } = await sandbox.signIn('single@sandbox.example');
  const { payload } = await sandbox.as(access!)('/dealer/v2/accounts/?limit=20&offset=0');
  const about = (id: number) =>
    sandbox.as(access!)(INFORMATION, { headers: { 'selected-agent-user-id': String(id) } });
  // The account belongs to exactly one agency, which makes the first entry the only valid choice
  // below.
  expect(payload).toHaveLength(1);
  expect(await about(payload[0].agent_user_id)).toHaveProperty(
    'accounts.auto_agent.name',
    payload[0].agent_name,
  );
  // The shifted id is not among the employee's agencies, so the call is refused even though the
  // session itself is valid.
  expect(await about(payload[0].agent_user_id + 31)).toEqual({ error_code: 40002 });
});
