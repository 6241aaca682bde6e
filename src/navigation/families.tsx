import { lazyScreen } from '@sellvane/platform/navigation/lazyScreen';
import { Loader } from '#/components/Loader';

/** Hands out the screens of a family by their names. Its code is loaded when the first of them is shown. */
function family<Screens>(load: () => Promise<Screens>) {
  return (name: keyof Screens) => lazyScreen(load, name, <Loader isPage />);
}

// Sheets come out of these families as well.
export const loadCredits = () => import('#/screens/Credits');
export const loadPhotography = () => import('#/screens/Photography');

export const account = family(() => import('#/screens/Account'));
export const accountChoice = family(() => import('#/screens/AccountChoice'));
export const auctionSetup = family(() => import('#/screens/AuctionSetup'));
export const changeEnv = family(() => import('#/screens/ChangeEnv'));
export const cotdBooking = family(() => import('#/screens/CotdBooking'));
export const credits = family(loadCredits);
export const languageSelection = family(() => import('#/screens/LanguageSelection'));
export const leads = family(() => import('#/screens/Leads'));
export const listings = family(() => import('#/screens/Listings'));
export const overview = family(() => import('#/screens/Overview'));
export const photography = family(loadPhotography);
export const placeAnAd = family(() => import('#/screens/PlaceAnAd'));
export const registration = family(() => import('#/screens/Registration'));
export const webview = family(() => import('#/screens/Webview'));
