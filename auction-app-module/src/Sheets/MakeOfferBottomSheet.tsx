import type { LiveAuction } from '../Bidding/useLiveAuction';
import { translate } from '../Translations/translate';
import { AmountChooser } from './AmountChooser';
import type { SheetContentProps } from './SheetContentProps';

export function MakeOfferBottomSheet({ live }: SheetContentProps & { live: LiveAuction }) {
  return (
    <AmountChooser
      live={live}
      confirmText={translate('Common.placeYourBid')}
      isBusy={live.bidding.sendingOfferCall}
      onConfirm={live.bidding.sendPlaceAnOfferCall}
    />
  );
}
