import { useNavigation } from '@react-navigation/native';
import { QJA_BACK } from '../../Analytics/events';
import { triggerDetailEvent } from '../../Analytics/triggerDetailEvent';
import { AUCTION_SCREEN, TABS } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import type { Inventory } from '../../Records/Inventory';
import { useAuctionUser } from '../../State/hooks';

/** What the back arrows do: they lead to the auctions' home, or to the screen below when told to or when another lies between. */
export function useLeave(inventory: Inventory | undefined) {
  const navigation = useNavigation();
  const user = useAuctionUser();
  return (toOpener: boolean | undefined) => {
    // The second tap of a double one must not leave another screen.
    if (!navigation.isFocused()) return;
    triggerDetailEvent(user, { inventory }, QJA_BACK);
    // A push may have opened this one over a booking that is half filled in.
    const names = navigation.getState()?.routes.map(({ name }) => name) ?? [];
    const isOverAnother = names.includes(TABS) && names.at(-2) !== TABS;
    if ((toOpener || isOverAnother) && navigation.canGoBack()) navigation.goBack();
    else navigateUsingHook(navigation, AUCTION_SCREEN);
  };
}
