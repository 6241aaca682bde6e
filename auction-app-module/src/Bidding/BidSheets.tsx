import { AUTO_BID_BOTTOM_SHEET, BID_BOTTOM_SHEET } from '../Constants/Constants';
import { CustomBottomSheet } from '../Sheets/CustomBottomSheet';
import type { LiveAuction } from './useLiveAuction';

/** Once in every screen that shows an auction's card. */
export function BidSheets({ live }: { live: LiveAuction }) {
  const { openSheet, closeSheet } = live.bidding;
  return ([BID_BOTTOM_SHEET, AUTO_BID_BOTTOM_SHEET] as const).map(type => (
    <CustomBottomSheet key={type} type={type} open={openSheet === type} onClose={closeSheet} live={live} />
  ));
}
