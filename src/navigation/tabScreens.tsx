import { lazyScreen } from './lazyScreen';
import { standIns } from './standIns';

export const tabScreens = {
  Overview: standIns.Overview,
  ListingsScreen: lazyScreen(() => import('#/screens/ListingScreens'), 'ListingScreen'),
  LeadsScreen: standIns.LeadsScreen,
  Account: standIns.Account,
};
