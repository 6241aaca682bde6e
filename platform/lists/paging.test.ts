import { RequestError } from '../requests/RequestError';
import { createPager, type Page, type PagedList, pagingAtStart } from './paging';

type Pending = {
  asked: string;
  answer: (page: Page<string, number>) => void;
  fail: (failure: Error) => void;
};

/** A list whose pages come when the test says so. */
function start() {
  let list: PagedList<string, string, number> = { rows: [], paging: pagingAtStart };
  const holder = { read: () => list, write: (next: typeof list) => (list = next) };
  const sight = { startIndex: 0, endIndex: 3, isAtTop: true };
  const requests: Pending[] = [];
  const pager = createPager<string, string, number>({
    keyOf: row => row,
    fetchPage: (query, cursor = 1) =>
      new Promise((answer, reject) => {
        requests.push({ asked: `${query} ${cursor}`, answer, fail: reject });
      }),
  });
  const then = async (step: () => void) => {
    step();
    await new Promise(resolve => setTimeout(resolve));
  };
  return {
    ...holder,
    sight,
    load: (query: string) => void pager.load(holder, query),
    refresh: () => void pager.refresh(holder),
    renew: () => pager.renew(holder, () => sight),
    loadMore: () => void pager.loadMore(holder),
    stopRefresh: () => pager.stopRefresh(holder),
    asked: () => requests.map(({ asked }) => asked),
    answer: (request: number, rows: string[], next?: number) =>
      then(() => requests[request]!.answer({ rows, next, totalCount: rows.length })),
    fail: (request: number, failure = new Error('Refused')) => then(() => requests[request]!.fail(failure)),
  };
}

async function showingBlack() {
  const list = start();
  list.load('black');
  await list.answer(0, ['a', 'b'], 2);
  return list;
}

test('one page at a time, no row twice, nothing after the last', async () => {
  const list = await showingBlack();
  list.loadMore();
  list.loadMore();
  await list.answer(1, ['b', 'c', 'c']);
  list.loadMore();
  expect(list.asked()).toEqual(['black 1', 'black 2']);
  expect(list.read().rows).toEqual(['a', 'b', 'c']);
});

test.each([
  ['loadMore', 'more'],
  ['refresh', 'list'],
] as const)('a failed %s keeps the rows, and skips no page', async (step, failedPart) => {
  const list = await showingBlack();
  list[step]();
  await list.fail(1);
  expect(list.read()).toMatchObject({
    rows: ['a', 'b'],
    paging: { failedPart, isLoadingMore: false, isRefreshing: false },
  });
  list.loadMore();
  expect(list.asked()[2]).toBe('black 2');
});

test('a refresh that was answered before a purchase was made does not take it back', async () => {
  const list = await showingBlack();
  list.refresh();
  const { rows, paging } = list.read();
  list.write({ rows: ['a, premium', 'b'], paging: { ...paging, changedRows: paging.changedRows + 1 } });
  await list.answer(1, rows);
  expect(list.read().rows).toEqual(['a, premium', 'b']);
  await list.answer(2, ['a, premium', 'b', 'c']);
  expect(list.read()).toMatchObject({ rows: ['a, premium', 'b', 'c'], paging: { isRefreshing: false } });
});

test('after a failed query neither the rows, the count nor the next page of the former one stand under it', async () => {
  const list = await showingBlack();
  list.load('white');
  await list.fail(1);
  list.loadMore();
  expect(list.read()).toMatchObject({
    rows: [],
    paging: { failedPart: 'list', isLoading: false, totalCount: 0 },
  });
  list.refresh();
  expect(list.asked()).toEqual(['black 1', 'white 1', 'white 1']);
});

test.each(['answer', 'fail'] as const)(
  'a page that is overtaken by a refresh changes nothing: %s',
  async end => {
    const list = await showingBlack();
    list.loadMore();
    list.refresh();
    await list.answer(2, ['new']);
    await (end === 'fail' ? list.fail(1) : list.answer(1, ['old']));
    expect(list.read()).toMatchObject({ rows: ['new'], paging: { failedPart: null, isLoadingMore: false } });
  },
);

test('a list that was reset takes no page', async () => {
  const list = start();
  list.load('black');
  list.write({ rows: [], paging: pagingAtStart });
  await list.answer(0, ['a']);
  expect(list.read().rows).toEqual([]);
});

/** A list without an end would freeze the test in place of failing it. */
function lookCounter() {
  let looks = 0;
  return () => {
    if ((looks += 1) > 100) throw new Error('The list never ends');
  };
}

/** A list of cars, three a page, as the back end has them at the time of each request. */
function startWith(cars: string) {
  let list: PagedList<string, null, number> = { rows: [], paging: pagingAtStart };
  const holder = { read: () => list, write: (next: typeof list) => (list = next) };
  const office = {
    cars,
    requests: 0,
    meanwhile: (_start: number) => {},
    countsAtEnd: false,
    hidesCount: false,
  };
  const pager = createPager<string, null, number>({
    keyOf: car => car,
    fetchPage: async (_query, start = 0) => {
      office.requests += 1;
      office.meanwhile(start);
      const rows = [...office.cars].slice(start, start + 3);
      const next = start + 3 < office.cars.length ? start + 3 : undefined;
      const count = next && office.countsAtEnd ? undefined : office.cars.length;
      return office.hidesCount ? { rows, next, countedRows: count } : { rows, next, totalCount: count };
    },
  });
  return {
    ...holder,
    office,
    load: () => pager.load(holder, null),
    loadMore: () => pager.loadMore(holder),
    async scrollDown() {
      const countLook = lookCounter();
      while (list.paging.next) {
        countLook();
        await pager.loadMore(holder);
      }
    },
    renewAt(startIndex: number, isAtTop = startIndex === 0) {
      const countLook = lookCounter();
      return pager.renew(holder, () => {
        countLook();
        return { startIndex, endIndex: startIndex + 2, isAtTop };
      });
    },
  };
}

type Cars = PagedList<string, null, number>;

test.each<[string, (list: Cars, gone: string) => Cars, hidesCount?: boolean]>([
  [
    'are taken out of the list',
    ({ rows, paging }, gone) => ({
      rows: rows.filter(car => !gone.includes(car)),
      paging: { ...paging, totalCount: paging.totalCount - gone.length },
    }),
  ],
  [
    'stay in it, changed',
    ({ rows, paging }, gone) => ({
      rows,
      paging: { ...paging, changedRows: paging.changedRows + gone.length },
    }),
  ],
  ['were sold by a colleague', list => list],
  ['were sold by a colleague, where the list shows another count', list => list, true],
])('no car is passed over after others have left the query: they %s', async (_, show, hidesCount = false) => {
  const list = startWith('abcdefghijklmnopqrstuvwxyz');
  const { office } = list;
  Object.assign(office, { hidesCount });
  const leave = (gone: string) => {
    office.cars = [...office.cars].filter(car => !gone.includes(car)).join('');
    list.write(show(list.read(), gone));
  };

  await list.load();
  leave('ab');
  await list.loadMore();
  await list.loadMore();
  await list.loadMore();
  leave('cdefg');
  office.meanwhile = () => {
    office.meanwhile = () => {};
    leave('h');
  };
  await list.scrollDown();
  expect(list.read().rows.join('')).toMatch(/ijklmnopqrstuvwxyz$/);
});

test.each([
  ['a car', 'bcdefghijklmnopqr'],
  ['more cars than a page holds', 'fghijklmnopqr'],
])('a list ends whose pages were written before and after %s had left', async (_, left) => {
  const all = 'abcdefghijklmnopqr';
  const list = startWith(all);
  list.office.meanwhile = start => (list.office.cars = start % 2 ? left : all);
  await list.load();
  await list.scrollDown();
  // No page more than three times.
  expect(list.office.requests).toBeLessThanOrEqual(18);
});

test('a list that is counted only with its last page asks for each page once', async () => {
  const list = startWith('abcdefghijklmnopqr');
  await list.load();
  Object.assign(list.office, { cars: 'abcdefgh', requests: 0, countsAtEnd: true });
  await list.load();
  await list.scrollDown();
  expect(list.read()).toMatchObject({ rows: [...'abcdefgh'], paging: { totalCount: 8 } });
  expect(list.office.requests).toBe(3);
});

test.each([
  ['came at the top', 'XYabcdefghijklmnopqr'],
  ['have gone above and below', 'bcdefghijlmnopqr'],
  ['has moved to the top', 'labcdefghijkmnopqr'],
])(
  'a list is renewed in its place alone, and the user finds each car once after some %s',
  async (_, cars) => {
    const list = startWith('abcdefghijklmnopqr');
    await list.load();
    await list.scrollDown();

    Object.assign(list.office, { cars, requests: 0 });
    await list.renewAt(9);
    expect(list.office.requests).toBeLessThanOrEqual(3);
    expect(list.read().paging.oldRows).toBeGreaterThan(0);
    await list.scrollDown();
    const { rows } = list.read();
    expect(rows.slice(9).join('')).toBe(cars.slice(cars.indexOf(rows[9]!)));
    expect(new Set(rows).size).toBe(rows.length);
    // It was the first in sight.
    expect(rows).toContain('j');

    await list.renewAt(0);
    await list.scrollDown();
    expect(list.read()).toMatchObject({ rows: [...cars], paging: { oldRows: 0 } });
  },
);

test.each([
  ['nothing is new', 'abcdefghijklmnopqr', 2],
  ['five are new', 'VWXYZabcdefghijklmnopqr', 3],
  ['one of them has moved to the top', 'dVWXYZabcefghijklmnopqr', 4],
  ['one of them has moved to the end of a page of new ones', 'VWXYZdabcefghijklmnopqr', 4],
  ['one from below has moved to the top', 'pVWXYZabcdefghijklmnoqr', 4],
  ['two have gone', 'VWXYZabefghijklmnopqr', 3],
  ['all have gone', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ', 5],
])(
  'a renewal goes on until the rows in sight are there again, and no further: %s',
  async (_, cars, requests) => {
    const list = startWith('abcdefghijklmnopqr');
    await list.load();
    await list.scrollDown();
    Object.assign(list.office, { cars, requests: 0 });
    await list.renewAt(1);
    const inSight = [...'bcd'].filter(car => cars.includes(car));
    expect(list.read().rows).toEqual(expect.arrayContaining(inSight));
    expect(list.office.requests).toBe(requests);
  },
);

test('whoever is at the top sees what is new there, and one page does', async () => {
  const list = startWith('abcdef');
  await list.load();
  Object.assign(list.office, { cars: 'VWXYZabcdef', requests: 0 });
  await list.renewAt(0);
  expect(list.read().rows.join('')).toBe('VWX');
  expect(list.office.requests).toBe(1);
});

test('a renewal from the top ends, also after a purchase', async () => {
  const list = startWith('abcdef');
  await list.load();
  const { rows, paging } = list.read();
  list.write({ rows, paging: { ...paging, changedRows: 1 } });
  await list.renewAt(0);
  expect(list.read().paging).toMatchObject({ isRenewing: false, changedRows: 0 });
});

describe('a list that is asked for again unseen', () => {
  const showingTwoPages = async () => {
    const list = await showingBlack();
    list.loadMore();
    await list.answer(1, ['c', 'd'], 3);
    return { ...list, isRenewed: list.renew() };
  };

  test('keeps its rows until all pages in sight have come, and asks for no further one', async () => {
    const list = await showingTwoPages();
    list.loadMore();
    await list.answer(2, ['new', 'a'], 2);
    expect(list.read().rows).toEqual(['a', 'b', 'c', 'd']);
    await list.answer(3, ['b', 'c'], 3);
    expect(await list.isRenewed).toBe(true);
    expect(list.read().rows).toEqual(['new', 'a', 'b', 'c']);
    list.loadMore();
    expect(list.asked().slice(2)).toEqual(['black 1', 'black 2', 'black 3']);
  });

  test('follows a user who scrolls on meanwhile', async () => {
    const list = await showingTwoPages();
    Object.assign(list.sight, { startIndex: 3, endIndex: 4 });
    await list.answer(2, ['a', 'b'], 2);
    await list.answer(3, ['c', 'd'], 3);
    await list.answer(4, ['e', 'f'], 4);
    await list.isRenewed;
    expect(list.read().rows).toEqual(['a', 'b', 'c', 'd', 'e', 'f']);
  });

  test('does not bring back what was deleted meanwhile', async () => {
    const list = await showingTwoPages();
    const { rows, paging } = list.read();
    list.write({ rows: rows.slice(1), paging });
    await list.answer(2, ['a', 'b'], 2);
    await list.answer(3, ['c', 'd'], 3);
    expect(await list.isRenewed).toBe(false);
    expect(list.read()).toMatchObject({ rows: ['b', 'c', 'd'], paging: { isRenewing: false } });
  });

  test.each([
    ['refused: it says so', new Error('Refused'), true, 'list'],
    ['cut off: it has to be asked again', new RequestError('cut'), false, null],
  ])('keeps its rows when a page is %s', async (_, failure, isRenewed, failedPart) => {
    const list = await showingTwoPages();
    await list.answer(2, ['new', 'a'], 2);
    await list.fail(3, failure);
    expect(await list.isRenewed).toBe(isRenewed);
    expect(list.read()).toMatchObject({
      rows: ['a', 'b', 'c', 'd'],
      paging: { failedPart, isRenewing: false },
    });
  });

  test('tells whoever has pulled it of a cut, too', async () => {
    const list = await showingBlack();
    list.refresh();
    const isRenewed = list.renew();
    await list.fail(2, new RequestError('cut'));
    expect(await isRenewed).toBe(true);
    expect(list.read()).toMatchObject({
      rows: ['a', 'b'],
      paging: { failedPart: 'list', isRefreshing: false },
    });
  });

  test('gives way to another query', async () => {
    const list = await showingTwoPages();
    list.load('white');
    await list.answer(3, ['w']);
    await list.answer(2, ['new', 'a'], 2);
    expect(list.read().rows).toEqual(['w']);
    expect(list.asked()).toHaveLength(4);
  });
});

test('a refresh that is stopped changes nothing, and says that there was one', async () => {
  const list = await showingBlack();
  expect(list.stopRefresh()).toBe(false);
  for (const ask of [list.refresh, list.renew]) {
    const { length } = list.asked();
    void ask();
    expect(list.stopRefresh()).toBe(true);
    await list.answer(length, ['new', 'a']);
    expect(list.read()).toMatchObject({
      rows: ['a', 'b'],
      paging: { isRefreshing: false, isRenewing: false, failedPart: null },
    });
  }
});
