/*
 * Checks how a change is settled when its answer gets lost: by comparing what a search shows
 * before sending with what it shows afterwards. The tests script both the search and the sending,
 * and read the outcome as a result or as the kind of the failure. Timers are fake, and the line
 * returns when the listeners given to the mocked `followLineReturns` are called. One `sendOrFind`
 * and one session number serve all tests, so what is still being looked for has to end between
 * them.
 */
import { followLineReturns } from './lineReturns';
import { type FailureKind, RequestError } from './RequestError';
import { byAnybody, createSendOrFind, newSince, whenMade } from './sendOrFind';

// Unsubscribing does nothing here, so `lineIsBack` also calls listeners that have stopped.
// Clearing the mocks after each test empties that list.
jest.mock('./lineReturns', () => ({ followLineReturns: jest.fn(() => () => {}) }));

const MINE = { car: 'Camry', until: '8 May' };
const LAST_WEEKS = { car: 'Camry', until: '1 May' };
const UNKNOWN = 'unknown';

type State = object[] | typeof UNKNOWN;

let session = 1;
/**
 * The session is read through a function, so raising the number is enough to begin another one.
 */
const sendOrFind = createSendOrFind(() => session);

/** The line is gone for a moment, and this is its return. */
const lineIsBack = () =>
  (followLineReturns as jest.Mock<() => void, [() => void]>).mock.calls.forEach(([onReturn]) => onReturn());

const fail = (kind: FailureKind) => Promise.reject(new RequestError(kind));
const kindOf = (failure: RequestError) => failure.kind;

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // Nothing is looked for in the next test.
  session += 1;
  // The pauses still pending belong to the fake clock, so they have to run out before the real
  // timers return.
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  jest.clearAllMocks();
});

// What was sent is the Camry's, so only what is found for it counts as a trace.
test.each<[string, before: State, answer: FailureKind | 'good', after: State, told: string]>([
  ['a good answer', [], 'good', UNKNOWN, 'answered'],
  ['the answer got lost', [], 'cut', [MINE], 'found'],
  ['the repeat was refused', [], 'refused', [MINE], 'found'],
  ['bought again', [LAST_WEEKS], 'timeout', [MINE], 'found'],
  ['one of two', [LAST_WEEKS], 'timeout', [LAST_WEEKS, MINE], 'found'],
  ['nothing was done', [], 'timeout', [], 'timeout'],
  ['a colleague was first', [MINE], 'refused', [MINE], 'refused'],
  ['a colleague was first, and no answer', [MINE], 'trouble', [MINE], 'trouble'],
  ['what was there is gone', [LAST_WEEKS], 'refused', [], 'refused'],
  ['nobody knows what was there', UNKNOWN, 'timeout', [MINE], 'timeout'],
  ['nobody knows what is there', [], 'timeout', UNKNOWN, 'timeout'],
  ['never sent', [], 'offline', [MINE], 'offline'],
  ['the session has ended', [], 'loggedOut', [MINE], 'loggedOut'],
])('%s: before, answer, after, told', async (name, before, answer, after, told) => {
  // The first look comes before sending, the second after it. In 'one of two' LAST_WEEKS is in
  // both, so MINE alone may reach `resultOf`. In 'never sent' MINE is new as well, yet an offline
  // failure stays a failure.
  const looks = [before, after];
  const outcome = sendOrFind({
    name,
    send: async () => (answer === 'good' ? 'answered' : fail(answer)),
    search: newSince(async () => {
      const found = looks.shift()!;
      return found === UNKNOWN ? fail('cut') : found;
    }),
    resultOf: made => {
      expect(made).toEqual([MINE]);
      return 'found';
    },
  }).catch(kindOf);
  await jest.advanceTimersByTimeAsync(2000);
  expect(await outcome).toBe(told);
});

test('what is the same whoever does it counts also when it was there before', async () => {
  // Both looks show 'gone'. With `newSince` that would prove nothing, as for the colleague who was
  // first; here it turns the refusal into a result.
  const search = byAnybody(async () => ['gone']);
  const change = {
    name: 'delete',
    send: () => fail('refused'),
    search,
    resultOf: ([gone]: string[]) => gone,
  };
  expect(await sendOrFind(change)).toBe('gone');
});

test('what is new, but not as it was sent, is a colleague’s', async () => {
  let records = ['1 May, by hand'];
  const send = () => {
    records = ['8 May, by itself'];
    return fail('refused');
  };
  // The list does hold a new record, '8 May, by itself', but it does not pass the second argument,
  // which tells what was sent. So the refusal stands.
  const search = newSince(
    async () => records,
    record => record.endsWith('by hand'),
  );
  const outcome = sendOrFind({ name: 'refresh', send, search, resultOf: () => 'refreshed' });
  await expect(outcome).rejects.toMatchObject({ kind: 'refused' });
});

test('a look that hangs does not keep the change waiting for long, and proves nothing when it comes after it', async () => {
  const send = jest.fn(() => fail('timeout'));
  let answerLate = () => {};
  // This is the look before sending, and it stays open until `answerLate`. As it arrives after
  // `send`, its 'made' may already be the work of this change. It cannot serve as the state
  // before, so 'made' in the next look proves nothing either.
  const late = new Promise<string[]>(resolve => (answerLate = () => resolve(['made'])));
  const looks = [late, Promise.resolve(['made'])];
  const search = newSince(() => looks.shift() ?? fail('cut'));
  const outcome = sendOrFind({ name: 'late', send, search, resultOf: () => 'found' }).catch(kindOf);
  await jest.advanceTimersByTimeAsync(2000);
  expect(send).toHaveBeenCalled();
  answerLate();
  expect(await outcome).toBe('timeout');
});

describe('the line is gone right after the back end has booked', () => {
  /** Photographers, for whom a payment is found, and no word of the slot. */
  function setUp({ isMade = true, lookFailure = new RequestError('cut') } = {}) {
    // `payments` begins with an old entry, so that only a slot added since can count as found.
    const office = { isReached: true, payments: ['last week'] };
    const send = jest.fn();
    const showAnew = jest.fn();
    const told: string[] = [];
    const book = (slot: string) =>
      whenMade(
        sendOrFind({
          name: 'photographers',
          send: async () => {
            send(slot);
            // The list is replaced instead of extended: an earlier look has been handed the old
            // array, and would otherwise gain the new slot too.
            if (isMade) office.payments = [...office.payments, slot];
            office.isReached = false;
            return fail('cut');
          },
          search: newSince(async () => {
            if (!office.isReached) throw lookFailure;
            return office.payments;
          }),
          // Gives the slot of its own call, whatever was found. Together with the slot in the
          // callback's text, this shows whose result was told to whom.
          resultOf: () => slot,
          showAnew,
        }),
        (booked, isLater) => void told.push(isLater ? `later, to who chose ${slot}: ${booked}` : booked),
      ).catch((failure: RequestError) => void told.push(failure.kind));
    return { office, send, showAnew, told, book };
  }

  test('it is found and told once the line is back', async () => {
    const { office, told, showAnew, book } = setUp();
    await book('Monday');
    office.isReached = true;
    lineIsBack();
    await jest.advanceTimersByTimeAsync(0);
    expect(told).toEqual(['cut', 'later, to who chose Monday: Monday']);
    expect(showAnew).toHaveBeenCalledTimes(1);
  });

  test('it is looked for at longer and longer pauses, and then whenever the line returns', async () => {
    const { office, told, book } = setUp();
    await book('Monday');
    // Ten minutes without a line use up the timed looks. In the next ten the back end could
    // answer, but nothing may be told until the line returns.
    await jest.advanceTimersByTimeAsync(600_000);
    office.isReached = true;
    await jest.advanceTimersByTimeAsync(600_000);
    expect(told).toEqual(['cut']);
    lineIsBack();
    await jest.advanceTimersByTimeAsync(0);
    expect(told).toEqual(['cut', 'later, to who chose Monday: Monday']);
  });

  // The blocker carries a timeout as its `cause`, and has to be handled like the plain cut.
  test.each([
    new RequestError('cut'),
    Object.assign(new RequestError('blocker'), { cause: new RequestError('timeout') }),
  ])('a second try, also for another day, settles the first and sends nothing: %j', async lookFailure => {
    const { office, send, told, book } = setUp({ lookFailure });
    await book('Monday');
    // Still gone: nobody knows more than before.
    await book('Tuesday');
    office.isReached = true;
    await book('Tuesday');
    await jest.advanceTimersByTimeAsync(60_000);
    // Monday's payment settles the third call, so Tuesday is never sent. Told are 'cut' for
    // Monday, 'cut' for Tuesday with the line still gone, and then 'Monday'.
    expect(send.mock.calls).toEqual([['Monday']]);
    expect(told).toEqual(['cut', 'cut', 'Monday']);
  });

  test('what is found after two tries is told to the second', async () => {
    const { office, told, book } = setUp();
    await book('Monday');
    await book('Tuesday');
    office.isReached = true;
    lineIsBack();
    await jest.advanceTimersByTimeAsync(60_000);
    // The result is Monday's, since that was sent, but the callback is Tuesday's, the newest one.
    expect(told).toEqual(['cut', 'cut', 'later, to who chose Tuesday: Monday']);
  });

  test('a second try is sent when the first was not made', async () => {
    // Without a payment the look shows that Monday left nothing, which frees Tuesday to be sent.
    // It ends as 'cut' too, because `send` takes the line down again.
    const { office, send, told, book } = setUp({ isMade: false });
    await book('Monday');
    office.isReached = true;
    await book('Tuesday');
    expect(send.mock.calls).toEqual([['Monday'], ['Tuesday']]);
    expect(told).toEqual(['cut', 'cut']);
  });

  test('the next session hears nothing of it, and its own change is sent', async () => {
    const { office, send, told, book } = setUp();
    await book('Monday');
    // Monday's open try belongs to the session before: it may neither be told in this one nor hold
    // Tuesday back.
    session += 1;
    office.isReached = true;
    lineIsBack();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(told).toEqual(['cut']);
    await book('Tuesday');
    expect(send).toHaveBeenCalledTimes(2);
  });
});

test('without knowing what was there nothing is proved, but the screens load anew once the line is back', async () => {
  const showAnew = jest.fn();
  let isGone = true;
  // The look before sending fails too, so what appears later has nothing to be compared with. The
  // change stays failed, and `showAnew` is all that the returning line may bring.
  const search = newSince(async () => (isGone ? fail('cut') : ['made, by whomever']));
  const change = { name: 'premium', send: () => fail('cut'), search, resultOf: () => 'found', showAnew };
  await expect(sendOrFind(change)).rejects.toMatchObject({ kind: 'cut' });
  expect(showAnew).not.toHaveBeenCalled();
  isGone = false;
  lineIsBack();
  await jest.advanceTimersByTimeAsync(0);
  expect(showAnew).toHaveBeenCalledTimes(1);
});
