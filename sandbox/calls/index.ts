import type { Route } from '../http/route';
import { checkoutPages } from '../pages/checkout';
import { informationPages } from '../pages/information';
import { placeAnAdPages } from '../pages/placeAnAd';
import { auctionCalls } from './auction';
import { auctionAlertCalls } from './auctionAlerts';
import { auctionControlCalls } from './auctionControls';
import { biddingCalls } from './bidding';
import { bookingCalls } from './bookings';
import { callTrackingCalls } from './callTracking';
import { controlCalls } from './controls';
import { cotdCalls } from './cotd';
import { creditCalls } from './credits';
import { dealerCalls } from './dealer';
import { employeeCalls } from './employees';
import { fileCalls } from './files';
import { leadCalls } from './leads';
import { listingCalls } from './listings';
import { mapCalls } from './map';
import { negotiationCalls } from './negotiations';
import { notificationCalls } from './notifications';
import { onboardingCalls } from './onboarding';
import { performanceCalls } from './performance';
import { photographyCalls } from './photography';
import { preferenceCalls } from './preferences';
import { productCalls } from './products';
import { realtimeSignInCalls } from './realtimeSignIn';
import { receiptCalls } from './receipts';
import { sessionCalls } from './session';
import { storageCalls } from './storage';

/** Every call of the sandbox, one family a file. The first route that fits answers. */
export const routes: Route[] = [
  ...controlCalls,
  ...sessionCalls,
  ...dealerCalls,
  ...creditCalls,
  ...photographyCalls,
  ...onboardingCalls,
  ...notificationCalls,
  ...employeeCalls,
  ...listingCalls,
  ...performanceCalls,
  ...leadCalls,
  ...callTrackingCalls,
  ...productCalls,
  ...cotdCalls,
  ...auctionCalls,
  ...biddingCalls,
  ...negotiationCalls,
  ...preferenceCalls,
  ...auctionAlertCalls,
  ...auctionControlCalls,
  ...bookingCalls,
  ...mapCalls,
  ...receiptCalls,
  ...storageCalls,
  ...realtimeSignInCalls,
  ...fileCalls,
  ...placeAnAdPages,
  ...checkoutPages,
  ...informationPages,
];
