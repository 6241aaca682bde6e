import * as families from './families';

export const tabScreens = {
  Overview: families.overview('Overview'),
  ListingsScreen: families.listings('ListingScreen'),
  LeadsScreen: families.leads('LeadsScreen'),
  Account: families.account('Account'),
};
