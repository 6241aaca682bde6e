/*
 * Runs `createChanges` against a simulated back end, device store and clock. `buy` sends one
 * purchase through `onceMade` and returns the words its buyer would read, or the kind of failure;
 * `watch` collects in `told` what the watcher finds later. Tests steer both by changing the shared
 * `office` and `phone` between calls, so the order of those steps is what a case is about. The
 * clock stands still until a test moves it, which decides when the watcher looks and how old an
 * open try is. `office.looks` and `phone.mark` are not reset between tests.
 */
import { answers, type ChangeKind, createChanges, onceMade } from './changes';
import { type FailureKind, RequestError } from './RequestError';

// The watcher calls a stop function for each subscription when it ends, so the mock has to return
// one. With this source silent, looks start from timers, from `answers` or from a change left
// open.
jest.mock('./lineReturns', () => ({ followLineReturns: () => () => {} }));

interface Record {
  id: number;
  car: string;
  chosen: string;
}

/** A back end that keeps what was bought, and a line that may carry nothing. */
const office = { isReached: true, records: [] as Record[], looks: 0 };
/** Whoever holds the phone, and what lies on it. */
const phone = { owner: 'Omar', mark: 1, text: '', isFull: false };

const premium: ChangeKind<string, Record, string[]> = {
  name: 'premium',
  async look(car) {
    // Counted before the line is checked, so a look that fails counts too.
    office.looks += 1;
    if (!office.isReached) throw new RequestError('cut');
    return office.records.filter(record => record.car === car);
  },
  isAsChosen: (record, chosen) => record.chosen === chosen,
  resultOf: found => found.map(({ car }) => car),
  mustBeNew: true,
  isSlow: true,
};

/**
 * Each call stands for another run of the app or another tab. It shares only `phone` with the
 * others, so what it knows of older tries comes from `phone.text`.
 */
const startApp = () =>
  createChanges({
    readOwner: () => phone.owner,
    readMark: () => phone.mark,
    store: {
      read: async () => phone.text,
      write: async text => {
        if (phone.isFull) throw new Error('The quota has been exceeded');
        phone.text = text;
      },
    },
  });

let app = startApp();
const sent = jest.fn();
const told: string[] = [];
let stopWatching = () => {};

const watch = (kind: object = premium) => {
  // Stopping also clears what that app remembers of last tries and of changes just found.
  stopWatching();
  stopWatching = app.watch(
    async () => [kind as ChangeKind],
    ({ chosen, things }) => void told.push(`told: ${chosen} for ${things.join()}`),
  );
};

type Mishap = 'lost with the line' | FailureKind;

/** Buys, and says what the buyer reads. */
async function buy(chosen: string, cars = ['Camry'], mishap?: Mishap, isDone = true, kind = premium) {
  const send = async () => {
    sent(chosen, ...cars);
    // The id is the number of records so far, so buying the same car twice leaves ids 0 and 1, and
    // the look before the second purchase lists only 0. Recording comes before the mishap: the
    // purchase is made although `send` fails.
    if (isDone) cars.forEach(car => office.records.push({ id: office.records.length, car, chosen }));
    if (mishap === 'lost with the line') office.isReached = false;
    if (mishap) throw new RequestError(mishap === 'lost with the line' ? 'cut' : mishap);
    return cars;
  };
  const outcome = onceMade(app.change(kind, chosen, send, cars), (made, isLater) => {
    const words = `${made.isEarlier ? 'earlier: ' : ''}${made.chosen} for ${made.result.join()}`;
    if (isLater) told.push(`later, to who chose ${chosen}: ${words}`);
    return words;
  }).catch((failure: RequestError) => failure.kind);
  // Lets pending promises run without moving the clock. A purchase that waits for a time limit is
  // still open after this, and the test has to advance the timers itself.
  await jest.advanceTimersByTimeAsync(0);
  return outcome;
}

const minutes = (count: number) => jest.advanceTimersByTimeAsync(count * 60_000);

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(office, { isReached: true, records: [] });
  Object.assign(phone, { owner: 'Omar', text: '', isFull: false });
  told.length = 0;
  sent.mockClear();
  app = startApp();
});
afterEach(() => {
  // `answers` belongs to the module, not to one app, so a watcher left running would also react in
  // later tests.
  stopWatching();
  jest.useRealTimers();
});

/**
 * Id 99 cannot clash with the small ids that `buy` hands out. Since the choice is also 'manual',
 * only its presence in the look before sending tells it from the buyer's own purchase.
 */
const colleagues = { id: 99, car: 'Camry', chosen: 'manual' };

test.each<[string, mishap: Mishap | undefined, isDone: boolean, colleaguesBefore: boolean, read: string]>([
  ['a good answer', undefined, true, false, 'manual for Camry'],
  ['the answer got lost', 'cut', true, false, 'manual for Camry'],
  ['the repeat was refused', 'refused', true, false, 'manual for Camry'],
  ['a back end in trouble has done it', 'trouble', true, true, 'manual for Camry'],
  ['nothing was done', 'timeout', false, false, 'timeout'],
  ['a colleague was first, and it was refused', 'refused', false, true, 'refused'],
  ['a colleague was first, and no answer came', 'trouble', false, true, 'trouble'],
  ['the session has ended', 'loggedOut', false, false, 'loggedOut'],
])('%s: what the buyer reads', async (_, mishap, isDone, isColleagueFirst, read) => {
  if (isColleagueFirst) office.records.push(colleagues);
  expect(await buy('manual', ['Camry'], mishap, isDone)).toBe(read);
});

test('a full device neither turns a purchase into a failure nor lets it be paid twice', async () => {
  phone.isFull = true;
  expect(await buy('manual')).toBe('manual for Camry');
  // Every write fails here, so `phone.text` stays empty and the next try can learn of this one
  // only from the memory of the running app.
  await buy('automatic', ['Patrol'], 'lost with the line');
  office.isReached = true;
  expect(await buy('manual', ['Patrol'])).toBe('earlier: automatic for Patrol');
});

test('a refusal that may be that of a repeat is looked into once the line is back', async () => {
  const send = async () => {
    office.records.push({ id: 0, car: 'Camry', chosen: 'manual' });
    office.isReached = false;
    throw new RequestError('refused');
  };
  const outcome = app.change(premium, 'manual', send, ['Camry']);
  await expect(outcome).rejects.toMatchObject({ kind: 'refused' });
  office.isReached = true;
  watch();
  // The pauses of 0, 5, 10 and 25 seconds put looks at 0, 5, 15 and 40 seconds, all within this
  // minute.
  await minutes(1);
  expect(told).toEqual(['told: manual for Camry']);
});

test('what a colleague has chosen otherwise is no proof', async () => {
  const send = async () => {
    // The record appears after the first look, so its id counts as new. Only `isAsChosen` rules it
    // out.
    office.records.push({ ...colleagues, chosen: 'automatic' });
    throw new RequestError('refused');
  };
  await expect(app.change(premium, 'manual', send, ['Camry'])).rejects.toMatchObject({ kind: 'refused' });
});

describe('after a purchase whose answer was lost with the line', () => {
  beforeEach(async () => {
    expect(await buy('automatic', ['Camry'], 'lost with the line')).toBe('cut');
  });

  test('another try says what holds, as it was chosen then; the one after that buys again', async () => {
    // The look before sending fails too, so the first try stays open and nothing is sent.
    expect(await buy('manual')).toBe('cut');
    office.isReached = true;
    expect(await buy('manual')).toBe('earlier: automatic for Camry');
    expect(sent).toHaveBeenCalledTimes(1);
    expect(await buy('manual')).toBe('manual for Camry');
    expect(sent).toHaveBeenCalledTimes(2);
  });

  test('the same holds when the app was closed in between', async () => {
    app = startApp();
    office.isReached = true;
    expect(await buy('manual')).toBe('earlier: automatic for Camry');
    expect(sent).toHaveBeenCalledTimes(1);
  });

  test('it is told once the line carries something again, and a later purchase is a new one', async () => {
    watch();
    // The timed looks are used up after 65 seconds. A failed look closes nothing, however old the
    // change is, so it is still there when `answers` reports a working line.
    await minutes(10);
    expect(told).toEqual([]);
    office.isReached = true;
    answers.notify();
    await jest.advanceTimersByTimeAsync(0);
    expect(told).toEqual(['later, to who chose automatic: automatic for Camry', 'told: automatic for Camry']);
    // Too soon for having read it.
    expect(await buy('manual')).toBe('earlier: automatic for Camry');
    expect(await buy('automatic')).toBe('automatic for Camry');
    expect(sent).toHaveBeenCalledTimes(2);
  });

  test('another tab that hears of it first keeps nothing from this one', async () => {
    office.isReached = true;
    const closeTab = startApp().watch(
      async () => [premium as ChangeKind],
      () => {},
    );
    await minutes(1);
    expect(phone.text).toBe('[]');
    watch();
    await minutes(1);
    expect(told).toContain('told: automatic for Camry');
    closeTab();
  });

  test('only the last try hears of it, with what the first had chosen', async () => {
    watch();
    // This try fails at its first look and takes the place of the earlier one in `lastTries`,
    // under the same time.
    await buy('manual');
    office.isReached = true;
    await minutes(1);
    expect(told).toEqual(['later, to who chose manual: automatic for Camry', 'told: automatic for Camry']);
  });

  test('the next user hears nothing of it and buys; its owner hears of it when they are back', async () => {
    office.isReached = true;
    phone.owner = 'Sara';
    watch();
    expect(await buy('manual')).toBe('manual for Camry');
    await minutes(2);
    expect(told).toEqual([]);
    phone.owner = 'Omar';
    watch();
    await minutes(1);
    expect(told).toContain('told: automatic for Camry');
  });
});

test('a second try for one of two cars finds that one, and the other is told by itself', async () => {
  await buy('manual', ['Camry', 'Patrol'], 'lost with the line');
  office.isReached = true;
  // Both cars were stored with the same time, but closing matches the thing as well, so Patrol
  // stays open.
  expect(await buy('manual', ['Camry'])).toBe('earlier: manual for Camry');
  watch();
  await minutes(1);
  expect(sent).toHaveBeenCalledTimes(1);
  expect(told).toContain('told: manual for Patrol');
});

test('while the back end may still be at work nothing is paid twice; after that it is sent again', async () => {
  expect(await buy('manual', ['Camry'], 'timeout', false)).toBe('timeout');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await buy('manual')).toBe('unsettled');
  office.records.push({ id: 7, car: 'Camry', chosen: 'manual' });
  expect(await buy('manual')).toBe('earlier: manual for Camry');

  expect(await buy('manual', ['Patrol'], 'timeout', false)).toBe('timeout');
  // A try counts as recent below 60,000 milliseconds. At exactly that age it no longer blocks a
  // new one.
  await minutes(1);
  expect(await buy('manual', ['Patrol'])).toBe('manual for Patrol');
  expect(sent).toHaveBeenCalledTimes(3);
});

test('a clock that is put right in between changes nothing about that', async () => {
  jest.setSystemTime(Date.now() + 600_000);
  await buy('manual', ['Patrol']);
  // The last try now lies 600 seconds ahead. Counting on from it would date the next one 600,001
  // milliseconds ahead, still 570,001 after the 30 seconds below, so it would not count as recent
  // and would be sent again.
  jest.setSystemTime(Date.now() - 600_000);
  expect(await buy('manual', ['Camry'], 'timeout', false)).toBe('timeout');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await buy('manual')).toBe('unsettled');
});

test('what a colleague has done by the next morning is told to nobody as their own', async () => {
  await buy('manual', ['Camry'], 'cut', false);
  await minutes(13 * 60);
  // New id, same choice: `findMade` would accept this record, so the outcome depends on the open
  // change no longer being read after 13 hours.
  office.records.push(colleagues);
  watch();
  await minutes(1);
  expect(told).toEqual([]);
});

test('nothing leaves in the name of whoever has signed in while somebody looked', async () => {
  let answer = (_: Record[]) => {};
  const look = () => new Promise<Record[]>(resolve => (answer = resolve));
  const outcome = buy('manual', ['Camry'], undefined, true, { ...premium, look });
  await jest.advanceTimersByTimeAsync(0);
  phone.mark += 1;
  phone.owner = 'Sara';
  // The look succeeds, but the owner and mark are compared again after the wait, before anything
  // is sent.
  answer([]);
  expect(await outcome).toBe('late');
  expect(sent).not.toHaveBeenCalled();
});

test.each<[string, () => Promise<Record[]>, read: string]>([
  ['nobody is kept from buying when the look is refused', () => fail('refused'), 'manual for Camry'],
  ['nor by a back end in trouble', () => fail('trouble'), 'manual for Camry'],
  ['nothing is sent on a line that fails it', () => fail('cut'), 'offline'],
  ['nor on one that swallows everything', () => new Promise(() => {}), 'offline'],
])('%s', async (_, look, read) => {
  const outcome = buy('manual', ['Camry'], undefined, true, { ...premium, look });
  // As long as the patience for a look before sending, so the look that never answers ends as a
  // timeout.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await outcome).toBe(read);
});

const fail = (kind: FailureKind) => Promise.reject(new RequestError(kind));

test('what may be repeated is sent at once, and the last choice holds', async () => {
  const pause = { ...premium, name: 'pause', mustBeNew: false, isSlow: false, isRepeatable: true };
  await buy('sold', ['Camry'], 'lost with the line', false, pause);
  // The failed first try has already looked once, so only the difference shows that the second one
  // did not look.
  const looks = office.looks;
  expect(await buy('too expensive', ['Camry'], undefined, true, pause)).toBe('too expensive for Camry');
  expect([office.looks - looks, sent.mock.calls.length]).toEqual([0, 2]);
  expect(JSON.parse(phone.text)).toEqual([]);
});
