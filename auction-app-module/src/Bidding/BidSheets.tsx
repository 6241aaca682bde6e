import { AUTO_BID_BOTTOM_SHEET, BID_BOTTOM_SHEET } from '../Constants/Constants';
import { CustomBottomSheet } from '../Sheets/CustomBottomSheet';
import type { LiveAuction } from './useLiveAuction';
import { useSpokenNews } from './useSpokenNews';

/** Once in every screen that shows an auction's card. It also says aloud what the card shows by itself. */
export function BidSheets({ live }: { live: LiveAuction }) {
  useSpokenNews(live);
  const { openSheet, closeSheet } = live.bidding;
  return ([BID_BOTTOM_SHEET, AUTO_BID_BOTTOM_SHEET] as const).map(type => (
    <CustomBottomSheet key={type} type={type} open={openSheet === type} onClose={closeSheet} live={live} />
  ));
}
