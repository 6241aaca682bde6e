import { useRoute } from '@react-navigation/native';
import type { LeadsScreenParams, ListingScreenParams } from '#/core/vocabulary';
import type { ScreenKey } from './screens';

export type CaptureScreen =
  'ProvideEmiratesIDFrontScreen' | 'ProvideEmiratesIDBackScreen' | 'ProvideTradeLicenseScreen';
export type VerifyScreen =
  'VerifyEmiratesIDFrontScreen' | 'VerifyEmiratesIDBackScreen' | 'VerifyTradeLicenseScreen';
export type SetupStep =
  | 'GetApprovedAuctionScreen'
  | 'AuctionAgreementScreen'
  | 'PaymentPendingScreen'
  | 'FuelYourAccountStep1Screen'
  | 'SetupAccountCompleteScreen'
  | 'SetupAccountReviewScreen'
  | 'SetupAccountRejectScreen';

/** An employee who has an `id` is being changed, any other added. `employee` is the e-mail address. */
interface EmployeeParams {
  id?: number | string;
  employee: string;
  role: string;
  group?: number | string;
}

export type CotdBookingParams = {
  /** Its uuid. */
  listing_id: string;
  /** Opened from the list, or from the listing's own page. */
  source: 'LPV' | 'DPV';
  car_make?: string;
  car_model?: string;
  /** With one package: the price of a day and the balance, as they were quoted. */
  requiredCredits?: number;
  totalCredits?: number;
};

/** What screens are opened with. One that is not listed takes anything. */
interface ScreenParams
  extends
    Record<CaptureScreen, { fromVerifyDocument?: boolean } | undefined>,
    Record<VerifyScreen, { image: string }>,
    Record<SetupStep, { fromScreen?: string } | undefined> {
  AccountSelection: { setAccountPref?: boolean } | undefined;
  CotdBooking: CotdBookingParams;
  DocumentUploadScreen: { agent_type?: string } | undefined;
  DocumentViewerScreen: { type: string };
  /** `number`: the account manager's, when the back end has named one. */
  HibernatedUserScreen: { number?: string } | undefined;
  /** The whole record of the tapped row. */
  LeadsDPVScreen: { lead: { lead_id: string | number } };
  LeadsFilterScreen: Partial<LeadsScreenParams> | undefined;
  LeadsScreen: Partial<LeadsScreenParams> | undefined;
  /** `listing_id`: its legacy id. */
  ListingSpecificLeads: { listing_id: string | number; listing_title: string } | undefined;
  UserSpecificLeads: { user_id: string; user_fullname: string };
  CallTracking: undefined;
  SelectUserPermission: EmployeeParams;
  UserInfoForm: EmployeeParams | undefined;
  ListingsScreen: Partial<ListingScreenParams> | undefined;
}

export type ParamsOf<Screen extends ScreenKey> = Screen extends keyof ScreenParams
  ? ScreenParams[Screen]
  : Record<string, unknown>;

/** What the current screen was opened with: `useParams<'HibernatedUserScreen'>()`. */
export const useParams = <Screen extends keyof ScreenParams>() => useRoute().params as ScreenParams[Screen];
