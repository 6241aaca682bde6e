import { QJA_MAKE_OFFER1 } from '../../Analytics/events';
import { triggerDetailEvent } from '../../Analytics/triggerDetailEvent';
import { useAuctionSelector } from '../../State/useAuctionSelector';
import { Colors } from '../../Theme/Colors';
import { useTexts } from '../../Translations/useTexts';
import { Button } from '../../Widgets/Button';
import { ButtonRow } from './ButtonRow';
import type { CardProps } from './CardProps';

export function BidButtons({ live: { user, cardState, bidding } }: CardProps) {
  const t = useTexts();
  const tenantDetailAutoBid = useAuctionSelector(
    state => state.tenant.tenant?.configuration?.is_auto_bid_enabled,
  );

  const press = (openSheet: () => void) => {
    openSheet();
    triggerDetailEvent(user, cardState, QJA_MAKE_OFFER1);
  };

  return (
    <ButtonRow>
      {tenantDetailAutoBid ? (
        <Button
          isLight
          testID="auto-bid"
          loading={bidding.autoBidLoading}
          loaderColor={Colors.primary}
          onPress={() => press(bidding.handleAutoBidBottomSheet)}
        >
          {t('OfferDetail.autoBid')}
        </Button>
      ) : null}
      <Button
        testID="place-bid"
        loading={bidding.sendingOfferCall}
        onPress={() => press(bidding.handleMakeAnOfferClick)}
      >
        {t('Common.placeBid')}
      </Button>
    </ButtonRow>
  );
}
