import { translate } from '#/core/texts';
import { SCREENS, type ScreenKey } from './screens';

const translated: ReadonlySet<ScreenKey> = new Set<ScreenKey>([
  'LoginScreen',
  'ChangeEnvScreen',
  'AccountSelection',
  'HomeNavigation',
  'HibernatedUserScreen',
  'FilterScreen',
  'ListingPAA',
  'ListingDetails',
  'UserProfiles',
  'UserInfoForm',
  'SelectUserPermission',
  'SelectCity',
  'CotdBooking',
  'LeadsFilterScreen',
  'LeadsDPVScreen',
  'CallTracking',
  'UserSpecificLeads',
  'ListingSpecificLeads',
  'Notifications',
  'CreditsCalculator',
  'SpinPhotography',
  'CreditsConsumption',
  'LearnMoreCreditsCurrency',
  'PrivacyPolicy',
  'ErrorScreen',
  'Overview',
  'ListingsScreen',
  'LeadsScreen',
  'Account',
]);

/** The name under which a screen is registered in this run's language. */
export function routeName(screen: ScreenKey): string {
  return translated.has(screen) ? translate(SCREENS[screen]) : SCREENS[screen];
}
