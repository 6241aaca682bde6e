/*
 * Gathers the app's bundled pictures in one object, grouped by screen, so that screens name a
 * picture and not a path. An entry is either a single file or a pair given to directed, the plain
 * file first and its -rtl twin second. The paths are written out in full because React Native's
 * bundler resolves require from literal strings while it builds; a path put together at run time
 * would not be found. Keys and file names can differ, as with dealer_reject and delear_reject.png,
 * so check the path before moving a file.
 */
import { directed } from '@sellvane/platform/mirror/directed';

/**
 * Verifying an email and setting up an account show the same picture, so the pair is made once
 * here and both entries hold the same value. Changing it changes both screens; to give one its own
 * picture, replace that entry instead.
 */
const paper_plane = directed(
  require('../../assets/images/verify-email/paper_plane.png'),
  require('../../assets/images/verify-email/paper_plane-rtl.png'),
);

/** The app's pictures, by the screen that shows them. */
export const images = {
  onboarding: {
    slide1: directed(
      require('../../assets/images/onboarding/slide1.png'),
      require('../../assets/images/onboarding/slide1-rtl.png'),
    ),
    slide2: directed(
      require('../../assets/images/onboarding/slide2.png'),
      require('../../assets/images/onboarding/slide2-rtl.png'),
    ),
    slide3: directed(
      require('../../assets/images/onboarding/slide3.png'),
      require('../../assets/images/onboarding/slide3-rtl.png'),
    ),
    slide4: require('../../assets/images/onboarding/slide4.png'),
  },
  document_upload: {
    emirates_id: require('../../assets/images/document-upload/emirates_id.png'),
    trade_license: require('../../assets/images/document-upload/trade_license.png'),
    auction_agreement: require('../../assets/images/document-upload/auction_agreement.png'),
    fuel_account: require('../../assets/images/document-upload/fuel_account.png'),
    upload_emirates_id: require('../../assets/images/document-upload/upload_emirates_id.png'),
    upload_trade_license: require('../../assets/images/document-upload/upload_trade_license.png'),
    camera_permission_denied: require('../../assets/images/document-upload/camera_permission_denied.png'),
    upload_error: require('../../assets/images/document-upload/upload_error.png'),
  },
  social_icons: {
    apple: require('../../assets/images/social-icons/apple.png'),
    facebook: require('../../assets/images/social-icons/facebook.png'),
    google: require('../../assets/images/social-icons/google.png'),
  },
  auction_agreement: {
    draw_signature: directed(
      require('../../assets/images/auction-agreement/draw-signature.png'),
      require('../../assets/images/auction-agreement/draw-signature-rtl.png'),
    ),
  },
  select_account: {
    car: require('../../assets/images/select-account/car.png'),
    gavel: require('../../assets/images/select-account/gavel.png'),
  },
  verify_email: { paper_plane },
  setup_account: { paper_plane },
  setup_account_reject: {
    auction_reject: directed(
      require('../../assets/images/setup-account-reject/auction_reject.png'),
      require('../../assets/images/setup-account-reject/auction_reject-rtl.png'),
    ),
    dealer_reject: directed(
      require('../../assets/images/setup-account-reject/delear_reject.png'),
      require('../../assets/images/setup-account-reject/delear_reject-rtl.png'),
    ),
  },
  delete_account: { check: require('../../assets/images/delete-account/check.png') },
  app_update: { force_update_banner: require('../../assets/images/app-update/force-update-banner.png') },
};
