import {
  CommonActions,
  StackActions,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { AUCTION_SCREEN, TABS } from '../Constants/RouteNames';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'canGoBack' | 'goBack'>;

/**
 * Returns to the route if it lies below and adds the parameters to its own: pickers answer their opener so.
 * Otherwise it opens the route. The auctions tab gets the parameters in place of its former ones.
 */
export function navigateUsingHook(navigation: Navigation, name: string, params: object = {}) {
  navigation.dispatch(
    name === AUCTION_SCREEN
      ? StackActions.popTo(TABS, { screen: name, params: { ...params } })
      : CommonActions.navigate(name, { ...params }, { pop: true, merge: true }),
  );
}

export function goBack(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
