import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { AUCTION_SCREEN, NEGOTIATIONS_DETATL_SCREEN, OFFER_DETAIL, TABS } from '../Constants/RouteNames';
import type { ParamsOf } from './params';

interface Navigation {
  dispatch: (action: NavigationAction) => void;
  canGoBack: () => boolean;
  goBack: () => void;
}

/** Each shows one car, which openers name by different parameters. With those of an earlier opener, two cars would mix. */
const OF_ONE_CAR: string[] = [OFFER_DETAIL, NEGOTIATIONS_DETATL_SCREEN];

/**
 * Returns to the route if it lies below and adds the parameters to its own: pickers answer their opener so.
 * Otherwise it opens the route. The auctions tab, an auction and a negotiation get them in place of their former ones.
 */
export function navigateUsingHook<Name extends string>(
  navigation: Navigation,
  name: Name,
  params?: ParamsOf<Name>,
) {
  navigation.dispatch(
    name === AUCTION_SCREEN
      ? StackActions.popTo(TABS, { screen: name, params: { ...params } })
      : CommonActions.navigate(name, { ...params }, { pop: true, merge: !OF_ONE_CAR.includes(name) }),
  );
}

/** Always a new screen, and one for two taps: the same route may lie below a push, showing another auction. */
export function openAnother<Name extends string>(
  navigation: Navigation & { isFocused: () => boolean },
  name: Name,
  params: ParamsOf<Name>,
) {
  if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
}

/** For the end of a wizard: the screen in front goes, whether the route lies below or opens in its place. */
export const finishIn = <Name extends string>(navigation: Navigation, name: Name, params?: ParamsOf<Name>) =>
  navigation.dispatch(StackActions.popTo(name, { ...params }));

/** @public */
export const navigateTo = <Name extends string>(
  { navigation }: { navigation: Navigation },
  name: Name,
  params?: ParamsOf<Name>,
) => navigateUsingHook(navigation, name, params);

export function goBack(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
