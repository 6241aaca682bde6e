// What every start needs: this family is part of the first load.
export { EmailLoginScreen } from './EmailLogin';
export { OnboardingScreen } from './Onboarding';
export { PreLoginScreen } from './PreLogin';
