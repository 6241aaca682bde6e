import * as types from '../Constants/Constants';
import { InformationBottomSheet } from '../Preferences/InformationBottomSheet';
import { PreferencesBottomSheet } from '../Preferences/PreferencesBottomSheet';
import { AddLeadBottomSheet } from './AddLeadBottomSheet';
import { AutoBidBottomSheet } from './AutoBidBottomSheet';
import { CounterOfferBottomSheet } from './CounterOfferBottomSheet';
import { DeleteAccountBottomSheet } from './DeleteAccountBottomSheet';
import { InputBottomSheet } from './InputBottomSheet';
import { LogoutBottomSheet } from './LogoutBottomSheet';
import { MakeOfferBottomSheet } from './MakeOfferBottomSheet';
import { MileageBottomSheet } from './MileageBottomSheet';
import { NegotiationOfferBottomSheet } from './NegotiationOfferBottomSheet';
import { SingleSelectBottomSheet } from './SingleSelectBottomSheet';
import { UploadPictureBottomSheet } from './UploadPictureBottomSheet';

/** What a sheet of each type shows. The host takes the content's props, and adds those of `SheetContentProps`. */
export const sheetContents = {
  // Bids
  [types.BID_BOTTOM_SHEET]: MakeOfferBottomSheet,
  [types.AUTO_BID_BOTTOM_SHEET]: AutoBidBottomSheet,

  // Choices
  [types.SINGLE_SELECT_BOTTOM_SHEET]: SingleSelectBottomSheet,
  [types.MULTI_SELECT_BOTTOM_SHEET]: AddLeadBottomSheet,
  [types.UPLOAD_PICTURE_BOTTOM_SHEET]: UploadPictureBottomSheet,

  // Filters and preferences
  [types.INPUT_BOTTOM_SHEET]: InputBottomSheet,
  [types.MILEAGE_BOTTOM_SHEET]: MileageBottomSheet,
  [types.PREFERENCE_BOTTOM_SHEET]: PreferencesBottomSheet,
  [types.INFORMATION_BOTTOM_SHEET]: InformationBottomSheet,

  // The account
  [types.LOG_OUT_BOTTOM_SHEET]: LogoutBottomSheet,
  [types.DELETE_ACCOUNT_BOTTOM_SHEET]: DeleteAccountBottomSheet,

  // Negotiations
  [types.ACCEPT_BOTTOM_SHEET]: NegotiationOfferBottomSheet,
  [types.COUNTER_OFFER_BOTTOM_SHEET]: CounterOfferBottomSheet,
};

/** What scrolls or slides in these takes the finger: they can be dragged away by the handle alone. */
export const heldByHandle: (keyof typeof sheetContents)[] = [
  types.SINGLE_SELECT_BOTTOM_SHEET,
  types.MULTI_SELECT_BOTTOM_SHEET,
  types.COUNTER_OFFER_BOTTOM_SHEET,
  types.MILEAGE_BOTTOM_SHEET,
];
