/*
 * Sends requests through the client to a fake marketplace and pins what callers get: bodies, kinds
 * of failure, headers, the order of requests and the renewal of expired tokens. A path with a
 * handler is answered by it; any other call stays open in `calls` until the test answers it, which
 * leaves room to change tokens or accounts between a request and its answer. Each test begins with
 * a faked clock and a signed-in dealer, so time limits pass only when the test moves the clock,
 * and the stored session is there until the test removes it.
 */
import { newestOnly } from '@sellvane/platform/requests/lateAnswers';
import {
  getAccessToken,
  getRefreshToken,
  removeTokens,
  saveCurrentAccount,
  saveTesrakTokens,
  saveTokens,
  setSiteExtension,
  storage,
} from '#/core/storage';
import {
  ACCESS_TOKEN_OF_DEALER,
  fakeMarketplace,
  signInDealer,
  tokenOf,
} from '../../../test/fakeMarketplace';
import { fetchNext } from './fetchNext';
import { read, send } from './index';

// Gives the token at once, so no test waits for it; the header tests look for this very value.
jest.mock('#/core/services/botProtection', () => ({ getXDToken: async () => 'human' }));

const LISTINGS = 'https://dubai.example.com/dealer/v2/listing/';
const DEALER_INFO = 'https://dubai.example.com/dealer/v2/get-user-informations/';

/**
 * Moves the clock by nothing, but lets waiting promises run on, so that requests which may start
 * have started.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

/**
 * Makes a handler that gives the same reply to each call of its path.
 */
const answering =
  (status: number, body: unknown) => (call: { answer: (status: number, body: unknown) => void }) =>
    call.answer(status, body);

beforeEach(async () => {
  jest.useFakeTimers();
  await signInDealer();
});
// Only browsers have one.
afterEach(() => Reflect.deleteProperty(globalThis, 'navigator'));

describe('what a caller gets', () => {
  // It has no auction fields, so the message expected below ends in their defaults, an empty
  // record and `false`.
  const hibernated = { error_code: 40001, representative: { mobile: '+971501234567' } };
  // Carries no error code: the client has to know it by its words, in either language.
  const withdrawn = { detail: 'You do not have permission to perform this action.' };
  const withdrawnInArabic = { detail: 'ليس لديك صلاحية للقيام بهذا الإجراء.' };

  // An expected text stands for a failure with that message, anything else for the resolved value.
  // Nulls vanish from lists and records alike: `[null, { title: null }]` becomes `[{}]`. Empty
  // `errors` say nothing and leave the answer a good one.
  test.each([
    ['a good body', 200, { listings: [] }, { listings: [] }],
    ['an empty good answer', 204, undefined, { success: true }],
    ['a good answer that is not JSON', 200, 'done', { success: true }],
    ['a good answer with an empty list of errors', 200, { success: true, errors: [] }, expect.anything()],
    ['a good answer with an empty record of errors', 200, { id: 7, errors: {} }, expect.anything()],
    ['a body without its nulls', 200, { listings: [null, { title: null }] }, { listings: [{}] }],
    ['a failed page', 500, '<html>', 'Unknown'],
    ['a page that refuses', 403, '<html>', 'Unknown'],
    ["a hotel's page with a good status", 200, '\n<!doctype html>', 'Unknown'],
    ['a withdrawn permission', 403, withdrawn, 'PermissionNotAllowed'],
    ['a withdrawn permission in Arabic', 403, withdrawnInArabic, 'PermissionNotAllowed'],
    ['a withdrawn permission by its code', 401, { error_code: 40002 }, 'PermissionNotAllowed'],
    ['a code that is written as a text', 403, { error_code: '40002' }, 'PermissionNotAllowed'],
    [
      'a hibernated dealer',
      403,
      hibernated,
      'Hibernated#+971501234567#{"auction_profile":{},"auction_profile_status":false}',
    ],
  ])('%s', async (_, status, body, expected) => {
    fakeMarketplace({ '/dealer/v2/listing/': call => call.answer(status, body) });
    const result = fetchNext(LISTINGS);
    // Given an Error, `toThrow` compares the whole message; a bare text would match any part of
    // it.
    if (typeof expected === 'string') return expect(result).rejects.toThrow(new Error(expected));
    await expect(result).resolves.toEqual(expected);
  });

  // Either `success: false` or filled `errors` makes a refusal of a good status, even beside
  // `success: true`.
  test.each([
    [400, { errors: { price: ['Too low'] } }],
    [403, { status: 'blocked' }],
    [200, { success: false }],
    [200, { success: true, errors: ['Too few credits'] }],
  ])('a refusal fails with its body, whatever its status: %i', async (status, body) => {
    fakeMarketplace({ '/dealer/v2/listing/': call => call.answer(status, body) });
    // A refusal that came with 200 carries no status, so whoever reads `status` must reckon with
    // undefined.
    const failure = { kind: 'refused', status: status === 200 ? undefined : status, body };
    await expect(fetchNext(LISTINGS)).rejects.toMatchObject(failure);
  });

  // Android hands over the half that has arrived without a word.
  test.each([
    ['a read', 'GET', 200, '{"listings":[{"id":7'],
    ['a change that was refused', 'DELETE', 200, '{"success":false,"err'],
    ['a change that was refused by its status', 'DELETE', 403, '{"status":"blo'],
  ])('half an answer to %s counts as none', async (_, method, status, half) => {
    fakeMarketplace({ '/dealer/v2/listing/': call => call.answer(status, half) });
    // Even with a 403 the kind is `cut` and not `refused`, so `bodyOfRefusal` throws it on instead
    // of handing its caller a torn body.
    await expect(fetchNext(LISTINGS, { method })).rejects.toMatchObject({ kind: 'cut' });
  });

  test('an expired token of a call without a session is a refusal', async () => {
    const { calls } = fakeMarketplace({
      '/dealer/v2/listing/': call => call.answer(401, { status: 'expired' }),
    });
    // The last argument turns the session off. With no session there is nothing to renew, hence
    // the single call.
    await expect(fetchNext(LISTINGS, {}, {}, false)).rejects.toMatchObject({ body: { status: 'expired' } });
    expect(calls).toHaveLength(1);
  });

  test('an answer that is announced as JSON and has broken off is no success, and ends no session', async () => {
    // Built by hand because these cases hang on the headers: JSON is announced, and
    // `Content-Length` is given just where a test names it.
    const answer = (status: number, text: string, length?: object) => {
      const headers = new Headers({ 'Content-Type': 'application/json', ...length });
      return { status, ok: status < 300, headers, text: async () => text } as Response;
    };
    // Empty, announced as JSON and without a length of 0: the body must have been lost on the way.
    // Taken for a success, it would hide that.
    global.fetch = async () => answer(200, '');
    await expect(fetchNext(LISTINGS)).rejects.toMatchObject({ kind: 'cut' });
    // These are meant to be empty.
    for (const whole of [answer(204, ''), answer(200, '', { 'Content-Length': '0' })]) {
      global.fetch = async () => whole;
      await expect(fetchNext(LISTINGS)).resolves.toEqual({ success: true });
    }

    const expired = answer(401, '{"status":"token expired"}');
    // The listing reports the expired token, and the refresh then gets an empty 200. That says
    // nothing about the session, so the old token has to stay in storage.
    global.fetch = async address => (address === LISTINGS ? expired : answer(200, ''));
    await expect(fetchNext(LISTINGS)).rejects.toMatchObject({ kind: 'cut' });
    expect(getAccessToken()).toBe(ACCESS_TOKEN_OF_DEALER);
  });

  test('papers have more time to arrive than an answer has', async () => {
    const { calls } = fakeMarketplace();
    const sending = send('/papers', new FormData());
    // Three times the 20 seconds that an ordinary answer has; the upload must still be waiting.
    await jest.advanceTimersByTimeAsync(60_000);
    calls[0]!.answer(200, { data: 'stored' });
    await expect(sending).resolves.toEqual({ data: 'stored' });
  });

  test('no answer within 20 seconds', async () => {
    fakeMarketplace();
    // The expectation is attached before the clock moves, since the rejection would otherwise come
    // while nobody handles it.
    const result = expect(fetchNext(LISTINGS)).rejects.toThrow(`Timeout: ${LISTINGS}`);
    await jest.advanceTimersByTimeAsync(20_000);
    await result;
  });
});

describe('the dealer information', () => {
  // A lost network or a failed page is a `Blocker` here, where the listing's failed page is
  // `Unknown`. `Hibernated##` has nothing between its marks because the body names no manager. The
  // texts need to match only a part of the message.
  test.each([
    ['no network', 'Blocker', (call: { drop: () => void }) => call.drop()],
    ['a failed page', 'Blocker', call => call.answer(502, '<html>')],
    ['a hibernated dealer', 'Hibernated##', call => call.answer(403, { error_code: 40001 })],
    ['a withdrawn permission', 'PermissionNotAllowed', call => call.answer(403, { error_code: 40002 })],
    ['a lost session', 'LoggedOut', call => call.answer(401, { status: 'expired' })],
  ] as [
    string,
    string,
    (call: { drop: () => void; answer: (status: number, body?: unknown) => void }) => void,
  ][])('%s fails with %s', async (_, message, reply) => {
    // The lost session needs the second handler: its refresh is refused as well, and so it ends as
    // `LoggedOut`.
    fakeMarketplace({
      '/dealer/v2/get-user-informations/': reply,
      '/en/auth/refresh_token/': call => call.answer(401, {}),
    });
    await expect(fetchNext(DEALER_INFO)).rejects.toThrow(message);
  });
});

describe('headers', () => {
  const account = { agent_user_id: 77, agent_email: 'a@example.com', agent_name: 'Palm Gate' };
  // Gives the headers of the first call. Only the listing path is answered, so a test of another
  // address brings its own marketplace.
  const sent = async (...args: Parameters<typeof fetchNext>) => {
    const { calls } = fakeMarketplace({ '/dealer/v2/listing/': call => call.answer(200, {}) });
    await fetchNext(...args);
    return calls[0]!.headers;
  };

  test('a session brings its token, language and account', async () => {
    saveCurrentAccount(account);
    // `toEqual` pins the whole set, so a header added to the client fails here until it is listed.
    // The account's number 77 goes out as text.
    expect(await sent(LISTINGS)).toEqual({
      'User-Agent': 'dealer-app-android',
      'X-D-Token': 'human',
      'Content-Type': 'application/json',
      'Accept-Language': 'en',
      'X-Access-Token': ACCESS_TOKEN_OF_DEALER,
      'SELECTED-AGENT-USER-ID': '77',
    });
  });

  // A site that is not set counts like `.com`; any other gets no header at all, rather than an
  // empty one.
  test.each([
    ['.com', 'human'],
    ['.red', undefined],
  ])('only the production site gets the bot-protection token: %s', async (site, token) => {
    setSiteExtension(site);
    expect((await sent(LISTINGS))['X-D-Token']).toBe(token);
  });

  test('staff act for no account', async () => {
    saveCurrentAccount(account);
    // The account stays saved, so it is the flag in the token that keeps the header away.
    saveTokens({ access_token: tokenOf({ flags: { is_motors_agent: true } }), refresh_token: 'r' });
    expect(await sent(LISTINGS)).not.toHaveProperty('SELECTED-AGENT-USER-ID');
  });

  test('an employee who leaves is deleted, not the agency', async () => {
    saveCurrentAccount(account);
    const { calls } = fakeMarketplace({ '/dealer/v1/remove-account/': call => call.answer(200, {}) });
    // The account is saved here too; the address alone makes the difference. With the header, the
    // request would be made for the chosen account.
    await fetchNext('https://dubai.example.com/dealer/v1/remove-account/');
    expect(calls[0]!.headers).not.toHaveProperty('SELECTED-AGENT-USER-ID');
  });

  test('an account that only its separate copy knows is put back', async () => {
    saveCurrentAccount(account);
    // Empties the account inside `userDetails` and leaves its separate copy alone. The request
    // must use that copy and also repair the record, which is why the test reads storage directly
    // afterwards.
    storage.set('userDetails', '{"current_account_with_permissions":{}}');
    expect(await sent(LISTINGS)).toHaveProperty('SELECTED-AGENT-USER-ID', '77');
    expect(JSON.parse(storage.getString('userDetails')!).current_account_with_permissions).toEqual(account);
  });

  test('a form names its own type, so that its fields can be told apart', async () => {
    const upload = { method: 'POST', body: new FormData() };
    // Written by hand, the type would lack the boundary that parts the fields. When the header is
    // left out, `fetch` adds the type with a boundary of its own.
    expect(await sent(LISTINGS, upload, { 'Content-Type': 'multipart/form-data' })).not.toHaveProperty(
      'Content-Type',
    );
  });
});

describe('the gate', () => {
  const other = (name: string) => `https://dubai.example.com/${name}`;

  test('requests wait for the one under way and then start together', async () => {
    const { calls, paths } = fakeMarketplace();
    // The results are dropped on purpose: this test watches when requests start, not what they
    // bring.
    ['a', 'b', 'c'].forEach(name => void fetchNext(other(name)));
    await settle();
    expect(paths()).toEqual(['/a']);
    calls[0]!.answer(200, {});
    await settle();
    expect(paths()).toEqual(['/a', '/b', '/c']);
    // Ends what is still open, so that nothing runs on into the next test.
    calls.forEach(call => call.answer(200, {}));
    await settle();
  });

  test('one without an answer holds the others up for a moment only', async () => {
    const { calls, paths } = fakeMarketplace();
    ['silent', 'next', 'last'].forEach(name => void fetchNext(other(name)));
    // The gate opens after 3000 ms: nothing moves at 2999, and one more millisecond starts both
    // waiting requests. The silent one is not given up by this, as its own limit is 20 seconds.
    await jest.advanceTimersByTimeAsync(2999);
    expect(paths()).toEqual(['/silent']);
    await jest.advanceTimersByTimeAsync(1);
    expect(paths()).toEqual(['/silent', '/next', '/last']);
    calls.forEach(call => call.answer(200, {}));
    await settle();
  });

  // The last column holds the paths sent once `/b` has overtaken `/a`. A read can be dropped, so
  // `/b` starts at once. A change may already have taken effect, so it keeps its place and `/b`
  // waits for its answer.
  test.each([
    ['a read ends, and the next one starts', signal => read('/a', signal), ['/a', '/b']],
    ['so does a question that is sent by POST', signal => read('/a', signal, {}), ['/a', '/b']],
    ['a change goes on', () => send('/a'), ['/a']],
  ] as [string, (signal: AbortSignal) => Promise<unknown>, string[]][])(
    'once overtaken, %s',
    async (_, request, started) => {
      const { calls, paths } = fakeMarketplace();
      const newest = newestOnly();
      const overtaken = newest(request).catch((failure: Error) => failure.message);
      await settle();
      const next = newest(signal => read('/b', signal));
      await settle();
      expect(paths()).toEqual(started);
      // For the change, this answer is what lets `/b` through. In every row the overtaken caller
      // hears `LateAnswer`, even though its answer did arrive.
      calls[0]!.answer(200, {});
      await expect(overtaken).resolves.toBe('LateAnswer');
      await settle();
      calls[1]!.answer(200, { is: 'there' });
      await expect(next).resolves.toEqual({ is: 'there' });
    },
  );

  test('signing up never waits; signing in frees the waiting and goes on after a second', async () => {
    const { calls, paths } = fakeMarketplace();
    void fetchNext(other('slow'));
    await settle();
    void fetchNext(other('users/apps/register/'), {}, {}, false);
    void fetchNext(other('waiting'));
    await settle();
    expect(paths()).toEqual(['/slow', '/users/apps/register/']);
    void fetchNext(other('en/auth/login/'), {}, {}, false);
    // Signing in lets `/waiting` go at once, though `/slow` is still open, but holds itself back
    // until 1000 ms have passed.
    await jest.advanceTimersByTimeAsync(999);
    expect(paths()).toEqual(['/slow', '/users/apps/register/', '/waiting']);
    await jest.advanceTimersByTimeAsync(1);
    expect(paths()).toContain('/en/auth/login/');
    calls.forEach(call => call.answer(200, {}));
    await settle();
  });

  test('a request without a session sends nothing and holds nobody up', async () => {
    const { paths } = fakeMarketplace({ '/open': call => call.answer(200, {}) });
    removeTokens();
    // Rejected before anything is sent. The call after it goes straight through, which shows that
    // the gate was not left closed.
    await expect(fetchNext(LISTINGS)).rejects.toThrow(`LoggedOut: ${LISTINGS}`);
    await fetchNext(other('open'), {}, {}, false);
    expect(paths()).toEqual(['/open']);
  });
});

describe('an expired token', () => {
  /** Takes only the newest pair, as the marketplace does. */
  function rotatingMarketplace() {
    // Starts at 1 because the signed-in dealer holds `refresh-1`. Each renewal uses up one number:
    // `refresh-1` brings pair 2, and from then on only `refresh-2` is taken.
    let issued = 1;
    return fakeMarketplace({
      '/dealer/v2/listing/': call =>
        call.headers['X-Access-Token'] === ACCESS_TOKEN_OF_DEALER
          ? call.answer(401, { status: 'token expired' })
          : call.answer(200, { token: call.headers['X-Access-Token'] }),
      '/en/auth/refresh_token/': call => {
        if (call.headers['X-REFRESH-TOKEN'] !== `refresh-${issued}`) return call.answer(401, {});
        issued += 1;
        call.answer(200, { access_token: `access-${issued}`, refresh_token: `refresh-${issued}` });
      },
    });
  }

  test('is renewed and the request repeated', async () => {
    const { paths } = rotatingMarketplace();
    await expect(fetchNext(LISTINGS)).resolves.toEqual({ token: 'access-2' });
    expect(paths()).toEqual(['/dealer/v2/listing/', '/en/auth/refresh_token/', '/dealer/v2/listing/']);
  });

  test('found by several requests at once is renewed for one after the other', async () => {
    const { calls } = rotatingMarketplace();
    // Holds the gate so that the three listing requests queue up behind it and then start
    // together, all with the same old token.
    void fetchNext('https://dubai.example.com/slow');
    const results = [fetchNext(LISTINGS), fetchNext(LISTINGS), fetchNext(LISTINGS)];
    await settle();
    calls[0]!.answer(200, {});
    // Three different tokens prove three renewals in a row, each with the refresh token of the one
    // before. Side by side, the second would have sent the used `refresh-1` and been refused.
    await expect(Promise.all(results)).resolves.toEqual([
      { token: 'access-2' },
      { token: 'access-3' },
      { token: 'access-4' },
    ]);
  });

  const refused = (call: { answer: (status: number, body: unknown) => void }) => call.answer(401, {});
  const silent = (call: { drop: () => void }) => call.drop();
  const renewed = (call: { answer: (status: number, body: unknown) => void }) =>
    call.answer(200, { access_token: 'access-2', refresh_token: 'refresh-2' });

  // The columns are the replies to refresh and re-login, a part of the outcome, and the token that
  // is kept. Only two plain refusals end as `LoggedOut`. Statuses such as 503, 429 or 408, a
  // proxy's page or half a pair prove nothing about the session and fail under other names.
  test.each([
    ['refused refresh, good re-login', refused, renewed, 'signed in', 'access-2'],
    ['both refused', refused, refused, 'LoggedOut', ACCESS_TOKEN_OF_DEALER],
    ['no network', silent, silent, 'Network request failed', ACCESS_TOKEN_OF_DEALER],
    [
      'refused refresh, no answer to the re-login',
      refused,
      silent,
      'Network request failed',
      ACCESS_TOKEN_OF_DEALER,
    ],
    ['a back end in trouble', answering(503, '<html>'), refused, 'Unknown', ACCESS_TOKEN_OF_DEALER],
    ['too many requests', answering(429, {}), answering(429, {}), 'Unknown', ACCESS_TOKEN_OF_DEALER],
    ['a request that took too long', refused, answering(408, {}), 'Unknown', ACCESS_TOKEN_OF_DEALER],
    [
      'half a pair',
      answering(200, '{"access_token":"access-2","ref'),
      refused,
      'broke off',
      ACCESS_TOKEN_OF_DEALER,
    ],
    ["a proxy's page", answering(200, '<html>'), answering(403, '<html>'), 'Unknown', ACCESS_TOKEN_OF_DEALER],
  ])('%s', async (_, refresh, login, outcome, kept) => {
    // The re-login sends this temporary token. The last line expects it in every row, so the
    // re-login is tried whatever became of the refresh.
    storage.set('sellvane_tesrak_token', 'temporary');
    const { calls } = fakeMarketplace({
      '/dealer/v2/listing/': call =>
        call.headers['X-Access-Token'] === 'access-2'
          ? call.answer(200, { outcome: 'signed in' })
          : call.answer(401, { status: 'token expired' }),
      '/en/auth/refresh_token/': refresh,
      '/en/auth/login/': login,
    });
    // Brings failures into the shape of the good answer, so that one expectation serves all rows.
    const result = await fetchNext(LISTINGS).catch((error: Error) => ({ outcome: error.message }));
    expect(result.outcome).toContain(outcome);
    expect(getAccessToken()).toBe(kept);
    expect(calls.find(({ path }) => path === '/en/auth/login/')?.form).toEqual({ tesrak_token: 'temporary' });
  });

  test.each([
    ['before its own try is refused', true],
    ['only after that', false],
  ])('that another tab of the browser has renewed is taken from there, seen %s', async (_, isSeenBefore) => {
    // Grants a lock as soon as it is asked for; the other tab is played by `saveTokens` further
    // down.
    const locks = { request: (_: string, step: () => unknown) => step() };
    Object.assign(globalThis, { navigator: { locks } });
    const { calls } = fakeMarketplace({
      '/dealer/v2/listing/': call =>
        call.headers['X-Access-Token'] === ACCESS_TOKEN_OF_DEALER
          ? call.answer(401, { status: 'token expired' })
          : call.answer(200, { token: call.headers['X-Access-Token'] }),
    });
    const result = fetchNext(LISTINGS);
    await settle();
    // The same user with a different token, as a renewal in another tab would leave it.
    const renewedThere = tokenOf({ user_data: { user_id: 4821 }, issued: 'later' });
    const see = () => saveTokens({ access_token: renewedThere, refresh_token: 'refresh-2' });
    if (isSeenBefore) see();
    calls[1]!.answer(401, {});
    await settle();
    if (!isSeenBefore) see();
    // In the second row the pair turns up after the refusal. The client has to go on looking for a
    // while, and must have found it within this second.
    await jest.advanceTimersByTimeAsync(1000);
    await expect(result).resolves.toEqual({ token: renewedThere });
  });

  test("is renewed with another tab's refresh token, whose access token shows too late to count", async () => {
    const there = { access_token: tokenOf({ user_data: { user_id: 4821 } }), refresh_token: 'refresh-2' };
    const newest = {
      access_token: tokenOf({ user_data: { user_id: 4821 }, issued: 'last' }),
      refresh_token: 'refresh-3',
    };
    // Half of the other tab's pair is here already: its refresh token, still beside the old access
    // token.
    saveTokens({ ...there, access_token: ACCESS_TOKEN_OF_DEALER });
    const { calls } = fakeMarketplace({
      '/dealer/v2/listing/': call =>
        call.headers['X-Access-Token'] === newest.access_token
          ? call.answer(200, { is: 'there' })
          : call.answer(401, { status: 'token expired' }),
    });
    const result = fetchNext(LISTINGS);
    await settle();
    // The other half shows while the refresh is under way. The pair that the refresh brings is
    // newer and must take its place, so storage has to end with `refresh-3`.
    saveTokens(there);
    calls[1]!.answer(200, newest);
    await expect(result).resolves.toEqual({ is: 'there' });
    expect([getAccessToken(), getRefreshToken()]).toEqual(Object.values(newest));
  });

  // The next user has number 77 where the dealer has 4821, so the change of user can be read from
  // the token itself.
  test.each([
    ['a logout', undefined],
    ["the next user's sign-in", tokenOf({ user_data: { user_id: 77 } })],
  ])('renewed after %s brings the session not back, and nobody is signed out for it', async (_, next) => {
    const { calls } = fakeMarketplace({
      '/dealer/v2/listing/': call => call.answer(401, { status: 'expired' }),
    });
    const result = expect(fetchNext(LISTINGS)).rejects.toThrow('LateAnswer');
    await settle();
    removeTokens();
    if (next) saveTokens({ access_token: next, refresh_token: 'next user' });
    // The refresh succeeds, but for a session that is gone. Storing its pair would sign the former
    // user in again, or replace the next user's tokens.
    renewed(calls[1]!);
    await result;
    expect(getAccessToken()).toBe(next);
  });

  test("of an ended session is not replaced by the next user's, neither in a sent request nor in a waiting one", async () => {
    const { calls } = fakeMarketplace({ '/en/auth/refresh_token/': renewed });
    // The first request is sent and the second waits at the gate, so the change of user catches
    // one on each side of it.
    const results = [fetchNext(LISTINGS, { method: 'POST' }), fetchNext(LISTINGS)].map(result =>
      expect(result).rejects.toThrow('LateAnswer'),
    );
    await settle();
    removeTokens();
    saveTokens({ access_token: 'next user', refresh_token: 'next user' });
    calls[0]!.answer(401, { status: 'token expired' });
    await settle();
    // Neither a refresh nor the waiting request has gone out. Storage holds only the next user's
    // tokens by now, and either would have used them.
    expect(calls).toHaveLength(1);
    await Promise.all(results);
  });

  test("whose refresh is refused after its session has ended signs nobody in with the next user's temporary token", async () => {
    // The login stands ready to succeed, so a re-login would really sign somebody in; the list of
    // paths shows that none was tried.
    const { calls, paths } = fakeMarketplace({
      '/dealer/v2/listing/': answering(401, { status: 'expired' }),
      '/en/auth/login/': renewed,
    });
    const result = expect(fetchNext(LISTINGS)).rejects.toThrow('LateAnswer');
    await settle();
    removeTokens();
    saveTokens({ access_token: 'next user', refresh_token: 'next user' });
    saveTesrakTokens('next user');
    calls[1]!.answer(401, {});
    await result;
    expect(paths()).toEqual(['/dealer/v2/listing/', '/en/auth/refresh_token/']);
  });

  test('renewed while another account is chosen does not bring the request of the former one back', async () => {
    const { calls } = fakeMarketplace({ '/dealer/v2/listing/': answering(401, { status: 'expired' }) });
    const result = expect(fetchNext(LISTINGS, { method: 'POST' })).rejects.toThrow('LateAnswer');
    await settle();
    saveCurrentAccount({ agent_user_id: 78, agent_email: '', agent_name: '' });
    renewed(calls[1]!);
    await result;
    // The new pair is kept, as the user is the same, but the POST is not repeated: it would now go
    // out for account 78, which it was not meant for.
    expect(calls).toHaveLength(2);
    expect(getAccessToken()).toBe('access-2');
  });

  test('that the back end goes on refusing is renewed only once', async () => {
    const { paths } = fakeMarketplace({
      '/dealer/v2/listing/': call => call.answer(401, { status: 'expired' }),
      '/en/auth/refresh_token/': renewed,
    });
    await expect(fetchNext(LISTINGS)).rejects.toMatchObject({ status: 401 });
    // Listing, refresh, listing. The second 401 goes to the caller, as renewing again for each
    // refusal would have no end.
    expect(paths()).toHaveLength(3);
  });
});
