import { act, renderHook, waitFor } from '@testing-library/react-native';
import { fetchNext } from '#/core/client/fetchNext';
import { useConsumptionHistory } from './useConsumptionHistory';

jest.mock('#/core/client/fetchNext');

const page = (rows: number, next?: string) => ({
  result: Array.from({ length: rows }, () => ({ action: 'placed' })),
  next,
});
const PAGE_2 = 'https://elsewhere.example/dealer/v2/credits-consumption/?page=2';
const FAILED = { errors: ['Try later'] };

const queries = () =>
  Promise.all(
    jest.mocked(fetchNext).mock.calls.map(async ([address]) => new URL(await address).searchParams),
  );
/** Each request by its page number, or else by its month. */
const asked = async () =>
  (await queries()).map(query => query.get('page') ?? query.get('from_date')!.slice(5, 7));

async function openHistory(answers: object[], objectId: string | null = null) {
  jest.mocked(fetchNext).mockImplementation(async () => answers.shift() ?? FAILED);
  const { result } = renderHook(() => useConsumptionHistory(objectId));
  await waitFor(() =>
    expect(result.current.paging).toMatchObject({ isLoading: false, isLoadingMore: false }),
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return result;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 12) });
  jest.mocked(fetchNext).mockReset();
});
afterEach(() => jest.useRealTimers());

// prettier-ignore
test.each<[string, answers: object[], requests: string[], rows: number, 'ended' | 'more' | 'failed']>([
  ['two empty months end it', [page(0), page(0)], ['03', '02'], 0, 'ended'],
  ['five rows call for the month before', [page(5), page(4)], ['03', '02'], 9, 'ended'],
  ['six wait for a scroll', [page(6)], ['03'], 6, 'more'],
  ['a month is read to its end first', [page(1, PAGE_2), page(0), page(2)], ['03', '2', '02'], 3, 'ended'],
  ['a failed first page is no empty month', [FAILED], ['03'], 0, 'failed'],
  ['a failed later page is not asked for again by itself', [page(2, PAGE_2), FAILED], ['03', '2'], 2, 'failed'],
])('%s', async (_, answers, requests, rows, state) => {
  const { paging, ...history } = (await openHistory(answers)).current;
  expect(await asked()).toEqual(requests);
  expect(history.rows).toHaveLength(rows);
  expect(paging.failedPart ? 'failed' : paging.next ? 'more' : 'ended').toBe(state);
});

test('a listing’s history names it in both months, which the turn of a month does not shift', async () => {
  const history = await openHistory([page(6), FAILED, page(1)], 'motors:used-cars:712:4821');
  jest.setSystemTime(new Date(2026, 3, 1, 0, 5));
  await act(async () => history.current.onLoadMore());
  await act(async () => history.current.onLoadMore());

  const february = {
    listing_id: '712-4821',
    from_date: '2026-02-01 00:00:00.000',
    to_date: '2026-02-28 23:59:59.999',
  };
  expect((await queries()).map(query => Object.fromEntries(query))).toEqual([
    {
      listing_id: '712-4821',
      from_date: '2026-03-01 00:00:00.000',
      to_date: expect.stringMatching(/^2026-03-31 /),
    },
    february,
    february,
  ]);
  expect(history.current.rows).toHaveLength(7);
});
