import { inTurn } from '@sellvane/platform/requests/inTurn';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import fc from 'fast-check';
import type { OpenPurchase } from '#/core/storage';
import { createPurchases, type Made, type PurchaseKind } from './createPurchases';
import { keepOpenPurchases } from './openPurchases';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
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
  'the session has ended': { isMade: false, answer: 'loggedOut', after: 100 },
  'it is made, repeated by the browser and refused then': { isMade: true, answer: 'refused', after: 100 },
} as const;
type Fate = keyof typeof FATES;

/** How the back end answers who looks for what was bought. */
const LINES = ['good', 'fails', 'fails for the first', 'hangs', 'takes three seconds'] as const;

type Told = Made<boolean, string[]>;

interface Press {
  buyer: string;
  cars: string[];
  isAutomatic: boolean;
  pressedAt: number;
  sentAt?: number;
  /** When the buyer knows that it was made. */
  knownAt?: number;
  answeredAt?: number;
}

/** A phone that several people use, and a back end. Whatever happens, it checks what must always hold. */
function createWorld() {
  const phone = { user: 'Omar', session: 0, purchases: '[]' };
  const office = {
    line: 'good' as (typeof LINES)[number],
    lineSince: 0,
    looks: 0,
    bought: [] as { car: string; press: Press; day: number }[],
    /** It has refused a repeat, and would refuse another one. */
    refuses: new Set<string>(),
  };
  const presses: Press[] = [];
  /** The day of the last purchase, as the screens know it. */
  const shown = new Map<string, number>();
  /** What has gone wrong. A failure that is thrown would only be taken for one of the back end's. */
  const faults = new Set<string>();
  const check = (isTrue: boolean, fault: string) => void (isTrue || faults.add(fault));
  const lastOf = (car: string) => office.bought.findLast(each => each.car === car);

  /** Phones send five requests at a time, and each takes a third of a second. */
  const lines = Array.from({ length: 5 }, inTurn);
  const pass = (milliseconds: number) => new Promise(done => setTimeout(done, milliseconds));

  async function look(car: string, signal: AbortSignal) {
    if (signal.aborted) throw new RequestError('late');
    check(
      presses.some(({ answeredAt = Date.now() }) => Date.now() - answeredAt <= 5000),
      'looked for, though everybody has been answered long ago',
    );
    office.looks += 1;
    await lines[office.looks % lines.length]!(() => pass(300));
    const { line } = office;
    if (line === 'fails' || (line === 'fails for the first' && car === FIRST))
      throw new RequestError('trouble');
    if (line === 'hangs') await new Promise(() => {});
    if (line === 'takes three seconds') await pass(3000);
    return lastOf(car);
  }
  const premium: PurchaseKind<boolean> = {
    async isMade(car, { notes, chosen }, signal) {
      const last = await look(car, signal);
      return last !== undefined && last.day > Number(notes[car]) && last.press.isAutomatic === chosen;
    },
  };

  function beTold({ things, chosen, isVague, isEarlier }: Told, { buyer, cars, pressedAt }: Press) {
    const isRecent = presses.some(({ sentAt = -Infinity }) => pressedAt - sentAt <= HOUR);
    check(!isEarlier || isRecent, 'a try of hours ago has kept a new one from leaving');
    const isMade = (car: string) =>
      office.bought.some(each => each.car === car && each.press.isAutomatic === chosen);
    check(isVague ? things.some(isMade) : cars.every(isMade), 'told as made, and the back end has none');
    for (const car of things) {
      for (const press of presses)
        if (press.buyer === buyer && press.cars.includes(car)) press.knownAt ??= Date.now();
      shown.set(car, lastOf(car)?.day ?? 0);
    }
  }

  function startApp() {
    let isClosed = false;
    const open = keepOpenPurchases({
      read: () => ({ purchases: JSON.parse(phone.purchases) as OpenPurchase[] }),
      write: ({ purchases }) => void (phone.purchases = JSON.stringify(purchases)),
    });
    const { buy } = createPurchases(
      { premium },
      () => phone.user,
      () => (isClosed ? 'closed' : phone.session),
      open,
    );
    return { buy, close: () => void (isClosed = true) };
  }
  let app = startApp();

  function send(press: Press, fate: Fate) {
    const { isMade, answer, after } = FATES[fate];
    press.sentAt = Date.now();
    check(phone.user === press.buyer, 'sent in the name of somebody else');
    check(Date.now() - press.pressedAt <= 5000, 'kept back for more than five seconds');
    const isRefused = press.cars.some(car => office.refuses.has(car));
    const buyFor = async (cars: string[], delay: number) => {
      if (delay) await pass(delay);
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

  const couldBeSeen = ({ pressedAt }: Press) => office.line === 'good' && office.lineSince < pressedAt;

  /** A second payment needs a minute in which nobody could see the first one. */
  function checkPaidOnce(car: string, press: Press) {
    const first = office.bought.findLast(each => each.car === car && each.press.buyer === press.buyer)?.press;
    if (!first) return;
    // After an hour the screens have shown it.
    const knownAt = Math.min(first.knownAt ?? Infinity, first.sentAt! + HOUR);
    if (press.pressedAt >= knownAt) return;
    check(Date.now() - first.sentAt! >= MINUTE, 'paid twice within a minute');
    // What somebody else has chosen since hides it.
    const isHidden = lastOf(car)!.press.isAutomatic !== first.isAutomatic;
    check(isHidden || !couldBeSeen(press), 'paid twice, though the first payment could be seen');
  }

  return {
    faults,
    async press(cars: string[], isAutomatic: boolean, fate: Fate) {
      const press: Press = { buyer: phone.user, cars, isAutomatic, pressedAt: Date.now() };
      presses.push(press);
      const notes = Object.fromEntries(cars.map(car => [car, `${shown.get(car) ?? 0}`]));
      app
        .buy('premium', isAutomatic, notes, () => send(press, fate))
        .finally(() => (press.answeredAt = Date.now()))
        .then(
          made => beTold(made, press),
          ({ kind }: RequestError) => {
            const isMade = office.bought.some(each => each.press === press);
            check(
              kind !== 'refused' || !isMade || !couldBeSeen(press),
              'told as refused, though it was made',
            );
            if (press.sentAt !== undefined || kind === 'late') return;
            // Nobody is kept from buying for longer than the back end may be at work on an earlier try.
            check(kind === 'unsettled', 'kept back without a reason');
            const isSame = (other: Press) =>
              other.buyer === press.buyer && other.cars.some(car => cars.includes(car));
            const lastSent = Math.max(...presses.filter(isSame).map(({ sentAt = -Infinity }) => sentAt));
            check(Date.now() - lastSent <= MINUTE, 'kept back for more than a minute');
          },
        );
      await jest.advanceTimersByTimeAsync(0);
    },
    wait: (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000),
    async lineBecomes(line: (typeof LINES)[number]) {
      Object.assign(office, { line, lineSince: Date.now() });
    },
    async closeAndOpen() {
      app.close();
      app = startApp();
    },
    async signIn(user: string) {
      Object.assign(phone, { user, session: phone.session + 1 });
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
  { weight: 4, arbitrary: fc.tuple(fc.constant('wait' as const), fc.constantFrom(1, 8, 30, 61, 600, 3601)) },
  { weight: 2, arbitrary: fc.tuple(fc.constant('lineBecomes' as const), fc.constantFrom(...LINES)) },
  fc.tuple(fc.constant('closeAndOpen' as const)),
  fc.tuple(fc.constant('signIn' as const), fc.constantFrom('Omar', 'Sara')),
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
  // What chance would hardly find. Somebody else buys for the same car on this phone.
  const twoBuyers: Step[] = [
    ['press', [FIRST], false, 'the answer is lost'],
    ['signIn', 'Sara'],
    ['press', [FIRST], false, 'all is well'],
    ['wait', 1],
    ['signIn', 'Omar'],
    ['press', [FIRST], false, 'all is well'],
  ];
  // A second try fails, while the first one cannot be seen.
  const failedAgain = (car: string, cars: string[], fate: Fate): Step[] => [
    ['lineBecomes', 'fails'],
    ['press', [car], false, 'the answer is lost'],
    ['wait', 61],
    ['press', cars, false, fate],
    ['wait', 5],
    ['lineBecomes', 'good'],
    ['wait', 8],
    ['press', [car], false, 'all is well'],
  ];
  // The app is opened anew, and the first of two presses closes the try of before while the second still looks for it.
  const twoAtOnce: Step[] = [
    ['press', CARS, true, 'it never arrives'],
    ['closeAndOpen'],
    ['wait', 61],
    ['press', CARS, false, 'all is well'],
    ['press', CARS, false, 'all is well'],
  ];
  const examples = [
    twoBuyers,
    twoAtOnce,
    failedAgain(FIRST, [FIRST], 'the session has ended'),
    // The record of the second car is not among the few that are asked for.
    failedAgain(CARS[1]!, CARS, 'it is refused'),
  ];
  // The same courses each time. Another seed looks further.
  await fc.assert(course, { numRuns: 3000, seed: 1, examples: examples.map(steps => [steps]) });
});

/** How many of the cars have a record that shows the product by now, for whoever can read one. */
const SHOWN = {
  none: 0,
  'a few': 2,
  all: Infinity,
  'all, once the line is back': Infinity,
  unreadable: undefined,
};

const MADE_FOR_SOME = 'made, perhaps not for all';
test.each<[string, number, keyof typeof SHOWN, told: string[], sent: number]>([
  ['cut', 3, 'all', ['made', 'made', 'made'], 3],
  ['cut', 3, 'all, once the line is back', ['made', 'made', 'made'], 3],
  ['cut', 10, 'all', [MADE_FOR_SOME, MADE_FOR_SOME, MADE_FOR_SOME], 3],
  ['cut', 3, 'a few', ['cut', 'unsettled', `before: ${MADE_FOR_SOME}`], 1],
  ['cut', 3, 'none', ['cut', 'unsettled', 'cut'], 2],
  ['cut', 3, 'unreadable', ['cut', 'unsettled', 'cut'], 2],
  ['refused', 3, 'all', ['made', 'made', 'made'], 3],
  // A colleague has bought it for them.
  ['refused', 10, 'a few', ['refused', 'refused', 'refused'], 3],
  ['refused', 3, 'unreadable', ['refused', 'unsettled', 'refused'], 2],
])(
  '%s for %i cars, records: %s; told at once, soon and a minute later',
  async (answer, count, records, told, sent) => {
    const shown = SHOWN[records];
    for (const isDeviceFull of [false, true]) {
      jest.useFakeTimers();
      let kept: OpenPurchase[] = [];
      const open = keepOpenPurchases({
        read: () => ({ purchases: kept }),
        write: ({ purchases }) => void (isDeviceFull || (kept = purchases)),
      });
      const premium: PurchaseKind<string> = {
        async isMade(car) {
          const isBack = Date.now() - pressedAt >= 3000;
          if (shown === undefined || (records === 'all, once the line is back' && !isBack))
            throw new RequestError('cut');
          return CARS.indexOf(car) < shown;
        },
      };
      const { buy } = createPurchases(
        { premium },
        () => 'Omar',
        () => 1,
        open,
      );
      const send = jest.fn(() => Promise.reject(new RequestError(answer as 'cut')));
      const notes = Object.fromEntries(CARS.slice(0, count).map(car => [car, '']));
      const heard: string[] = [];
      let pressedAt = 0;
      for (const pause of [10_000, MINUTE, 10_000]) {
        pressedAt = Date.now();
        buy('premium', '', notes, send).then(
          ({ isEarlier, isVague }) =>
            heard.push(`${isEarlier ? 'before: ' : ''}${isVague ? MADE_FOR_SOME : 'made'}`),
          ({ kind }: RequestError) => heard.push(kind),
        );
        await jest.advanceTimersByTimeAsync(pause);
      }
      expect(heard).toEqual(told);
      expect(send).toHaveBeenCalledTimes(sent);
    }
  },
);
