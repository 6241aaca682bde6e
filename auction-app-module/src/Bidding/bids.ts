import type { AutoBid } from '../Records/UserLiveData';

export type AutoBidChoice = { autoBid: true; maximum: number } | { autoBid: false };

export const isAsChosen = (autoBid: AutoBid | undefined, choice: AutoBidChoice) =>
  choice.autoBid
    ? Boolean(autoBid?.is_active) && autoBid?.max_bid_amount === choice.maximum
    : !autoBid?.is_active;
