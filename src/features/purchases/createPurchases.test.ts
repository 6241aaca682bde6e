import { inTurn } from '@sellvane/platform/requests/inTurn';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import fc from 'fast-check';
import type { OpenPurchase } from '#/core/storage';
import { createPurchases, type Made, type PurchaseKind } from './createPurchases';

let lineIsBack = () => {};
jest.mock('@sellvane/platform/requests/lineReturns', () => ({
  followLineReturns(listener: () => void) {
    lineIsBack = listener;
    return () => {};
  },
}));

const MINUTE = 60_000;
const CARS = Array.from({ length: 12 }, (_, index) => `car ${index + 1}`);
const [FIRST, LAST] = [CARS[0]!, CARS.at(-1)!];

/** What becomes of a purchase that leaves the phone: whether it is made, and the answer that comes after so long. */
const FATES = {
  'all is well': { isMade: true, answer: 'good', after: 100 },
  'the answer is lost': { isMade: true, answer: 'cut', after: 100 },
  'the line dies, and the work is done a minute later': { isMade: 'late', answer: 'timeout', after: 20_000 },
  'the back end gives up halfway, and goes on later': { isMade: 'halfway', answer: 'trouble', after: 5_000 },
  'it never arrives': { isMade: false, answer: 'timeout', after: 20_000 },
  'it is refused': { isMade: false, answer: 'refused', after: 100 },
  'it is made, repeated by the browser and refused then': { isMade: true, answer: 'refused', after: 100 },
} as const;
type Fate = keyof typeof FATES;

/** How the back end answers who looks for what was bought. */
const LINES = ['good', 'fails', 'fails for the first', 'hangs', 'takes three seconds'] as const;

interface Press {
  buyer: string;
  cars: string[];
  isAutomatic: boolean;
  pressedAt: number;
  sentAt?: number;
  /** When the buyer knows that it was made. */
  knownAt?: number;
}

/** A phone that several people use, and a back end. Whatever happens, it checks what must always hold. */
function createWorld() {
  const phone = { user: 'Omar', session: 0, purchases: '[]', clockSetAt: -Infinity, openedAt: -Infinity };
  const office = {
    line: 'good' as (typeof LINES)[number],
    lineSince: 0,
    looks: [] as number[],
    bought: [] as { car: string; press: Press; day: number }[],
    /** What it is still at work on. */
    coming: new Set<{ cars: string[]; press: Press }>(),
    /** It has refused a repeat, and would refuse another one. */
    refuses: new Set<string>(),
  };
  const presses: Press[] = [];
  /** The day of the last purchase, as the screens know it. */
  const shown = new Map<string, number>();
  const now = () => performance.now();
  const begin = Date.now() - now();
  /** What has gone wrong. A failure that is thrown would only be taken for one of the back end's. */
  const faults = new Set<string>();
  const check = (isTrue: boolean, fault: string) => void (isTrue || faults.add(fault));
  const lastOf = (car: string) => office.bought.findLast(each => each.car === car);

  /** Phones send five requests at a time, and each takes a third of a second. */
  const lines = Array.from({ length: 5 }, inTurn);
  const pass = (milliseconds: number) => new Promise(done => setTimeout(done, milliseconds));

  async function look(car: string) {
    office.looks = [...office.looks, now()].filter(time => now() - time < MINUTE);
    check(office.looks.length <= 20, 'more than 20 looks within a minute');
    await lines[office.looks.length % lines.length]!(() => pass(300));
    const { line } = office;
    if (line === 'fails' || (line === 'fails for the first' && car === FIRST))
      throw new RequestError('trouble');
    if (line === 'hangs') await new Promise(() => {});
    if (line === 'takes three seconds') await pass(3000);
    return lastOf(car);
  }
  const premium: PurchaseKind<boolean> = {
    name: 'premium',
    success: 'listing_premium_success',
    async isMade(car, { notes, chosen }, ask) {
      const last = await ask(() => look(car));
      return last !== undefined && last.day > Number(notes[car]) && last.press.isAutomatic === chosen;
    },
  };

  function beTold({ owner, things, chosen, isVague, ...made }: Made, timeToRead = 0) {
    const isMade = (car: string) =>
      office.bought.some(each => each.car === car && each.press.isAutomatic === chosen);
    check(isVague ? things.some(isMade) : things.every(isMade), 'told as made, and the back end has none');
    const { notes } = made as unknown as OpenPurchase;
    const isNew = (car: string) => (lastOf(car)?.day ?? 0) > Number(notes[car]);
    const isMissed = Object.keys(notes).some(car => isNew(car) && lastOf(car)!.press.isAutomatic === chosen);
    check(things.length > 0 || !isMissed, 'told that nothing was bought, and something was');
    for (const car of things) {
      for (const press of presses)
        if (press.buyer === owner && press.cars.includes(car)) press.knownAt ??= now() + timeToRead;
      shown.set(car, lastOf(car)?.day ?? 0);
    }
  }

  function startApp() {
    let isClosed = false;
    const { buy, watch, found } = createPurchases(
      { premium },
      () => phone.user,
      () => (isClosed ? 'closed' : phone.session),
      {
        read: () => ({ purchases: JSON.parse(phone.purchases) as OpenPurchase[] }),
        write: ({ purchases }) => void (phone.purchases = JSON.stringify(purchases)),
      },
    );
    found.subscribe(made => beTold(made, 10_000));
    let stop = watch();
    return {
      buy,
      watchAnew() {
        stop();
        stop = watch();
      },
      close() {
        isClosed = true;
        stop();
      },
    };
  }
  let app = startApp();

  function send(press: Press, fate: Fate) {
    const { isMade, answer, after } = FATES[fate];
    press.sentAt = now();
    check(phone.user === press.buyer, 'sent in the name of somebody else');
    check(now() - press.pressedAt <= 5000, 'kept back for more than five seconds');
    const isRefused = press.cars.some(car => office.refuses.has(car));
    const buyFor = async (cars: string[], delay: number) => {
      const work = { cars, press };
      office.coming.add(work);
      if (delay) await pass(delay);
      office.coming.delete(work);
      for (const car of cars) office.bought.push({ car, press, day: office.bought.length + 1 });
    };
    if (isMade && !isRefused) {
      press.cars.forEach(car => checkPaidOnce(car, press));
      const half = isMade === 'halfway' ? press.cars.length / 2 : press.cars.length;
      void buyFor(press.cars.slice(0, half), isMade === 'late' ? 59_000 : 0);
      void buyFor(press.cars.slice(half), 15_000);
      if (answer === 'refused') press.cars.forEach(car => office.refuses.add(car));
    }
    return new Promise<string[]>((resolve, reject) =>
      setTimeout(() => {
        const kind = isRefused ? 'refused' : answer;
        if (kind === 'good') resolve(press.cars);
        else reject(new RequestError(kind));
      }, after),
    );
  }

  /** A second payment needs a minute in which nobody could see the first one. */
  function checkPaidOnce(car: string, press: Press) {
    const first = lastOf(car)?.press;
    if (!first || first.buyer !== press.buyer || press.pressedAt >= (first.knownAt ?? Infinity)) return;
    check(now() - first.sentAt! >= MINUTE, 'paid twice within a minute');
    const couldBeSeen = office.line === 'good' && office.lineSince < press.pressedAt;
    check(!couldBeSeen, 'paid twice, though the first payment could be seen');
  }

  /** A car that is told as left out is not still to come, with this press or one before. */
  function checkLeftOut({ things }: Made, press: Press) {
    const isLeftOut = (car: string) => press.cars.includes(car) && !things.includes(car);
    const sent = presses.slice(0, presses.indexOf(press) + 1).filter(({ buyer }) => buyer === press.buyer);
    const isComing = [...office.coming].some(work => sent.includes(work.press) && work.cars.some(isLeftOut));
    check(!isComing, 'told as left out, though the back end is still at work on it');
  }

  /** When an earlier run of the app has sent something, only the phone's clock knows. */
  const aMinuteAfter = (event: 'clockSetAt' | 'openedAt') =>
    jest.advanceTimersByTimeAsync(Math.max(0, phone[event] + MINUTE - now()));

  return {
    faults,
    async press(cars: string[], isAutomatic: boolean, fate: Fate) {
      const press: Press = { buyer: phone.user, cars, isAutomatic, pressedAt: now() };
      presses.push(press);
      const notes = Object.fromEntries(cars.map(car => [car, `${shown.get(car) ?? 0}`]));
      app
        .buy('premium', isAutomatic, notes, () => send(press, fate))
        .then(
          made => {
            checkLeftOut(made, press);
            beTold(made);
          },
          ({ kind }: RequestError) => {
            if (press.sentAt !== undefined || kind === 'late') return;
            // Nobody is kept from buying for longer than the back end may be at work on an earlier try.
            check(kind === 'unsettled', 'kept back without a reason');
            const isSame = (other: Press) =>
              other.buyer === press.buyer && other.cars.some(car => cars.includes(car));
            const lastSent = Math.max(...presses.filter(isSame).map(({ sentAt = -Infinity }) => sentAt));
            check(now() - Math.max(lastSent, phone.openedAt) <= MINUTE, 'kept back for more than a minute');
          },
        );
      await jest.advanceTimersByTimeAsync(0);
    },
    wait: (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000),
    async lineBecomes(line: (typeof LINES)[number]) {
      Object.assign(office, { line, lineSince: now() });
      if (line === 'good') lineIsBack();
    },
    async closeAndOpen() {
      await aMinuteAfter('clockSetAt');
      phone.openedAt = now();
      for (const press of presses) if (press.knownAt) press.knownAt = Math.min(press.knownAt, now());
      app.close();
      office.looks = [];
      app = startApp();
    },
    async signIn(user: string) {
      Object.assign(phone, { user, session: phone.session + 1 });
      app.watchAnew();
    },
    async setClock(minutesOff: number) {
      await aMinuteAfter('openedAt');
      phone.clockSetAt = now();
      jest.setSystemTime(begin + now() + minutesOff * MINUTE);
    },
  };
}

type World = Omit<ReturnType<typeof createWorld>, 'faults'>;
type Step = { [Name in keyof World]: [Name, ...Parameters<World[Name]>] }[keyof World];

const someCars = fc.constantFrom([FIRST], [LAST], [FIRST, LAST], CARS);
const press = fc.tuple(
  fc.constant('press' as const),
  someCars,
  fc.boolean(),
  fc.constantFrom(...(Object.keys(FATES) as Fate[])),
);
const step: fc.Arbitrary<Step> = fc.oneof(
  { weight: 4, arbitrary: press },
  { weight: 4, arbitrary: fc.tuple(fc.constant('wait' as const), fc.constantFrom(1, 8, 30, 61, 600)) },
  { weight: 2, arbitrary: fc.tuple(fc.constant('lineBecomes' as const), fc.constantFrom(...LINES)) },
  fc.tuple(fc.constant('closeAndOpen' as const)),
  fc.tuple(fc.constant('signIn' as const), fc.constantFrom('Omar', 'Sara')),
  fc.tuple(fc.constant('setClock' as const), fc.constantFrom(-300, -1, 0, 1, 300)),
);

test('whatever happens, nothing is paid twice unseen, and nobody is kept from buying for more than a minute', async () => {
  const course = fc.asyncProperty(fc.array(step, { maxLength: 12 }), async steps => {
    jest.useFakeTimers();
    const world = createWorld();
    for (const [name, ...given] of steps)
      await (world[name] as (...given: unknown[]) => Promise<void>)(...given);
    await world.wait(120);
    jest.clearAllTimers();
    expect([...world.faults]).toEqual([]);
  });
  // The same courses each time. Another seed looks further.
  await fc.assert(course, { numRuns: 3000, seed: 1 });
});

/** One buyer, and a back end whose answers to purchases are all lost. */
function startShop({ isDeviceFull = false } = {}) {
  jest.useFakeTimers();
  let kept: OpenPurchase[] = [];
  const office = { hasLine: true, bought: new Set<string>(), told: [] as string[][] };
  const premium: PurchaseKind<string> = {
    name: 'premium',
    success: 'listing_premium_success',
    async isMade(car) {
      if (!office.hasLine) throw new RequestError('cut');
      return office.bought.has(car);
    },
  };
  const store = {
    read: () => ({ purchases: kept }),
    write: ({ purchases }: { purchases: OpenPurchase[] }) => void (isDeviceFull || (kept = purchases)),
  };
  const { buy, watch, found } = createPurchases(
    { premium },
    () => 'Omar',
    () => 1,
    store,
  );
  found.subscribe(({ things }) => void office.told.push(things));
  const send = jest.fn((cars: string[]) => {
    cars.forEach(car => office.bought.add(car));
    return Promise.reject(new RequestError('cut'));
  });
  const press = (...cars: string[]) =>
    buy('premium', '', Object.fromEntries(cars.map(car => [car, ''])), () => send(cars)).catch(() => {});
  return { office, send, press, watch };
}

test.each([false, true])(
  'what could not be seen at first is never paid again; a full device: %s',
  async isDeviceFull => {
    const { office, send, press } = startShop({ isDeviceFull });
    office.hasLine = false;
    await press('car 1');
    await press('car 2');
    office.hasLine = true;
    expect(await press('car 1', 'car 2')).toMatchObject({ things: ['car 1'], isEarlier: true });
    // Each is told of, once.
    expect(office.told).toEqual([['car 2']]);
    expect(send).toHaveBeenCalledTimes(2);
  },
);

test.each([
  ['has never arrived is told as such, once', 'timeout', [[]]],
  ['was not allowed is told by its refusal only', 'permissionsChanged', []],
] as const)(
  'a purchase that %s, and a colleague’s later one is not taken for it',
  async (_, failure, outcomes) => {
    const { office, send, press, watch } = startShop();
    send.mockRejectedValue(new RequestError(failure));
    const stop = watch();
    await press('car 1');
    await jest.advanceTimersByTimeAsync(2 * MINUTE);
    expect(office.told).toEqual(outcomes);
    office.bought.add('car 1');
    await jest.advanceTimersByTimeAsync(60 * MINUTE);
    expect(office.told).toEqual(outcomes);
    stop();
  },
);
