import type { ImageRequireSource } from 'react-native';
import {
  IC_AUCTION_STARTED,
  IC_AUCTION_WON,
  IC_DRE_ASSIGNED,
  IC_OFFER_ENDED,
  IC_OFFER_EXTENDED,
  IC_OFFER_TOPPED,
} from '../Assets/Images';
import { DRE_ASSIGNED } from '../Constants/Constants';
import type { AuctionNotification } from '../Records/AuctionNotification';

const ICONS = new Map<string | undefined, ImageRequireSource>([
  ['auction_won', IC_AUCTION_WON],
  ['auction_started', IC_AUCTION_STARTED],
  ['auction_extended', IC_OFFER_EXTENDED],
  ['auction_ended', IC_OFFER_ENDED],
  ['second_highest', IC_OFFER_TOPPED],
  [DRE_ASSIGNED, IC_DRE_ASSIGNED],
]);

/** The icon of an alert; an unknown type has none. */
export const getNotificationCategory = (type: string | undefined) => ICONS.get(type);

/** @public */
export const getUnreadNotificationCount = (alerts?: AuctionNotification[]) =>
  alerts?.filter(alert => !alert.is_read).length;
