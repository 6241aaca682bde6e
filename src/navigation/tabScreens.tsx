import * as families from './families';
import { standIns } from './standIns';

export const tabScreens = {
  Overview: standIns.Overview,
  ListingsScreen: families.listings('ListingScreen'),
  LeadsScreen: standIns.LeadsScreen,
  Account: standIns.Account,
};
