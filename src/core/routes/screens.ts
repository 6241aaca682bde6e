import { useRoute } from '@react-navigation/native';
import type { PickedFile } from '@sellvane/platform/pickers';
import { type TextKey, translate } from '#/core/texts';
import type { LeadsScreenParams, ListingScreenParams } from '#/core/vocabulary';

type ScreenRecord = (
  | { /** The route's name. */ name: string }
  | { /** The key of the text that is its name in this run's language. */ nameKey: string }
) & {
  /** The header's text; an empty one leaves the header without. A screen that has none shows its route's name. */
  title?: TextKey | '';
  /** What links call it: `ziredoded://leads`. `features/links` reads what one with parameters is opened with. */
  link?: string;
  /** What it is opened with; without it nothing. */
  params?: unknown;
};

/** Only its type counts. */
const given = <Params>() => undefined as Params;

/** The screens that photograph a document, and those that show the picture and send it. */
const capture = () => given<{ fromVerifyDocument?: boolean } | undefined>();
const verify = () => given<{ image: PickedFile }>();

/** A step on the way to an account. `fromScreen`: where the dealer began it. */
const setupStep = () => given<{ fromScreen?: string } | undefined>();

/** An employee who has an `id` is being changed, any other added. `employee` is the e-mail address. */
interface EmployeeParams {
  id?: number | string;
  employee: string;
  role: string;
  group?: number | string;
}

/** The tabs of the home screen. */
const tabs = {
  Overview: { nameKey: 'overview' },
  ListingsScreen: {
    nameKey: 'listings',
    link: 'listings',
    params: given<Partial<ListingScreenParams> | undefined>(),
  },
  LeadsScreen: {
    nameKey: 'LeadsScreen',
    link: 'leads',
    params: given<Partial<LeadsScreenParams> | undefined>(),
  },
  Account: { nameKey: 'account', link: 'account' },
} as const satisfies Record<string, ScreenRecord>;

/** Drawn by the auctions, which read what a notification says of them. */
const auctionScreens = {
  AuctionTabs: { name: 'AUCTION/Tabs' },
  AuctionOfferDetails: { name: 'AUCTION/OfferDetail', params: given<Record<string, unknown>>() },
  NEGOTIATIONS_DETATL_SCREEN: {
    name: 'NEGOTIATIONS_DETATL_SCREEN',
    params: given<Record<string, unknown>>(),
  },
  AuctionNotificationPreference: { name: 'PREFERENCES_LISTING' },
} as const satisfies Record<string, ScreenRecord>;

/** The dealer side's screens, each with all that others must know of it. `navigation/screens` says what draws it. */
const records = {
  OnboardingScreen: { name: 'onboarding_screen' },
  LoginScreen: { nameKey: 'login' },
  CreateAccountScreen: { name: 'create_account_screen' },
  VerifyEmailScreen: { name: 'verify_email_screen' },
  ChangeEnvScreen: { nameKey: 'change_environment' },
  PreLoginScreen: { name: 'pre_login_screen' },
  SelectAccountScreen: { name: 'select_account_screen' },
  ProvideEmiratesIDFrontScreen: { name: 'provide_emirates_id_front_screen', params: capture() },
  VerifyEmiratesIDFrontScreen: { name: 'verify_emirates_id_front_screen', params: verify() },
  ProvideEmiratesIDBackScreen: { name: 'provide_emirates_id_back_screen', params: capture() },
  VerifyEmiratesIDBackScreen: { name: 'verify_emirates_id_back_screen', params: verify() },
  ProvideTradeLicenseScreen: { name: 'provide_trade_license_screen', params: capture() },
  VerifyTradeLicenseScreen: { name: 'verify_trade_license_screen', params: verify() },
  DeleteAccountScreen: { name: 'delete_account_screen' },
  SignNewAgreementScreen: { name: 'sign_new_agreement_screen' },
  AccountSelection: {
    nameKey: 'account_selection',
    params: given<{ setAccountPref?: boolean } | undefined>(),
  },
  HomeNavigation: { nameKey: 'home' },
  SetupAccountScreen: { name: 'setup_account_screen' },
  DocumentUploadScreen: {
    name: 'document_upload_screen',
    params: given<{ agent_type?: string } | undefined>(),
  },
  GetApprovedAuctionScreen: { name: 'get_approved_auction_screen', params: setupStep() },
  AuctionAgreementScreen: { name: 'auction_agreement_screen', params: setupStep() },
  PaymentPendingScreen: { name: 'payment_pending_screen', params: setupStep() },
  SetupAccountCompleteScreen: { name: 'setup_account_complete_screen', params: setupStep() },
  SetupAccountReviewScreen: { name: 'setup_account_review_screen', params: setupStep() },
  SetupAccountRejectScreen: { name: 'setup_account_reject_screen', params: setupStep() },
  DocumentViewerScreen: { name: 'document_viewer_screen', params: given<{ type: string }>() },
  TermsOfUseScreen: { name: 'terms_of_use_screen' },
  HibernatedUserScreen: {
    nameKey: 'hibernated_user_screen',
    /** `number`: the account manager's, when the back end has named one. */
    params: given<{ number?: string } | undefined>(),
  },
  FuelYourAccountStep1Screen: {
    name: 'fuel_your_account_step1_screen',
    title: 'fuel_your_account_screen.title',
    params: setupStep(),
  },
  FilterScreen: {
    nameKey: 'filters',
    params: given<Partial<ListingScreenParams> | undefined>(),
  },
  ListingPAA: { nameKey: 'place_an_ad' },
  ListingDetails: {
    nameKey: 'listing_details',
    title: '',
    link: 'listingdetails',
    params: given<{
      listing_uuid?: string;
      /** The listing's record, as far as the list knows it. */
      listingInfo?: object;
      /** The dealer comes from editing the listing. */
      detailsUpdated?: boolean;
    }>(),
  },
  UserProfiles: { nameKey: 'user_profiles' },
  UserInfoForm: { nameKey: 'add_user', params: given<EmployeeParams | undefined>() },
  SelectUserPermission: { nameKey: 'user_permission', params: given<EmployeeParams>() },
  SelectCity: { nameKey: 'select_city' },
  CotdBooking: {
    nameKey: 'cotd_booking',
    params: given<{
      /** Its uuid. */
      listing_id: string;
      /** Opened from the list, or from the listing's own page. */
      source: 'LPV' | 'DPV';
      car_make?: string;
      car_model?: string;
      /** With one package: the price of a day and the balance, as they were quoted. */
      requiredCredits?: number;
      totalCredits?: number;
    }>(),
  },
  LeadsFilterScreen: {
    nameKey: 'leads_filters_screen',
    params: given<Partial<LeadsScreenParams> | undefined>(),
  },
  LeadsDPVScreen: {
    nameKey: 'leads_dpv_screen',
    title: '',
    /** The whole record of the tapped row. */
    params: given<{ lead: { lead_id: string | number } }>(),
  },
  CallTracking: { nameKey: 'call_tracking', title: 'call_tracking_text' },
  UserSpecificLeads: {
    nameKey: 'user_specific_leads',
    title: '',
    params: given<{ user_id: string; user_fullname: string }>(),
  },
  ListingSpecificLeads: {
    nameKey: 'listing_specific_leads',
    title: '',
    /** `listing_id`: its legacy id. */
    params: given<{ listing_id: string | number; listing_title: string } | undefined>(),
  },
  Notifications: { nameKey: 'notifications.title' },
  CreditsCalculator: { nameKey: 'account_screen.credits_calculator.nav_item_title' },
  SpinPhotography: { nameKey: 'account_screen.spin_photography.title' },
  CreditsConsumption: {
    nameKey: 'account_screen.credits_consumption.nav_item_title',
    link: 'creditsconsumption',
  },
  LearnMoreCreditsCurrency: {
    nameKey: 'learn_more_credit_currency',
    title: 'learn_more_credits_screen.title',
  },
  SettingsScreen: { name: 'settings_screen', title: 'settings_screen.title' },
  NotificationPreference: {
    name: 'notification_preference_screen',
    title: 'account_screen.notification.notificationPreferences',
  },
  Webview: { name: 'webview' },
  PrivacyPolicy: { nameKey: 'privacy_policy' },
  ErrorScreen: { nameKey: 'error' },

  ...tabs,
  ...auctionScreens,
} as const satisfies Record<string, ScreenRecord>;

type Records = typeof records;
export type ScreenKey = keyof Records;
export type TabKey = keyof typeof tabs;
export const isTab = (screen: ScreenKey): screen is TabKey => screen in tabs;

export type AuctionScreenKey = keyof typeof auctionScreens;

/** What a screen is opened with. */
export type ParamsOf<Screen extends ScreenKey> = Screen extends ScreenKey
  ? Records[Screen] extends { params: infer Params }
    ? Params
    : undefined
  : never;

/** What the current screen was opened with: `useParams<'HibernatedUserScreen'>()`. */
export const useParams = <Screen extends ScreenKey>() => useRoute().params as ParamsOf<Screen>;

const keys = Object.keys(records) as ScreenKey[];
const recordOf = (screen: ScreenKey): ScreenRecord => records[screen];

type NameOf<Screen> = Screen extends { name: infer Name } | { nameKey: infer Name } ? Name : never;

/** The first names of the routes. Some are the keys of texts: navigate with `routeName`, never with these values. */
export const SCREENS = Object.fromEntries(
  Object.entries<ScreenRecord>(records).map(([key, record]) => [
    key,
    'name' in record ? record.name : record.nameKey,
  ]),
) as { [Screen in ScreenKey]: NameOf<Records[Screen]> };

/** The name under which a screen is registered in this run's language. */
export function routeName(screen: ScreenKey): string {
  const record = recordOf(screen);
  return 'name' in record ? record.name : translate(record.nameKey);
}

export const titleOf = (screen: ScreenKey) => recordOf(screen).title;

/** The screen that a link's first word names. */
export const screenOfLink = (word: string) => keys.find(screen => recordOf(screen).link === word);

/** A value of the Account tab's `screen` parameter: the tab forwards to the page. @public */
export const ACCOUNT_NAV_SCREENS = { CreditConsumption: 'creditsconsumption' } as const;
