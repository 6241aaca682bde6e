import * as families from './families';
import { standIns } from './standIns';

export const tabScreens = {
  Overview: families.overview('Overview'),
  ListingsScreen: families.listings('ListingScreen'),
  LeadsScreen: families.leads('LeadsScreen'),
  Account: families.account('Account'),
};
