import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ScreenKey } from '#/core/routes';
import { EmailLoginScreen, OnboardingScreen, PreLoginScreen } from '#/screens/SignIn';
import * as families from './families';
import { MainTabNavigator } from './MainTabNavigator';

export type StackScreens = Partial<Record<ScreenKey, ComponentType>>;

/** What a screen changes of its group's options. */
export const ownOptions: Partial<Record<ScreenKey, NativeStackNavigationOptions>> = {
  // Its long title must leave room for the export on a narrow phone.
  CreditsConsumption: { headerTitleStyle: { fontFamily: 'InterSemiBold', fontSize: 16 } },
  Webview: { gestureEnabled: false },
};

export const LanguageSelectionScreen = families.languageSelection('LanguageSelectionScreen');

export const guest = {
  bare: { OnboardingScreen },
  untitled: {
    LoginScreen: EmailLoginScreen,
    CreateAccountScreen: families.registration('CreateAccountScreen'),
  },
  headless: { VerifyEmailScreen: families.registration('VerifyEmailScreen') },
  titled: { ChangeEnvScreen: families.changeEnv('ChangeEnvScreen') },
} satisfies Record<string, StackScreens>;

export const session = {
  bare: {
    PreLoginScreen,
    SelectAccountScreen: families.accountChoice('SelectAccountScreen'),
    ProvideEmiratesIDFrontScreen: families.registration('ProvideEmiratesIDFrontScreen'),
    VerifyEmiratesIDFrontScreen: families.registration('VerifyEmiratesIDFrontScreen'),
    ProvideEmiratesIDBackScreen: families.registration('ProvideEmiratesIDBackScreen'),
    VerifyEmiratesIDBackScreen: families.registration('VerifyEmiratesIDBackScreen'),
    ProvideTradeLicenseScreen: families.registration('ProvideTradeLicenseScreen'),
    VerifyTradeLicenseScreen: families.registration('VerifyTradeLicenseScreen'),
    DeleteAccountScreen: families.accountChoice('DeleteAccountScreen'),
    SignNewAgreementScreen: families.auctionSetup('SignNewAgreementScreen'),
    AccountSelection: families.accountChoice('AccountSelection'),
    HomeNavigation: MainTabNavigator,
  },
  untitled: {
    SetupAccountScreen: families.registration('SetupAccountScreen'),
    DocumentUploadScreen: families.registration('DocumentUploadScreen'),
    GetApprovedAuctionScreen: families.auctionSetup('GetApprovedAuctionScreen'),
    AuctionAgreementScreen: families.auctionSetup('AuctionAgreementScreen'),
    PaymentPendingScreen: families.auctionSetup('PaymentPendingScreen'),
    SetupAccountCompleteScreen: families.registration('SetupAccountCompleteScreen'),
    SetupAccountReviewScreen: families.registration('SetupAccountReviewScreen'),
    SetupAccountRejectScreen: families.registration('SetupAccountRejectScreen'),
    DocumentViewerScreen: families.auctionSetup('DocumentViewerScreen'),
    TermsOfUseScreen: families.registration('TermsOfUseScreen'),
    HibernatedUserScreen: families.accountChoice('HibernatedUser'),
  },
  deposit: { FuelYourAccountStep1Screen: families.auctionSetup('FuelYourAccountStep1Screen') },
  titled: {
    FilterScreen: families.listings('FilterScreen'),
    ListingPAA: families.placeAnAd('ListingPAA'),
    ListingDetails: families.listings('ListingDetails'),
    UserProfiles: families.account('UserProfiles'),
    UserInfoForm: families.account('UserInfoForm'),
    SelectUserPermission: families.account('SelectUserPermission'),
    LeadsFilterScreen: families.leads('LeadsFilterScreen'),
    LeadsDPVScreen: families.leads('LeadDetails'),
    CallTracking: families.leads('CallTrackings'),
    UserSpecificLeads: families.leads('UserSpecificLeads'),
    ListingSpecificLeads: families.leads('ListingSpecificLeads'),
    SelectCity: families.placeAnAd('SelectCity'),
    CotdBooking: families.cotdBooking('CotdBooking'),
    Notifications: families.account('Notifications'),
    CreditsCalculator: families.credits('CreditsCalculator'),
    SpinPhotography: families.photography('SpinPhotography'),
    CreditsConsumption: families.credits('CreditsConsumptionHistory'),
    LearnMoreCreditsCurrency: families.credits('CreditsCurrencyView'),
    SettingsScreen: families.account('SettingsScreen'),
    NotificationPreference: families.account('NotificationPreference'),
  },
} satisfies Record<string, StackScreens>;

export const everywhere = {
  Webview: families.webview('Webview'),
  PrivacyPolicy: families.registration('PrivacyPolicy'),
} satisfies StackScreens;
