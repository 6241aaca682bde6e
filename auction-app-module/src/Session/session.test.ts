/*
 * Runs sign-on, restore and logout against a fake back office and a faked realtime login, while
 * the store, the headers and the session storage are the real ones. Most cases start an action,
 * let a second one overtake it or make it fail, and then compare four places that must agree on
 * the dealer: user state, request token, stored session and realtime login. The store and the
 * session modules are shared by all cases, so each begins by dropping what the one before has
 * left.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { configureStore } from '@reduxjs/toolkit';
import { type FakeAnswer, fakeBackOffice, held } from '../../test/fakeBackOffice';
import { placeAnOffer } from '../Api/auctions';
import { SessionHeaders } from '../Client/sessionHeaders';
import { ConfigManager } from '../Config/ConfigManager';
import { getRealtimeEmail, signInToRealtime, signOutOfRealtime } from '../Realtime/realtimeUser';
import { settleSignIn } from '../Realtime/signInOnDemand';
import { auctionReducers } from '../State/AuctionStore';
import { dropSession } from './dropSession';
import { restoreSession } from './restoreSession';
import { signOn } from './signOn';
import { readStoredSession } from './storedSession';

// The network counts as present throughout, so a failure comes from the answer or the rejected
// call that a case sets up.
jest.mock('../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));
jest.mock('../Realtime/connection', () => ({ isConnected: () => true }));
// These are bare functions here. Their behaviour is set before each test, because they share a
// variable that has to start empty.
jest.mock('../Realtime/realtimeUser', () => ({
  getRealtimeEmail: jest.fn(),
  signInToRealtime: jest.fn(),
  signOutOfRealtime: jest.fn(),
}));

const SIGN_ON = 'external/auction/auth';
const RESTORE = 'api/auction/auction_users/';
const logEvent = jest.fn();
const report = jest.fn();

const store = configureStore({ reducer: auctionReducers });
const khalid = { externalId: '318804', email: 'khalid@alnoor.example' };
const agency = { externalId: '555', email: 'sales@agency.example' };

/**
 * The auction user's id is the external id plus one, 318804 becoming 318805, so a mix-up of the
 * two shows in the assertions. The token carries the external id and a suffix, 318804-a, which
 * tells both whose it is and which sign-on it came from.
 */
const answerFor = ({ externalId, email }: typeof khalid, token = 'a'): FakeAnswer => ({
  headers: { 'access-token': `${externalId}-${token}`, client: 'phone', uid: email },
  body: {
    success: true,
    user: {
      id: Number(externalId) + 1,
      email,
      is_active: true,
      auction_user_profile: { is_verified: true, sys_generated_password: false },
      firebase_email: `bidder-${externalId}@auctions.example`,
      firebase_password: 'secret',
    },
  },
});
/**
 * Answers with whichever identity the request names, so the result shows who was really asked for.
 */
const anyone = ({ body }: { body: Record<string, unknown> }) =>
  answerFor({ externalId: String(body.external_id), email: String(body.email) });

beforeEach(async () => {
  jest.clearAllMocks();
  // The three fakes below read and write this one variable and so behave like a single realtime
  // login. A fresh one for each test keeps a login from leaking into the next.
  let realtimeEmail: string | undefined;
  jest.mocked(getRealtimeEmail).mockImplementation(async () => realtimeEmail);
  jest.mocked(signInToRealtime).mockImplementation(async email => void (realtimeEmail = email));
  jest.mocked(signOutOfRealtime).mockImplementation(async () => void (realtimeEmail = undefined));
  // Has to follow the fakes above: dropSession chains a catch onto the realtime sign-out, which
  // would break on a bare mock that returns undefined.
  await dropSession(store);
  ConfigManager.configure({
    settings: {
      sellvane_dealer_app: 'true',
      gearloft_api_url_debug: 'https://auctions.example/',
      auction_auth_token_debug: 'build-token',
      tenant: 'other',
    },
    logEvent,
    report,
  });
  // Comes after configure, so that the environment is worked out from the settings given there.
  await ConfigManager.setEnvs();
});

/** Everything that tells whose auctions these are. */
const whose = async () => ({
  user: store.getState().user.user?.email,
  token: SessionHeaders['access-token'],
  stored: (await readStoredSession())?.user.email,
  realtime: await getRealtimeEmail(),
});
const nobodys = { user: undefined, token: undefined, stored: undefined, realtime: undefined };
const belongsTo = ({ externalId, email }: typeof khalid, token = 'a') => ({
  user: email,
  token: `${externalId}-${token}`,
  stored: email,
  realtime: `bidder-${externalId}@auctions.example`,
});

test('a sign-on opens the auctions and leaves no secret where others can read it', async () => {
  fakeBackOffice({ [SIGN_ON]: anyone });
  await signOn(store, khalid, '.com');
  expect(await whose()).toEqual(belongsTo(khalid));
  expect(store.getState().user).toMatchObject({
    isUserLoggerIn: true,
    user: { id: 318805, isActive: true, isVerified: true, neverChangedPassword: false },
  });
  // The word secret is the realtime password and 318804-a the request token. Since toMatch needs a
  // string, this also fails if no entry was stored at all.
  expect(await AsyncStorage.getItem('AuctionUser')).not.toMatch(/secret|318804-a/);
});

test.each<[string, typeof khalid, FakeAnswer, object]>([
  ['refused, the same dealer', khalid, { status: 401 }, belongsTo(khalid)],
  ['unsuccessful, the same dealer', khalid, { body: { success: false } }, belongsTo(khalid)],
  ['refused, another account', agency, { status: 401 }, nobodys],
  ['unsuccessful, another account', agency, { body: { success: false } }, nobodys],
])('after a sign-on that is %s, nobody bids as somebody else', async (_, identity, answer, expected) => {
  // The first sign-on succeeds in each case, so there is a session to lose. A failed second one
  // leaves it standing for the same dealer but must not leave it in place for another account.
  fakeBackOffice({ [SIGN_ON]: anyone });
  await signOn(store, khalid, '.com');
  fakeBackOffice({ [SIGN_ON]: () => answer });
  await signOn(store, identity, '.com');
  expect(await whose()).toEqual(expected);
});

test.each<[string, () => Promise<void>, object]>([
  ['another account was chosen', () => signOn(store, agency, '.com'), belongsTo(agency)],
  ['the dealer has logged out', () => dropSession(store), nobodys],
])('an answer that comes after %s is dropped', async (_, goOn, expected) => {
  // Keeps the first dealer's answer back until the test releases it, while other identities are
  // answered at once.
  const late = held<FakeAnswer>();
  const office = fakeBackOffice({
    [SIGN_ON]: request => (request.body.external_id === khalid.externalId ? late.answer : anyone(request)),
  });
  const first = signOn(store, khalid, '.com');
  // Waits until the request is really out. Otherwise the second action could come before the first
  // has sent anything, and no late answer would be tested.
  while (!office.requests.length) await new Promise(setImmediate);
  await goOn();
  late.release(answerFor(khalid));
  await first;
  expect(await whose()).toEqual(expected);
});

test('a realtime sign-in that ends after the logout fills nothing', async () => {
  const late = held<void>();
  // Replaces the fake for one call, so the realtime email is not set by it. What counts here is
  // that the user state stays empty when the sign-in ends after the logout.
  jest.mocked(signInToRealtime).mockReturnValueOnce(late.answer);
  fakeBackOffice({ [SIGN_ON]: anyone });
  const first = signOn(store, khalid, '.com');
  while (!jest.mocked(signInToRealtime).mock.calls.length) await new Promise(setImmediate);
  await dropSession(store);
  late.release();
  await first;
  expect(await whose()).toEqual(nobodys);
});

test('callers that sign on for the same dealer at once share one request, and all wait for the session', async () => {
  const office = fakeBackOffice({ [SIGN_ON]: anyone });
  // The race ends with the faster caller. If one of them returned before the shared sign-on was
  // through, the user would still be missing in the next line.
  await Promise.race([signOn(store, khalid, '.com'), signOn(store, khalid, '.com')]);
  expect(store.getState().user.user?.email).toBe(khalid.email);
  expect(office.to(SIGN_ON)).toHaveLength(1);
});

test.each<[string, typeof khalid | undefined, string[]]>([
  ['goes out once more', undefined, ['318804-a', '318804-b']],
  ['does not go out under the account chosen meanwhile', agency, ['318804-a']],
])('a bid that meets an ended session %s', async (_, chosen, tokens) => {
  // The office accepts an offer only if its token ends in the newest suffix. Raising this from a
  // to b after the sign-on makes the token in use outdated, as if the session had ended on the
  // server.
  let newest = 'a';
  const office = fakeBackOffice({
    [SIGN_ON]: ({ body }) => answerFor(body.external_id === agency.externalId ? agency : khalid, newest),
    'api/auction/offers': async ({ headers }) => {
      // Changes the account while the bid is on its way. The bid is then refused for its old
      // token, and sending it again would place it under the other account, so it must fail
      // instead.
      if (chosen) await signOn(store, chosen, '.com');
      return headers['access-token']!.endsWith(newest) ? { body: { success: true } } : { status: 401 };
    },
  });
  await signOn(store, khalid, '.com');
  newest = 'b';
  const bid = placeAnOffer({ amount: 500, user_id: 318805, auction_id: 7 });
  if (chosen) await expect(bid).rejects.toThrow('LateAnswer');
  else await bid;
  expect(office.to('api/auction/offers').map(({ headers }) => headers['access-token'])).toEqual(tokens);
});

describe('at the next start', () => {
  const { id, email } = { id: 318805, email: khalid.email };
  const tokens = { 'access-token': '318804-kept', client: 'phone', uid: email };
  const entry = { user: { id, email }, tokens, externalId: khalid.externalId };
  // The answer brings no headers, so the token checked afterwards can only be the stored one,
  // ending in kept.
  const details = () => ({ ...answerFor(khalid), headers: {} });

  // Runs after the outer setup, whose dropSession clears the storage; the other way round the
  // entry would be gone before the test.
  beforeEach(() => AsyncStorage.setItem('AuctionUser', JSON.stringify(entry)));

  test('the stored session opens again, and tokens that lay open are put away', async () => {
    const office = fakeBackOffice({ [RESTORE]: details });
    await restoreSession(store);
    expect(await whose()).toEqual(belongsTo(khalid, 'kept'));
    // The details are asked for by the auction user's id, 318805, and already with the stored
    // tokens.
    expect(office.to(RESTORE)).toMatchObject([{ path: `${RESTORE}318805`, headers: tokens }]);
    expect(await AsyncStorage.getItem('AuctionUser')).not.toContain('318804-kept');
  });

  test.each([
    ['the same dealer, whose tokens are newer', khalid],
    ['another account', agency],
  ])('the restore gives way to a sign-on for %s', async (_, identity) => {
    const late = held<FakeAnswer>();
    const office = fakeBackOffice({ [RESTORE]: () => late.answer, [SIGN_ON]: anyone });
    const restored = restoreSession(store);
    // The restore must have sent its request before the sign-on starts; its answer is released
    // only after that sign-on has ended. The expected suffix a, not kept, shows that the older
    // tokens did not win.
    while (!office.to(RESTORE).length) await new Promise(setImmediate);
    await signOn(store, identity, '.com');
    late.release(details());
    await restored;
    expect(await whose()).toEqual(belongsTo(identity));
  });

  test('a refused restore keeps the stored session for the next start', async () => {
    // A server error says nothing about the stored session, so the entry has to survive although
    // no user is filled in.
    fakeBackOffice({ [RESTORE]: () => ({ status: 500 }) });
    await restoreSession(store);
    expect(await whose()).toMatchObject({ user: undefined, stored: email });
  });
});

test.each<[string, string[], FakeAnswer, string | undefined, string | undefined]>([
  ['refused for good', ['auth/wrong-password'], {}, 'firebase_sign_in_fail_third', undefined],
  [
    'of an unknown user, who gets new credentials',
    ['auth/user-not-found'],
    answerFor(khalid),
    undefined,
    'in',
  ],
  [
    'of an unknown user without new ones',
    ['auth/internal-error'],
    {},
    'firebase_sign_in_fail_second',
    undefined,
  ],
  [
    'refused twice',
    ['auth/invalid-credential', 'x'],
    answerFor(khalid),
    'firebase_sign_in_fail_forth',
    undefined,
  ],
])('a realtime sign-in %s leaves the auctions open', async (_, codes, second, event, isIn) => {
  // Each code fails one sign-in attempt, in this order. Once they are used up the fake works
  // again, so a single unknown-user code lets the second attempt succeed, while two codes fail
  // both.
  for (const code of codes) jest.mocked(signInToRealtime).mockRejectedValueOnce({ code });
  const office = fakeBackOffice({ [`${SIGN_ON}/firebase`]: () => second, [SIGN_ON]: anyone });
  await signOn(store, khalid, '.com');
  expect(store.getState().user.user?.email).toBe(khalid.email);
  // The whole list is compared, so an extra event fails the test as well, and a sign-in saved by
  // new credentials must tell none.
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(event ? [event] : []);
  expect(Boolean(await getRealtimeEmail())).toBe(Boolean(isIn));
  // A wrong password belongs to a known user, so no new credentials are asked for. In the other
  // cases the request names the auction user's id, 318805, rather than the dealer's 318804.
  if (codes[0] !== 'auth/wrong-password') {
    expect(office.to(`${SIGN_ON}/firebase`)).toMatchObject([
      { body: { email: khalid.email, external_id: '318805' }, headers: { 'auth-token': 'build-token' } },
    ]);
  }
});

// The first two cases share the status 401 and differ in the body alone. A dealer without an
// auction account is an expected answer and files no report; the other two do.
test.each<[string, FakeAnswer, number]>([
  ['no auction account', { status: 401, body: { success: false, error: 'No active auction account.' } }, 0],
  ['a refused build token', { status: 401, body: { error: 'Unknown app' } }, 1],
  ['a broken back office', { status: 500, body: { success: false } }, 1],
])('a sign-on that meets %s files so many crash reports', async (_, answer, reports) => {
  fakeBackOffice({ [SIGN_ON]: () => answer });
  await signOn(store, agency, '.com');
  expect(report).toHaveBeenCalledTimes(reports);
});

test.each([
  ['auth/network-request-failed', belongsTo(khalid).realtime],
  ['auth/wrong-password', undefined],
])(
  'the next listener tries a realtime sign-in again only when the network failed it: %s',
  async (code, email) => {
    // Fails the first attempt only. Whether the second one takes place is therefore visible in the
    // email: it is set after a network failure and stays undefined after a wrong password.
    jest.mocked(signInToRealtime).mockRejectedValueOnce({ code });
    fakeBackOffice({ [SIGN_ON]: anyone });
    await signOn(store, khalid, '.com');
    expect(await getRealtimeEmail()).toBeUndefined();
    // Plays the part of the next listener, which gives a sign-in that did not get through another
    // chance.
    await settleSignIn();
    expect(await getRealtimeEmail()).toBe(email);
  },
);

test('a realtime sign-in that the network fails time and again is counted once', async () => {
  const failure = { code: 'auth/network-request-failed' };
  // One rejection is for the sign-on and one for the retry by settleSignIn. Both attempts would
  // tell the same event, but they share one set of told events, so it is logged once.
  jest.mocked(signInToRealtime).mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
  fakeBackOffice({ [SIGN_ON]: anyone });
  await signOn(store, khalid, '.com');
  await settleSignIn();
  expect(await getRealtimeEmail()).toBeUndefined();
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(['firebase_sign_in_fail_third']);
});
