import type { ScreenKey } from '#/core/routes';
import { AUCTION_ACCOUNT_STATUS } from '#/core/vocabulary';

const screens: Partial<Record<string, ScreenKey>> = {
  [AUCTION_ACCOUNT_STATUS.PAYMENT_PENDING]: 'PaymentPendingScreen',
  [AUCTION_ACCOUNT_STATUS.REJECTED]: 'SetupAccountRejectScreen',
  [AUCTION_ACCOUNT_STATUS.VERIFICATION_PENDING]: 'SetupAccountReviewScreen',
};

/** Where the set-up of an auction account that is not active yet goes on. */
export const auctionSetupScreen = (status = ''): ScreenKey => screens[status] ?? 'GetApprovedAuctionScreen';
