/*
 * Builds the tap handler of a card, which reports the inventory view for the current user and then
 * opens the offer detail screen with the card's params.
 */
import { useNavigation } from '@react-navigation/native';
import { auctionListingEvent } from '../../Analytics/eventParams';
import { QJA_VIEW_INVENTORY } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { OFFER_DETAIL } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import type { ParamsOf } from '../../Navigation/params';
import { useAuctionUser } from '../../State/hooks';

/** What a tap on a card of the home does. */
export function useOpenAuction() {
  const navigation = useNavigation();
  const user = useAuctionUser();
  return (params: ParamsOf<typeof OFFER_DETAIL>) => {
    triggerEvent(QJA_VIEW_INVENTORY, auctionListingEvent(user, QJA_VIEW_INVENTORY));
    // Stays undefined when a step on the way to the picture is absent. Set after the spread below,
    // it replaces an imageUrl that params may carry.
    const imageUrl = params.inventory?.inventory?.main_picture?.original;
    navigateUsingHook(navigation, OFFER_DETAIL, { ...params, imageUrl });
  };
}
