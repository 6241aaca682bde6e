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
    load: (query: string) => void pager.load(holder, query),
    refresh: () => void pager.refresh(holder),
    renew: () => pager.renew(holder),
    loadMore: () => void pager.loadMore(holder),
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

test.each([
  ['are taken out of the list', true],
  ['stay in it, changed', false],
])('no car is passed over after others have left the query: they %s', async (_, isTakenOut) => {
  let cars = [...'abcdefghijklmnopqrstuvwxyz'];
  let list: PagedList<string, null, number> = { rows: [], paging: pagingAtStart };
  const holder = { read: () => list, write: (next: typeof list) => (list = next) };
  const leave = (gone: string) => {
    cars = cars.filter(car => !gone.includes(car));
    const { rows, paging } = list;
    list = isTakenOut
      ? { rows: rows.filter(car => !gone.includes(car)), paging }
      : { rows, paging: { ...paging, changedRows: paging.changedRows + gone.length } };
  };
  let meanwhile = () => {};
  const pager = createPager<string, null, number>({
    keyOf: car => car,
    fetchPage: async (_query, start = 0) => {
      meanwhile();
      return { rows: cars.slice(start, start + 3), next: start + 3 < cars.length ? start + 3 : undefined };
    },
  });

  await pager.load(holder, null);
  leave('ab');
  await pager.loadMore(holder);
  await pager.loadMore(holder);
  await pager.loadMore(holder);
  leave('cdefg');
  meanwhile = () => {
    meanwhile = () => {};
    leave('h');
  };
  while (list.paging.next) await pager.loadMore(holder);
  expect(list.rows.join('')).toMatch(/ijklmnopqrstuvwxyz$/);
});

describe('a list that is asked for again unseen', () => {
  const showingTwoPages = async () => {
    const list = await showingBlack();
    list.loadMore();
    await list.answer(1, ['c', 'd'], 3);
    return { ...list, isRenewed: list.renew() };
  };

  test('keeps its rows until all their pages have come, and asks for no further one', async () => {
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

  test('gives way to another query', async () => {
    const list = await showingTwoPages();
    list.load('white');
    await list.answer(3, ['w']);
    await list.answer(2, ['new', 'a'], 2);
    expect(list.read().rows).toEqual(['w']);
    expect(list.asked()).toHaveLength(4);
  });
});
