/*
 * Pins down the join on one set of five entries that yields three cards: entry 11 names
 * negotiation 8, which has no record, entry 12 names none, and negotiation 9 takes its missing
 * auction id from key 10.
 */
import { joinNegotiations } from './buildAuctionList';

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
