import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { useFieldInSight } from '@sellvane/platform/useFieldInSight';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showToastMessage } from '../Helpers/showToastMessage';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { useTexts } from '../Translations/useTexts';
import { Button } from '../Widgets/Button';
import { SellerExpectationBand } from '../Widgets/SellerExpectationBand';
import { OperationButtons } from './OperationButtons';
import type { SheetContentProps } from './SheetContentProps';
import { SheetTitle } from './SheetQuestion';

interface CounterOfferBottomSheetProps extends SheetContentProps {
  /** The bidder's own highest; 0 is none. */
  highestOffer: number;
  negotiationJump: number | undefined;
  sellerExpectation: number | undefined;
  isSending: boolean;
  onCounter: (amount: number) => void;
}

/** A new offer, at least one step above the bidder's own highest. */
export function CounterOfferBottomSheet({
  highestOffer,
  negotiationJump = 0,
  sellerExpectation,
  isSending,
  onCounter,
  closeBottomSheet,
}: CounterOfferBottomSheetProps) {
  const t = useTexts();
  const fieldInSight = useFieldInSight();
  const least = highestOffer + negotiationJump;
  // The step comes with the live record, which may be later than the sheet.
  const [chosen, setChosen] = useState<number>();
  const amount = chosen ?? least;

  const onCounterButtonPress = () => {
    if (amount > 0 && amount >= least) return onCounter(amount);
    closeBottomSheet();
    showToastMessage(undefined, t('Amount must be greater than current offer'), true, 'top');
  };

  return (
    <ScrollView {...fieldInSight} contentContainerStyle={styles.content}>
      <SellerExpectationBand amount={sellerExpectation} />
      <SheetTitle style={styles.title}>{t('Common.placeYourBestOffer')}</SheetTitle>
      <OperationButtons
        cardState={{ offer_jump: negotiationJump }}
        initialPrice={highestOffer}
        amount={amount}
        onChange={setChosen}
        inputField
      />
      <Button
        testID="auction-sheet-confirm"
        loading={isSending}
        disabled={isSending}
        onPress={onCounterButtonPress}
      >
        {t('Negotaitions.Counter')}
      </Button>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: MetricsSizes.large, paddingTop: MetricsSizes.small },
  title: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, textAlign: 'center' },
});
