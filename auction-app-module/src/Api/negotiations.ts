/*
 * Lists a user's negotiations, reads a single one with the statuses it can be given, and sends
 * counter offers and status changes. Both changes resolve with the back office's message only, so
 * the new state has to be read again.
 */
import { listOf } from '@sellvane/platform/readers';
import { GET, POST, PUT } from '../Client/performRequest';
import { readStatus } from '../Records/Auction';
import { readNegotiation } from '../Records/Negotiation';
import { andPage, at, callBackOffice, field, getPage, readMessage } from './callBackOffice';

export const getNegotiationsListing = (userId: number, page?: number) =>
  getPage(
    at`api/auction/negotiations?f[started_by_id][]=${userId}` + andPage(page),
    'negotiations',
    readNegotiation,
    page,
  );

/** `statuses` holds the ids by which a negotiation is settled. */
export const getSpecificNegotiation = (negotiationId: number) =>
  callBackOffice(GET, at`api/auction/negotiations?f[id]=${negotiationId}`, sent => {
    // A search by id still answers with a list. When that is empty the result is undefined, and
    // recordOf throws a 'refused' error.
    const negotiation = field('negotiations', listOf(readNegotiation))(sent)?.[0];
    // Without a status nobody can tell what is still open.
    if (!negotiation?.status?.slug) return undefined;
    return {
      negotiation,
      statuses: field('statuses', listOf(readStatus))(sent) ?? [],
    };
  });

/**
 * The literal types admit only a bidder's buying offer.
 */
interface CounterOffer {
  owner_id: number;
  amount: number;
  negotiation_offer_type: 'Buying';
  negotiation_id: number;
  owner_type: 'AuctionUser';
  user_type: 'Bidder';
}

export const negotiationCounterRequest = (body: { negotiation_offer: CounterOffer }) =>
  callBackOffice(POST, at`api/auction/negotiation_offers`, readMessage, body);

export const negotiationStatusUpdateRequest = (negotiationId: number, body: { status_id?: number } = {}) =>
  callBackOffice(PUT, at`api/auction/negotiations/${negotiationId}`, readMessage, body);
