/*
 * Fills the screen with a notice that no auction was found and one button that leads to the
 * auction list. `OfferDetail` returns it instead of its page when the route has no usable auction,
 * or when the live data reports it absent and the request for its details has failed too.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { IC_NO_RESULT } from '../../Assets/Images';
import { AUCTION_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { NoResults } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';

/** Stands in the place of an auction that is gone. */
export function AuctionDetailNoView() {
  const navigation = useNavigation();
  return (
    <ScreenFrame testID="auction-gone" background={Colors.calenderEmptyColor} edges={['top', 'bottom']}>
      <View style={styles.middle}>
        <NoResults imageResource={IC_NO_RESULT} subTitle={translate('No_Auction_Found')}>
          <Button
            testID="view-live-auctions"
            style={styles.button}
            onPress={() => navigateUsingHook(navigation, AUCTION_SCREEN)}
          >
            {translate('View Live Auctions')}
          </Button>
        </NoResults>
      </View>
    </ScreenFrame>
  );
}

/**
 * The button takes 80% of its parent's width up to 360, a cap it reaches when the parent is 450
 * wide.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  button: { width: '80%', maxWidth: 360, marginTop: MetricsSizes.extraLarge },
});
