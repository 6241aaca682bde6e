import type { ImageSource } from 'expo-image';

// Takes the place of pictures that are still being drawn.
const drawing: ImageSource = {};

/** The app's pictures, by the screen that shows them. */
export const images = {
  onboarding: { slide1: drawing, slide2: drawing, slide3: drawing, slide4: drawing },
  document_upload: {
    emirates_id: drawing,
    trade_license: drawing,
    auction_agreement: drawing,
    fuel_account: drawing,
    upload_emirates_id: drawing,
    upload_trade_license: drawing,
    camera_permission_denied: drawing,
    upload_error: drawing,
  },
  social_icons: { apple: drawing, facebook: drawing, google: drawing },
  auction_agreement: { draw_signature: drawing },
  select_account: { car: drawing, gavel: drawing },
  verify_email: { paper_plane: drawing },
  setup_account: { paper_plane: drawing },
  setup_account_reject: { auction_reject: drawing, dealer_reject: drawing },
  delete_account: { check: drawing },
  app_update: { force_update_banner: drawing },
};
