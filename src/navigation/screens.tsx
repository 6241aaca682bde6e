import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ScreenKey } from '#/core/routes';
import type { TextKey } from '#/core/texts';
import { EmailLoginScreen, OnboardingScreen, PreLoginScreen } from '#/screens/SignIn';
import * as families from './families';
import { MainTabNavigator } from './MainTabNavigator';

interface StackScreen extends NativeStackNavigationOptions {
  component: ComponentType;
  /** The header's text; an empty one leaves the header without. A screen that has none shows its route's name. */
  titleKey?: TextKey | '';
}

export type StackScreens = Partial<Record<ScreenKey, StackScreen>>;

export const LanguageSelectionScreen = families.languageSelection('LanguageSelectionScreen');

export const guest = {
  bare: { OnboardingScreen: { component: OnboardingScreen } },
  untitled: {
    LoginScreen: { component: EmailLoginScreen },
    CreateAccountScreen: {
      component: families.registration('CreateAccountScreen'),
    },
  },
  headless: {
    VerifyEmailScreen: { component: families.registration('VerifyEmailScreen') },
  },
  titled: {
    ChangeEnvScreen: { component: families.changeEnv('ChangeEnvScreen') },
  },
} satisfies Record<string, StackScreens>;

export const session = {
  bare: {
    PreLoginScreen: { component: PreLoginScreen },
    SelectAccountScreen: { component: families.accountChoice('SelectAccountScreen') },
    ProvideEmiratesIDFrontScreen: { component: families.registration('ProvideEmiratesIDFrontScreen') },
    VerifyEmiratesIDFrontScreen: { component: families.registration('VerifyEmiratesIDFrontScreen') },
    ProvideEmiratesIDBackScreen: { component: families.registration('ProvideEmiratesIDBackScreen') },
    VerifyEmiratesIDBackScreen: { component: families.registration('VerifyEmiratesIDBackScreen') },
    ProvideTradeLicenseScreen: { component: families.registration('ProvideTradeLicenseScreen') },
    VerifyTradeLicenseScreen: { component: families.registration('VerifyTradeLicenseScreen') },
    DeleteAccountScreen: { component: families.accountChoice('DeleteAccountScreen') },
    SignNewAgreementScreen: { component: families.auctionSetup('SignNewAgreementScreen') },
    AccountSelection: { component: families.accountChoice('AccountSelection') },
    HomeNavigation: { component: MainTabNavigator },
  },
  untitled: {
    SetupAccountScreen: { component: families.registration('SetupAccountScreen') },
    DocumentUploadScreen: { component: families.registration('DocumentUploadScreen') },
    GetApprovedAuctionScreen: { component: families.auctionSetup('GetApprovedAuctionScreen') },
    AuctionAgreementScreen: { component: families.auctionSetup('AuctionAgreementScreen') },
    PaymentPendingScreen: { component: families.auctionSetup('PaymentPendingScreen') },
    SetupAccountCompleteScreen: { component: families.registration('SetupAccountCompleteScreen') },
    SetupAccountReviewScreen: { component: families.registration('SetupAccountReviewScreen') },
    SetupAccountRejectScreen: { component: families.registration('SetupAccountRejectScreen') },
    DocumentViewerScreen: { component: families.auctionSetup('DocumentViewerScreen') },
    TermsOfUseScreen: { component: families.registration('TermsOfUseScreen') },
    HibernatedUserScreen: { component: families.accountChoice('HibernatedUser') },
  },
  deposit: { FuelYourAccountStep1Screen: { component: families.auctionSetup('FuelYourAccountStep1Screen') } },
  titled: {
    FilterScreen: { component: families.listings('FilterScreen') },
    ListingPAA: { component: families.placeAnAd('ListingPAA') },
    ListingDetails: {
      component: families.listings('ListingDetails'),
      titleKey: '',
    },
    UserProfiles: { component: families.account('UserProfiles') },
    UserInfoForm: { component: families.account('UserInfoForm') },
    SelectUserPermission: { component: families.account('SelectUserPermission') },
    LeadsFilterScreen: { component: families.leads('LeadsFilterScreen') },
    LeadsDPVScreen: { component: families.leads('LeadDetails'), titleKey: '' },
    CallTracking: { component: families.leads('CallTrackings'), titleKey: 'call_tracking_text' },
    UserSpecificLeads: { component: families.leads('UserSpecificLeads'), titleKey: '' },
    ListingSpecificLeads: { component: families.leads('ListingSpecificLeads'), titleKey: '' },
    SelectCity: { component: families.placeAnAd('SelectCity') },
    CotdBooking: { component: families.cotdBooking('CotdBooking') },
    Notifications: { component: families.account('Notifications') },
    CreditsCalculator: { component: families.credits('CreditsCalculator') },
    SpinPhotography: { component: families.photography('SpinPhotography') },
    CreditsConsumption: {
      component: families.credits('CreditsConsumptionHistory'),
      // Its long title must leave room for the export on a narrow phone.
      headerTitleStyle: { fontFamily: 'InterSemiBold', fontSize: 16 },
    },
    LearnMoreCreditsCurrency: {
      component: families.credits('CreditsCurrencyView'),
      titleKey: 'learn_more_credits_screen.title',
    },
    SettingsScreen: { component: families.account('SettingsScreen'), titleKey: 'settings_screen.title' },
    NotificationPreference: {
      component: families.account('NotificationPreference'),
      titleKey: 'account_screen.notification.notificationPreferences',
    },
  },
} satisfies Record<string, StackScreens>;

export const everywhere = {
  Webview: { component: families.webview('Webview'), gestureEnabled: false },
  PrivacyPolicy: { component: families.registration('PrivacyPolicy') },
} satisfies StackScreens;
