import { useNavigation } from '@react-navigation/native';
import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QJA_MAKE_OFFER1 } from '../../Analytics/events';
import { triggerDetailEvent } from '../../Analytics/triggerDetailEvent';
import { NEGOTIATIONS_DETATL_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { useAuctionSelector } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import type { CardProps } from './CardProps';

export function BidButtons({ live: { user, cardState, bidding } }: CardProps) {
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
          {translate('OfferDetail.autoBid')}
        </Button>
      ) : null}
      <Button
        testID="place-bid"
        loading={bidding.sendingOfferCall}
        onPress={() => press(bidding.handleMakeAnOfferClick)}
      >
        {translate('Common.placeBid')}
      </Button>
    </ButtonRow>
  );
}

/** Buttons of equal width; one alone has it all. One that comes or goes by itself moves the others. */
export function ButtonRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      {Children.map(children, button => (button ? <View style={styles.share}>{button}</View> : null))}
      <ShieldAfterChange of={Children.toArray(children).length} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: MetricsSizes.xxregular },
  share: { flex: 1 },
});

export function ViewNegotiationButton({ id }: { id: number | undefined }) {
  const navigation = useNavigation();
  if (id === undefined) return null;
  const open = () => navigateUsingHook(navigation, NEGOTIATIONS_DETATL_SCREEN, { data: { id } });
  return (
    <Button isLight testID="view-detail" onPress={open}>
      {translate('OfferDetail.viewDetail')}
    </Button>
  );
}
