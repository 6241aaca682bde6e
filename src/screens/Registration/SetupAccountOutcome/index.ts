export { SetupAccountCompleteScreen } from './SetupAccountCompleteScreen';
export { SetupAccountRejectScreen } from './SetupAccountRejectScreen';
export { SetupAccountReviewScreen } from './SetupAccountReviewScreen';
