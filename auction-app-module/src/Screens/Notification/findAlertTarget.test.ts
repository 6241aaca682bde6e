/*
 * Checks where an alert leads: each row of the table gives a source type and the data of the
 * payload, and the exact screen name and params expected. Together the rows pass through every
 * branch of findAlertTarget.
 */
import type { AuctionNotification } from '../../Records/AuctionNotification';
import { findAlertTarget } from './findAlertTarget';

const auction = { id: 90, inventory: { main_picture: { original: 'camry.jpg' } } };
const marksRead = { comingFromNotification: true, notificationId: 5 };

type Data = NonNullable<AuctionNotification['payload']>['data'];

// The screen names are written out instead of imported, so a changed route constant fails here.
test.each<[string, string, Data, object]>([
  [
    'a new manager goes before the source',
    'Negotiation',
    { notification_type: 'dre_assigned', id: 73 },
    { name: 'ProfileDetailScreen', params: marksRead },
  ],
  [
    'a negotiation goes before its auction',
    'Negotiation',
    { id: 73, auction_id: 90 },
    { name: 'NEGOTIATIONS_DETATL_SCREEN', params: { data: { id: 73 } } },
  ],
  [
    'an auction',
    'Auction',
    { auction_id: 90 },
    {
      name: 'AUCTION/OfferDetail',
      params: { ...marksRead, auctionId: 90, inventory: auction, imageUrl: 'camry.jpg' },
    },
  ],
  [
    'an auction that is gone',
    'Auction',
    { auction_id: 91 },
    { name: 'AUCTION/OfferDetail', params: { ...marksRead, auctionId: 91, noAuction: true } },
  ],
  [
    'an auction that the database says nothing about',
    'Auction',
    { auction_id: 92 },
    { name: 'AUCTION/OfferDetail', params: { ...marksRead, auctionId: 92 } },
  ],
  [
    'no auction named',
    'Auction',
    undefined,
    { name: 'AUCTION/OfferDetail', params: { ...marksRead, noAuction: true } },
  ],
])('%s', async (_, source_type, data, expected) => {
  // Plays the three outcomes of a look-up: 90 is found, 91 is answered with nothing and leads to
  // noAuction, and 92 rejects, which leaves the id alone in the params without claiming that the
  // auction is gone.
  const findAuction = async (id: number) => {
    if (id === 92) throw new Error('No answer in time');
    return id === auction.id ? auction : undefined;
  };
  expect(await findAlertTarget({ id: 5, source_type, payload: { data } }, findAuction)).toEqual(expected);
});
