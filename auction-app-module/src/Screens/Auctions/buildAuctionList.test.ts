import type { Auction } from '../../Records/Auction';
import { buildAuctionList, joinNegotiations, lastDeparture } from './buildAuctionList';

const NOW = 1_800_000_000;

const live = (id: number, own?: Partial<Auction>): Auction => ({
  id,
  status: { slug: 'live' },
  group_ids: [3],
  start_time_in_seconds: NOW - 600,
  end_time_in_seconds: NOW + 600,
  opening_offer: 90_000,
  ...own,
});
const upcoming = (id: number, startsIn: number) =>
  live(id, { status: { slug: 'upcoming' }, start_time_in_seconds: NOW + startsIn });
const cheap = (id: number) => live(id, { opening_offer: 20_000 });

const bidder = {
  groups: [{ id: 3 }, { id: 5 }],
  preferences: [{ id: 1, min_price: 1, max_price: 30_000 }],
};

const shown = (auctions: Auction[], now = NOW) =>
  buildAuctionList(auctions, bidder, now).rows.map(({ id, isPreferred }) =>
    isPreferred ? `${id}*` : `${id}`,
  );

test.each<[string, Auction[], string[]]>([
  ['the order of the node stays', [live(2), live(1), live(3)], ['2', '1', '3']],
  ['preferred ones lead, in their order', [live(1), cheap(4), live(2), cheap(3)], ['4*', '3*', '1', '2']],
  ['one shared group is enough', [live(1, { group_ids: [9, 5] }), live(2, { group_ids: [9] })], ['1']],
  [
    'an auction of no group is for nobody',
    [live(1, { group_ids: [] }), live(2, { group_ids: undefined })],
    [],
  ],
  [
    'one that has ended, or has no end, is dropped',
    [NOW - 1, NOW, NOW + 1, undefined].map((end, id) => live(id, { end_time_in_seconds: end })),
    ['2'],
  ],
  ['an upcoming one leaves at its start', [upcoming(1, 0), upcoming(2, 1)], ['2']],
])('%s', (_, auctions, expected) => {
  expect(shown(auctions)).toEqual(expected);
  expect(shown(auctions, lastDeparture(auctions, NOW))).toEqual(expected);
});

test('an id that comes twice keeps its first place and its last record', () => {
  const newer = live(1, { highest_bid: 95_000 });
  const { rows, records } = buildAuctionList([live(1), live(2), newer], bidder, NOW);
  expect(rows.map(({ id }) => id)).toEqual([1, 2]);
  expect(records.get(1)).toBe(newer);
});

test('a bidder without groups sees nothing', () => {
  expect(buildAuctionList([live(1)], {}, NOW).rows).toEqual([]);
});

const entry = (negotiation_id: number, full_title: string) => ({
  negotiation: { negotiation_id, inventory: { full_title } },
});

test('every negotiation that is there gets one card with its car, the newest first', () => {
  const cards = joinNegotiations(
    {
      10: entry(9, 'Camry'),
      11: entry(8, 'Refused'),
      12: {},
      13: entry(100, 'Patrol'),
      14: entry(7, 'Tahoe'),
    },
    { 7: { id: 7, auction: { id: 14 } }, 9: { id: 9 }, 100: { id: 100, auction: { id: 13 } } },
  );
  expect(cards.map(({ id, auction, inventory }) => [id, auction?.id, inventory?.full_title])).toEqual([
    [100, 13, 'Patrol'],
    [9, 10, 'Camry'],
    [7, 14, 'Tahoe'],
  ]);
});
