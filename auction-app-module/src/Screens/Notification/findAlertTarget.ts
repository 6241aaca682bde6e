import { DRE_ASSIGNED } from '../../Constants/Constants';
import { NEGOTIATIONS_DETATL_SCREEN, OFFER_DETAIL, PROFILE_DETAIL_SCREEN } from '../../Constants/RouteNames';
import type { ParamsOf } from '../../Navigation/params';
import type { Auction } from '../../Records/Auction';
import type { AuctionNotification } from '../../Records/AuctionNotification';

const target = <Name extends string>(name: Name, params: ParamsOf<Name>) => ({ name, params });

/** The screen that an alert is about. */
export async function findAlertTarget(
  alert: AuctionNotification,
  findAuction: (id: number) => Promise<Auction | undefined>,
) {
  const { notification_type, id, auction_id: auctionId } = alert.payload?.data ?? {};
  // With these the opened screen tells the back office that the alert was read.
  const fromAlert = { comingFromNotification: true, notificationId: alert.id };

  if (notification_type === DRE_ASSIGNED) return target(PROFILE_DETAIL_SCREEN, fromAlert);
  if (alert.source_type === 'Negotiation') return target(NEGOTIATIONS_DETATL_SCREEN, { data: { id } });
  if (auctionId === undefined) return target(OFFER_DETAIL, { ...fromAlert, noAuction: true });

  const shown = await findAuction(auctionId).then(
    auction =>
      auction
        ? { inventory: auction, imageUrl: auction.inventory?.main_picture?.original }
        : { noAuction: true },
    // Without an answer the opened screen waits for the auction itself.
    () => ({}),
  );
  return target(OFFER_DETAIL, { ...fromAlert, auctionId, ...shown });
}
