import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IC_AUTO_BID } from '../Assets/Images';
import type { LiveAuction } from '../Bidding/useLiveAuction';
import { translate } from '../Translations/translate';
import { Icon } from '../Widgets/Icon';
import { AmountChooser } from './AmountChooser';
import { SheetButtons } from './SheetButtons';
import type { SheetContentProps } from './SheetContentProps';
import { SheetQuestion } from './SheetQuestion';

/** Sets the maximum of an automatic bid, or asks whether to turn off the one that is at work. */
export function AutoBidBottomSheet({ live, closeBottomSheet }: SheetContentProps & { live: LiveAuction }) {
  const { autoBidLoading, handleAutoBidToggle } = live.bidding;
  // Settled at the opening: when a rival beats the maximum, "Turn Off" must not become "Set Max Bid" under the finger.
  const [bidToggle] = useState(live.activeBidData !== undefined);

  return bidToggle ? (
    <>
      <Icon img={IC_AUTO_BID} size={100} style={styles.picture} />
      <SheetQuestion title={translate('Confirmation')} message={translate('OfferDetail.bidInfoMessage')} />
      <SheetButtons
        confirmText={translate('OfferDetail.turnOff')}
        isBusy={autoBidLoading}
        onConfirm={() => handleAutoBidToggle({ autoBid: false })}
        onCancel={closeBottomSheet}
      />
    </>
  ) : (
    <AmountChooser
      live={live}
      confirmText={translate('OfferDetail.setMaxBid')}
      isBusy={autoBidLoading}
      onConfirm={maximum => handleAutoBidToggle({ autoBid: true, maximum })}
    />
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
