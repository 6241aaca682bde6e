import { flag, record, text, wholeNumber } from '@sellvane/platform/readers';
import type { OFFER_DETAIL } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { readInventory } from '../../Records/Inventory';

const readParams = record({
  item: record({ id: wholeNumber }),
  auctionId: wholeNumber,
  inventory: record({ inventory: readInventory, isPreferred: flag }),
  imageUrl: text,
  allOffers: flag,
  notificationDetail: flag,
  comingFromNotification: flag,
  notificationId: wholeNumber,
  noAuction: flag,
});

/** A push hands its whole payload over as the parameters, so they are read like an answer of the back office. */
export function useDetailParams() {
  const { item, auctionId, inventory, imageUrl, ...others } =
    readParams(useParams<typeof OFFER_DETAIL>()) ?? {};
  return {
    ...others,
    auctionId: item ? item.id : auctionId,
    inventory: inventory?.inventory,
    isPreferred: inventory?.isPreferred,
    imageUrl: imageUrl || undefined,
  };
}
