import { useNavigation } from '@react-navigation/native';
import { QJA_BACK } from '../../Analytics/events';
import { triggerDetailEvent } from '../../Analytics/triggerDetailEvent';
import { AUCTION_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import type { Inventory } from '../../Records/Inventory';
import { useAuctionUser } from '../../State/useAuctionSelector';

/** What the back arrows do: they lead to the screen below when told to, else to the auctions. */
export function useLeave(inventory: Inventory | undefined) {
  const navigation = useNavigation();
  const user = useAuctionUser();
  return (toOpener: boolean | undefined) => {
    // The second tap of a double one must not leave another screen.
    if (!navigation.isFocused()) return;
    triggerDetailEvent(user, { inventory }, QJA_BACK);
    if (toOpener && navigation.canGoBack()) navigation.goBack();
    else navigateUsingHook(navigation, AUCTION_SCREEN);
  };
}
