import {
  CommonActions,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { use } from 'react';
import { isTab, type ParamsOf, routeName, type ScreenKey, type TabKey } from './screens';

/** Its parameters, which can be left out where it needs none. */
type Given<Screen extends ScreenKey> =
  undefined extends ParamsOf<Screen> ? [params?: ParamsOf<Screen>] : [params: ParamsOf<Screen>];

/** A screen with what it is opened with. */
export type Destination = { [Screen in ScreenKey]: { screen: Screen; params?: ParamsOf<Screen> } }[ScreenKey];

export interface Routes {
  /** Returns to the existing tab bar, drops what lies above it and hands the tab these parameters in place of its former ones. */
  goToTab: <Tab extends TabKey>(tab: Tab, params?: ParamsOf<Tab>) => void;
  /** Returns to the screen that opened this one and merges the parameters into its own. */
  answerOpener: <Screen extends ScreenKey>(screen: Screen, params?: ParamsOf<Screen>) => void;
  /** Opens a new screen, also when one of the same name lies below. */
  open: <Screen extends ScreenKey>(screen: Screen, ...given: Given<Screen>) => void;
  /** Returns to the first of these screens, a tab or an opener, and opens the others above it. */
  returnTo: (...screens: Destination[]) => void;
  /** Puts a new screen in the place of the current one. */
  replace: <Screen extends ScreenKey>(screen: Screen, ...given: Given<Screen>) => void;
  /** Drops everything; the last of the given screens is shown, the others lie below it. */
  resetTo: (...screens: (ScreenKey | Destination)[]) => void;
  goBack: () => void;
  /** Whether the user is still at this screen. Ask before a late answer leads on: it must not call anybody away from another one. */
  isInFront: () => boolean;
}

/** Every way from one dealer screen to another. */
export function useRoutes(): Routes {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const route = use(NavigationRouteContext);

  const isCovered = () =>
    !navigation.isFocused() && navigation.getState().routes.some(({ key }) => key === route?.key);

  const routes: Routes = {
    goToTab: (tab, params) =>
      navigation.dispatch(
        StackActions.popTo(routeName('HomeNavigation'), { screen: routeName(tab), params: params ?? {} }),
      ),
    answerOpener: (screen, params) =>
      navigation.dispatch(StackActions.popTo(routeName(screen), params, { merge: true })),
    open: (screen, ...[params]) => {
      // Until the new screen has slid in, a double tap reaches the old one twice.
      if (!isCovered()) navigation.dispatch(StackActions.push(routeName(screen), params));
    },
    returnTo: (...screens) =>
      screens.forEach(({ screen, params }, index) => {
        if (index > 0) navigation.dispatch(StackActions.push(routeName(screen), params));
        else if (isTab(screen)) routes.goToTab(screen, params as ParamsOf<TabKey>);
        else routes.answerOpener(screen, params);
      }),
    replace: (screen, ...[params]) => navigation.dispatch(StackActions.replace(routeName(screen), params)),
    resetTo: (...screens) =>
      navigation.dispatch(
        CommonActions.reset({
          index: screens.length - 1,
          routes: screens.map(entry =>
            typeof entry === 'string'
              ? { name: routeName(entry) }
              : { name: routeName(entry.screen), params: entry.params },
          ),
        }),
      ),
    goBack: () => {
      if (navigation.canGoBack()) navigation.goBack();
    },
    isInFront: () => navigation.isFocused(),
  };
  return routes;
}
