import type { LiveAuction } from '../Bidding/useLiveAuction';
import { useTexts } from '../Translations/useTexts';
import { AmountChooser } from './AmountChooser';
import type { SheetContentProps } from './SheetContentProps';

export function MakeOfferBottomSheet({ live }: SheetContentProps & { live: LiveAuction }) {
  const t = useTexts();
  return (
    <AmountChooser
      live={live}
      confirmText={t('Common.placeYourBid')}
      isBusy={live.bidding.sendingOfferCall}
      onConfirm={live.bidding.sendPlaceAnOfferCall}
    />
  );
}
