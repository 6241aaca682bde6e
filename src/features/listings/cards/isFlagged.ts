import { LISTING_STATUS, type Listing } from '../listing';

/** Whether the listing's card carries a status badge: buyers do not see the ad, or cannot have the car. */
export const isFlagged = ({ status, is_reserved }: Listing) =>
  status === LISTING_STATUS.REJECTED || status === LISTING_STATUS.PAUSED || Boolean(is_reserved);
