import * as types from '../Constants/Constants';
import { AddLeadBottomSheet } from './AddLeadBottomSheet';
import { DeleteAccountBottomSheet } from './DeleteAccountBottomSheet';
import { LogoutBottomSheet } from './LogoutBottomSheet';
import { SingleSelectBottomSheet } from './SingleSelectBottomSheet';
import { UploadPictureBottomSheet } from './UploadPictureBottomSheet';

/** What a sheet of each type shows. The host takes the content's props, and adds those of `SheetContentProps`. */
export const sheetContents = {
  // Choices
  [types.SINGLE_SELECT_BOTTOM_SHEET]: SingleSelectBottomSheet,
  [types.MULTI_SELECT_BOTTOM_SHEET]: AddLeadBottomSheet,
  [types.UPLOAD_PICTURE_BOTTOM_SHEET]: UploadPictureBottomSheet,

  // The account
  [types.LOG_OUT_BOTTOM_SHEET]: LogoutBottomSheet,
  [types.DELETE_ACCOUNT_BOTTOM_SHEET]: DeleteAccountBottomSheet,
};
