import { act, renderHook } from '@testing-library/react-native';
import { fetchNext } from '#/core/client/fetchNext';
import { getReadLeads, STORAGE, storage } from '#/core/storage';
import { contactLinks } from './contactLinks';
import { headerTitleOf, type LeadsSearchState, prepareLeadsName } from './lead';
import { getLeadsURL, leadPages } from './leadsApi';
import { plainSearch } from './options';
import { useReadLeads } from './useReadLeads';

jest.mock('#/core/client/fetchNext');
jest.mock('@sellvane/platform/device', () => ({
  ...jest.requireActual('@sellvane/platform/device'),
  deviceOS: 'ios',
}));

const option = (text: string) => ({ text, key: '7' });
const all = { ...plainSearch(), leadType: { text: 'All', key: 'all' } };

test.each<[Partial<LeadsSearchState>, string]>([
  [{}, 'limit=10&sort_by=created_desc'],
  [{ searchText: 'Al Ain & Co' }, 'search_string=al%20ain%20%26%20co&limit=10&sort_by=created_desc'],
  [
    { models: [option('Range Rover')], makes: [option('Kia'), option('Audi')] },
    'limit=10&sort_by=created_desc&make=kia&make=audi&model=range%20rover',
  ],
  [{ ...plainSearch(), listingIds: [48] }, 'limit=10&sort_by=created_desc&leadtype=&listingIds=48'],
])('the address of a first page, case %#', (search, query) => {
  expect(getLeadsURL({ ...all, ...search }).split('/dealer/v1/leads/lpv/?')[1]).toBe(query);
});

test('a next page is asked of our own marketplace, and only after a full one', async () => {
  const answerWithHits = (length: number) =>
    jest.mocked(fetchNext).mockResolvedValue({
      leads: Array.from({ length }, (_, i) => ({ _id: `${i}`, _source: { lead_id: i } })),
      next: 'https://elsewhere.example/dealer/v1/leads/lpv/?offset=10',
    });
  answerWithHits(10);
  const { signal } = new AbortController();
  const { next } = await leadPages.fetchPage(all, undefined, signal);
  answerWithHits(7);
  expect((await leadPages.fetchPage(all, next, signal)).next).toBeUndefined();

  const [first, second] = await Promise.all(jest.mocked(fetchNext).mock.calls.map(([address]) => address));
  expect(second).toBe(`${first!.split('?')[0]}?offset=10`);
});

test('without a list there are no leads if their count says so; else the answer has failed', async () => {
  const { signal } = new AbortController();
  jest.mocked(fetchNext).mockResolvedValueOnce({ total: '0' }).mockResolvedValueOnce({ total: 3 });
  expect((await leadPages.fetchPage(all, undefined, signal)).rows).toEqual([]);
  await expect(leadPages.fetchPage(all, undefined, signal)).rejects.toThrow();
});

test.each([
  ['omar', 'McDonald', 'Omar McDonald'],
  ['UNKNOWN', 'Haddad', 'Haddad'],
  ['Omar', 'unknown', 'Omar'],
  ['unknown', 'Unknown', 'Unregistered User'],
])('%s %s is called %s', (first, last, name) => {
  expect(prepareLeadsName(first, last)).toBe(name);
});

test.each([
  ['khalid al ketbi', 'Khalid Al Ketbi'],
  ['khalid al mansoori', 'Khalid Al Manso...'],
  ['Toyota Land Cru...', 'Toyota Land Cru...'],
])('%s stands in the header as %s', (name, title) => expect(headerTitleOf(name)).toBe(title));

test("an iPhone's text message carries the whole title, but no half of an emoji", () => {
  expect(contactLinks.sms('+971501234567', 'R&D?\ud83d')).toMatch(
    /^sms:\+971501234567&body=Hi%2C[^&?]+R%26D%3F\.%20Are/,
  );
});

test('quick taps in two lists lose no read mark, not even over a damaged memory', async () => {
  storage.set(STORAGE.READ_LEADS, '{"leads": [1');
  const { result } = await renderHook(() => [useReadLeads(), useReadLeads()] as const);
  await act(async () => {
    const [tab, other] = result.current;
    tab.markRead('a');
    other.markRead('b');
    tab.markRead('c');
    tab.markRead('a');
  });
  expect(getReadLeads()).toEqual({ leads: ['a', 'b', 'c'] });
  expect(result.current.map(list => [...list.readLeads])).toEqual([
    ['a', 'b', 'c'],
    ['a', 'b', 'c'],
  ]);
});
