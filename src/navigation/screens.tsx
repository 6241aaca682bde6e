import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isIOS } from '@sellvane/platform/device';
import type { ComponentType } from 'react';
import { ErrorContent } from '#/components/ErrorHandler';
import type { AuctionScreenKey, ScreenKey, TabKey } from '#/core/routes';
import { EmailLoginScreen, OnboardingScreen, PreLoginScreen } from '#/screens/SignIn';
import * as families from './families';
import { MainTabNavigator } from './MainTabNavigator';

export interface StackScreen {
  component: ComponentType;
  group: 'login/sign_up' | 'guest' | 'user' | 'everybody';
  options?: NativeStackNavigationOptions;
}

/** An iPhone needs a text, or shows the screen's name. The others would announce an empty one as a heading. */
export const noTitle = isIOS ? '' : () => null;

const bare: NativeStackNavigationOptions = { headerShown: false, animation: 'none' };
const untitled: NativeStackNavigationOptions = { headerTitle: noTitle, headerShadowVisible: false };

/** Whom a screen is for. A session begins on the first one of `user`, and a guest on the first one of `signIn`. */
const inGroup =
  (group: StackScreen['group']) =>
  (component: ComponentType, options?: NativeStackNavigationOptions): StackScreen => ({
    group,
    component,
    options,
  });
const signIn = inGroup('login/sign_up');
const guest = inGroup('guest');
const user = inGroup('user');
const everybody = inGroup('everybody');

export const LanguageSelectionScreen = families.languageSelection('LanguageSelectionScreen');

/** What draws each screen of the stack, for whom, and what is special about its header. */
export const screens: Record<Exclude<ScreenKey, TabKey | AuctionScreenKey>, StackScreen> = {
  OnboardingScreen: signIn(OnboardingScreen, bare),
  LoginScreen: signIn(EmailLoginScreen, untitled),
  CreateAccountScreen: signIn(families.registration('CreateAccountScreen'), untitled),
  VerifyEmailScreen: signIn(families.registration('VerifyEmailScreen'), { headerShown: false }),
  ChangeEnvScreen: guest(families.changeEnv('ChangeEnvScreen')),

  PreLoginScreen: user(PreLoginScreen, bare),
  SelectAccountScreen: user(families.accountChoice('SelectAccountScreen'), bare),
  ProvideEmiratesIDFrontScreen: user(families.registration('ProvideEmiratesIDFrontScreen'), bare),
  VerifyEmiratesIDFrontScreen: user(families.registration('VerifyEmiratesIDFrontScreen'), bare),
  ProvideEmiratesIDBackScreen: user(families.registration('ProvideEmiratesIDBackScreen'), bare),
  VerifyEmiratesIDBackScreen: user(families.registration('VerifyEmiratesIDBackScreen'), bare),
  ProvideTradeLicenseScreen: user(families.registration('ProvideTradeLicenseScreen'), bare),
  VerifyTradeLicenseScreen: user(families.registration('VerifyTradeLicenseScreen'), bare),
  DeleteAccountScreen: user(families.accountChoice('DeleteAccountScreen'), bare),
  SignNewAgreementScreen: user(families.auctionSetup('SignNewAgreementScreen'), bare),
  AccountSelection: user(families.accountChoice('AccountSelection'), bare),
  HomeNavigation: user(MainTabNavigator, bare),
  SetupAccountScreen: user(families.registration('SetupAccountScreen'), untitled),
  DocumentUploadScreen: user(families.registration('DocumentUploadScreen'), untitled),
  GetApprovedAuctionScreen: user(families.auctionSetup('GetApprovedAuctionScreen'), untitled),
  AuctionAgreementScreen: user(families.auctionSetup('AuctionAgreementScreen'), untitled),
  PaymentPendingScreen: user(families.auctionSetup('PaymentPendingScreen'), untitled),
  SetupAccountCompleteScreen: user(families.registration('SetupAccountCompleteScreen'), untitled),
  SetupAccountReviewScreen: user(families.registration('SetupAccountReviewScreen'), untitled),
  SetupAccountRejectScreen: user(families.registration('SetupAccountRejectScreen'), untitled),
  DocumentViewerScreen: user(families.auctionSetup('DocumentViewerScreen'), untitled),
  TermsOfUseScreen: user(families.registration('TermsOfUseScreen'), untitled),
  HibernatedUserScreen: user(families.accountChoice('HibernatedUser'), untitled),
  FuelYourAccountStep1Screen: user(families.auctionSetup('FuelYourAccountStep1Screen'), {
    headerShadowVisible: false,
  }),
  FilterScreen: user(families.listings('FilterScreen')),
  ListingPAA: user(families.placeAnAd('ListingPAA')),
  ListingDetails: user(families.listings('ListingDetails')),
  UserProfiles: user(families.account('UserProfiles')),
  UserInfoForm: user(families.account('UserInfoForm')),
  SelectUserPermission: user(families.account('SelectUserPermission')),
  LeadsFilterScreen: user(families.leads('LeadsFilterScreen')),
  LeadsDPVScreen: user(families.leads('LeadDetails')),
  CallTracking: user(families.leads('CallTrackings')),
  UserSpecificLeads: user(families.leads('UserSpecificLeads')),
  ListingSpecificLeads: user(families.leads('ListingSpecificLeads')),
  SelectCity: user(families.placeAnAd('SelectCity')),
  CotdBooking: user(families.cotdBooking('CotdBooking')),
  Notifications: user(families.account('Notifications')),
  CreditsCalculator: user(families.credits('CreditsCalculator')),
  SpinPhotography: user(families.photography('SpinPhotography')),
  CreditsConsumption: user(families.credits('CreditsConsumptionHistory'), {
    // Its long title must leave room for the export on a narrow phone.
    headerTitleStyle: { fontFamily: 'InterSemiBold', fontSize: 16 },
  }),
  LearnMoreCreditsCurrency: user(families.credits('CreditsCurrencyView')),
  SettingsScreen: user(families.account('SettingsScreen')),
  NotificationPreference: user(families.account('NotificationPreference')),
  ErrorScreen: user(ErrorContent),

  Webview: everybody(families.webview('Webview'), { gestureEnabled: false }),
  PrivacyPolicy: everybody(families.registration('PrivacyPolicy')),
};
