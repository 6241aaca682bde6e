import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ScreenKey } from '#/core/routes';
import type { TextKey } from '#/core/texts';
import { EmailLoginScreen } from '#/screens/EmailLogin';
import { OnboardingScreen } from '#/screens/Onboarding';
import { PreLoginScreen } from '#/screens/PreLogin';
import { lazyScreen } from './lazyScreen';
import { MainTabNavigator } from './MainTabNavigator';
import { standIns } from './standIns';

interface StackScreen extends NativeStackNavigationOptions {
  component: ComponentType;
  /** The header's text; an empty one leaves the header without. A screen that has none shows its route's name. */
  titleKey?: TextKey | '';
}

export type StackScreens = Partial<Record<ScreenKey, StackScreen>>;

export const LanguageSelectionScreen = lazyScreen(
  () => import('#/screens/LanguageSelection'),
  'LanguageSelectionScreen',
);

const accounts = () => import('#/screens/AccountScreens');
const registration = () => import('#/screens/RegistrationScreens');
const agreement = () => import('#/screens/AgreementScreens');

export const guest = {
  bare: { OnboardingScreen: { component: OnboardingScreen } },
  untitled: {
    LoginScreen: { component: EmailLoginScreen },
    CreateAccountScreen: {
      component: lazyScreen(registration, 'CreateAccountScreen'),
    },
  },
  headless: {
    VerifyEmailScreen: { component: lazyScreen(registration, 'VerifyEmailScreen') },
  },
  titled: {
    ChangeEnvScreen: { component: lazyScreen(() => import('#/screens/ChangeEnv'), 'ChangeEnvScreen') },
  },
} satisfies Record<string, StackScreens>;

export const session = {
  bare: {
    PreLoginScreen: { component: PreLoginScreen },
    SelectAccountScreen: { component: lazyScreen(accounts, 'SelectAccountScreen') },
    ProvideEmiratesIDFrontScreen: { component: lazyScreen(registration, 'ProvideEmiratesIDFrontScreen') },
    VerifyEmiratesIDFrontScreen: { component: lazyScreen(registration, 'VerifyEmiratesIDFrontScreen') },
    ProvideEmiratesIDBackScreen: { component: lazyScreen(registration, 'ProvideEmiratesIDBackScreen') },
    VerifyEmiratesIDBackScreen: { component: lazyScreen(registration, 'VerifyEmiratesIDBackScreen') },
    ProvideTradeLicenseScreen: { component: lazyScreen(registration, 'ProvideTradeLicenseScreen') },
    VerifyTradeLicenseScreen: { component: lazyScreen(registration, 'VerifyTradeLicenseScreen') },
    DeleteAccountScreen: { component: lazyScreen(accounts, 'DeleteAccountScreen') },
    SignNewAgreementScreen: { component: lazyScreen(agreement, 'SignNewAgreementScreen') },
    AccountSelection: { component: lazyScreen(accounts, 'AccountSelection') },
    HomeNavigation: { component: MainTabNavigator },
  },
  untitled: {
    SetupAccountScreen: { component: lazyScreen(registration, 'SetupAccountScreen') },
    DocumentUploadScreen: { component: lazyScreen(registration, 'DocumentUploadScreen') },
    GetApprovedAuctionScreen: { component: lazyScreen(agreement, 'GetApprovedAuctionScreen') },
    AuctionAgreementScreen: { component: lazyScreen(agreement, 'AuctionAgreementScreen') },
    PaymentPendingScreen: { component: lazyScreen(agreement, 'PaymentPendingScreen') },
    SetupAccountCompleteScreen: { component: lazyScreen(registration, 'SetupAccountCompleteScreen') },
    SetupAccountReviewScreen: { component: lazyScreen(registration, 'SetupAccountReviewScreen') },
    SetupAccountRejectScreen: { component: lazyScreen(registration, 'SetupAccountRejectScreen') },
    DocumentViewerScreen: { component: lazyScreen(agreement, 'DocumentViewerScreen') },
    TermsOfUseScreen: { component: lazyScreen(registration, 'TermsOfUseScreen') },
    HibernatedUserScreen: { component: lazyScreen(accounts, 'HibernatedUser') },
  },
  deposit: { FuelYourAccountStep1Screen: { component: lazyScreen(agreement, 'FuelYourAccountStep1Screen') } },
  titled: {
    FilterScreen: { component: lazyScreen(() => import('#/screens/ListingScreens'), 'FilterScreen') },
    ListingPAA: { component: standIns.ListingPAA },
    ListingDetails: {
      component: lazyScreen(() => import('#/screens/ListingScreens'), 'ListingDetails'),
      titleKey: '',
    },
    UserProfiles: { component: standIns.UserProfiles },
    UserInfoForm: { component: standIns.UserInfoForm },
    SelectUserPermission: { component: standIns.SelectUserPermission },
    SelectCity: { component: standIns.SelectCity },
    CotdBooking: { component: standIns.CotdBooking },
    LeadsFilterScreen: { component: standIns.LeadsFilterScreen },
    LeadsDPVScreen: { component: standIns.LeadsDPVScreen },
    CallTracking: { component: standIns.CallTracking, titleKey: 'call_tracking_text' },
    UserSpecificLeads: { component: standIns.UserSpecificLeads },
    ListingSpecificLeads: { component: standIns.ListingSpecificLeads },
    Notifications: { component: standIns.Notifications },
    CreditsCalculator: { component: standIns.CreditsCalculator },
    SpinPhotography: { component: standIns.SpinPhotography },
    CreditsConsumption: { component: standIns.CreditsConsumption },
    LearnMoreCreditsCurrency: { component: standIns.LearnMoreCreditsCurrency },
    SettingsScreen: { component: standIns.SettingsScreen, titleKey: 'settings_screen.title' },
    NotificationPreference: {
      component: standIns.NotificationPreference,
      titleKey: 'account_screen.notification.notificationPreferences',
    },
  },
} satisfies Record<string, StackScreens>;

export const everywhere = {
  Webview: { component: lazyScreen(agreement, 'Webview'), gestureEnabled: false },
  PrivacyPolicy: { component: lazyScreen(registration, 'PrivacyPolicy') },
} satisfies StackScreens;
