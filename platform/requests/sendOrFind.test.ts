import { type FailureKind, RequestError } from './RequestError';
import { byAnybody, newSince, sendOrFind } from './sendOrFind';

const MINE = { car: 'Camry', until: '8 May' };
const LAST_WEEKS = { car: 'Camry', until: '1 May' };
const UNKNOWN = 'unknown';

type State = object[] | typeof UNKNOWN;

afterEach(() => jest.useRealTimers());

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
])('%s: before, answer, after, told', async (_, before, answer, after, told) => {
  const looks = [before, after];
  const look = async () => {
    const found = looks.shift()!;
    if (found === UNKNOWN) throw new RequestError('cut');
    return found as object[];
  };
  const send = async () => {
    if (answer !== 'good') throw new RequestError(answer);
    return 'answered';
  };
  const outcome = sendOrFind(send, newSince(look), made => {
    expect(made).toEqual([MINE]);
    return 'found';
  });
  expect(await outcome.catch((failure: RequestError) => failure.kind)).toBe(told);
});

test('what is the same whoever does it counts also when it was there before', async () => {
  const refuse = () => Promise.reject(new RequestError('refused'));
  expect(
    await sendOrFind(
      refuse,
      byAnybody(async () => ['gone']),
    ),
  ).toEqual(['gone']);
});

test('a look that hangs hardly keeps the change waiting, and proves nothing when it comes after it', async () => {
  jest.useFakeTimers();
  const send = jest.fn(async () => Promise.reject(new RequestError('timeout')));
  let answerLate = () => {};
  const late = new Promise<string[]>(resolve => (answerLate = () => resolve(['made'])));
  const looks = [late, Promise.resolve(['made'])];
  const outcome = sendOrFind(
    send,
    newSince(() => looks.shift()!),
  ).catch(failure => failure.kind);
  await jest.advanceTimersByTimeAsync(100);
  expect(send).toHaveBeenCalled();
  answerLate();
  expect(await outcome).toBe('timeout');
});
