import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { lazy } from 'react';
import * as routes from '../Constants/RouteNames';
import { withSuspense, type AuctionScreen } from './withSuspense';

export interface AuctionRoute {
  name: string;
  component: AuctionScreen;
  screenOptions: NativeStackNavigationOptions;
}

const screenOptions: NativeStackNavigationOptions = { headerShown: false };

const standIn = (name: string) =>
  withSuspense(lazy(() => import('../StandIns').then(({ standIns }) => ({ default: standIns[name]! }))));

/** The screens that the host adds to its signed-in stack, in this order, each with its logout routine as the parameter `logout`. */
export const AUCTION_APP_ROUTES: readonly AuctionRoute[] = [
  {
    name: routes.TABS,
    component: standIn(routes.TABS),
    screenOptions: { ...screenOptions, gestureEnabled: false },
  },
  { name: routes.INPUT_SELECTION_LIST, component: standIn(routes.INPUT_SELECTION_LIST), screenOptions },
  { name: routes.MULTI_SELECTION_LIST, component: standIn(routes.MULTI_SELECTION_LIST), screenOptions },
  { name: routes.OFFER_DETAIL, component: standIn(routes.OFFER_DETAIL), screenOptions },
  { name: routes.GALLERY, component: standIn(routes.GALLERY), screenOptions },
  { name: routes.IMAGE_LIST, component: standIn(routes.IMAGE_LIST), screenOptions },
  { name: routes.WEBVIEW, component: standIn(routes.WEBVIEW), screenOptions },
  { name: routes.BOOKINGS, component: standIn(routes.BOOKINGS), screenOptions },
  { name: routes.NOTIFICATION, component: standIn(routes.NOTIFICATION), screenOptions },
  { name: routes.SETTINGS_SCREEN, component: standIn(routes.SETTINGS_SCREEN), screenOptions },
  { name: routes.EDIT_PROFILE, component: standIn(routes.EDIT_PROFILE), screenOptions },
  { name: routes.BOOK_CAR, component: standIn(routes.BOOK_CAR), screenOptions },
  { name: routes.BOOKING_DETAILS_PAGE, component: standIn(routes.BOOKING_DETAILS_PAGE), screenOptions },
  { name: routes.PIN_LOCATION_SCREEN, component: standIn(routes.PIN_LOCATION_SCREEN), screenOptions },
  { name: routes.MAIN_FILTERS_SCREEN, component: standIn(routes.MAIN_FILTERS_SCREEN), screenOptions },
  { name: routes.PROFILE_DETAIL_SCREEN, component: standIn(routes.PROFILE_DETAIL_SCREEN), screenOptions },
  { name: routes.NEGOTIATIONS_SCREEN, component: standIn(routes.NEGOTIATIONS_SCREEN), screenOptions },
  {
    name: routes.NEGOTIATIONS_DETATL_SCREEN,
    component: standIn(routes.NEGOTIATIONS_DETATL_SCREEN),
    screenOptions,
  },
  { name: routes.INOVICE_SCREEN, component: standIn(routes.INOVICE_SCREEN), screenOptions },
  { name: routes.UPDATE_PREFERENCES, component: standIn(routes.UPDATE_PREFERENCES), screenOptions },
  { name: routes.PREFERENCES_LISTING, component: standIn(routes.PREFERENCES_LISTING), screenOptions },
];
