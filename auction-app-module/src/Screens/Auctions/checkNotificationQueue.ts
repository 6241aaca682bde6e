import { record, wholeNumber } from '@sellvane/platform/readers';
import { getData, setData } from '../../State/deviceStorage';

const NOTIFICATION_DATA = 'NOTIFICATION_DATA';

const readPending = record({ notification_id: wholeNumber, auction_id: wholeNumber }, 'auction_id');

/** Takes an alert that was left waiting on the device. Gives what opens its auction, or nothing. */
export async function checkNotificationQueue() {
  const pending = readPending(await getData(NOTIFICATION_DATA).catch(() => null));
  if (!pending) return undefined;
  // If clearing fails, the auction only opens once more.
  setData(NOTIFICATION_DATA, null).catch(() => {});
  return {
    comingFromNotification: true,
    notificationDetail: true,
    notificationId: pending.notification_id,
    auctionId: pending.auction_id,
  };
}
