/** The screens of a registration come in together: whoever sees one of them sees most. */
export { CreateAccountScreen } from './CreateAccount';
export {
  ProvideEmiratesIDBackScreen,
  ProvideEmiratesIDFrontScreen,
  ProvideTradeLicenseScreen,
  VerifyEmiratesIDBackScreen,
  VerifyEmiratesIDFrontScreen,
  VerifyTradeLicenseScreen,
} from './DocumentCapture';
export { DocumentUploadScreen } from './DocumentUpload';
export { PrivacyPolicy } from './PrivacyPolicy';
export { SetupAccountScreen } from './SetupAccount';
export {
  SetupAccountCompleteScreen,
  SetupAccountRejectScreen,
  SetupAccountReviewScreen,
} from './SetupAccountOutcome';
export { TermsOfUseScreen } from './TermsOfUse';
export { VerifyEmailScreen } from './VerifyEmail';
