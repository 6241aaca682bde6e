import { type Reader, text, wholeNumber } from '@sellvane/platform/readers';
import { replaceEqualDeep } from '@tanstack/react-query';
import { type Auction, readAuction } from '../Records/Auction';
import { readNegotiation } from '../Records/Negotiation';
import {
  readMyAutoBids,
  readMyOffers,
  readNegotiationAuctions,
  readUserLiveData,
} from '../Records/UserLiveData';
import { type Detach, listen, listenToChildren, type OnFailure } from './listen';

/** A place in the realtime database. Whatever has not changed from one value to the next keeps its identity. */
export interface LiveNode<Value> {
  path: string;
  follow: (onValue: (value: Value | undefined) => void, onFailure: OnFailure) => Detach;
}

/** There is no node without an id, nor for one that is no whole number. */
const nodeById =
  <Value>(pathOf: (id: number) => string, read: Reader<Value>) =>
  (id: number | undefined): LiveNode<Value> | undefined => {
    if (id === undefined || wholeNumber(id) === undefined) return undefined;
    const path = pathOf(id);
    return {
      path,
      follow(onValue, onFailure) {
        let last: Value | undefined;
        // An empty delivery leaves the last value in place.
        const take = (sent: unknown) => onValue((last = replaceEqualDeep(last, read(sent) ?? last)));
        return listen(path, take, onFailure);
      },
    };
  };

/** A bid costs the reading of one auction, however long the list is. */
const auctionList = (path: string): LiveNode<Auction[]> => ({
  path,
  follow(onValue, onFailure) {
    const auctions: Record<string, Auction> = {};
    let isComplete = false;
    const onComplete = () => {
      isComplete = true;
      onValue(Object.values(auctions));
    };
    const onChild = (key: string, sent: unknown) => {
      const auction = readAuction(sent);
      if (auction) auctions[key] = replaceEqualDeep(auctions[key], auction);
      else delete auctions[key];
      if (isComplete) onComplete();
    };
    return listenToChildren(path, onChild, onComplete, onFailure);
  },
});

export const liveAuctionsNode = auctionList('live_auctions');
export const upcomingAuctionsNode = auctionList('upcoming_auctions');
export const auctionNode = nodeById<Auction>(id => `auctions/${id}`, readAuction);

/** Always by id: the whole map would bring every bidder's amounts to this phone. */
export const negotiationNode = nodeById(id => `negotiations/${id}`, readNegotiation);

// By the id of the signed-in user. Without bids or negotiations there is no node for them, which counts as an empty list.
export const userDataNode = nodeById(id => `users/${id}`, readUserLiveData);
export const myOffersNode = nodeById(
  id => `users/${id}/my_offers`,
  sent => readMyOffers(sent ?? {}),
);
export const myAutoBidsNode = nodeById(id => `users/${id}/my_auto_bids`, readMyAutoBids);
export const negotiationAuctionsNode = nodeById(
  id => `users/${id}/negotiation_auctions`,
  sent => readNegotiationAuctions(sent ?? {}),
);
export const preferenceStampNode = nodeById(id => `users/${id}/preference_updated_at`, text);
