import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { useHasJustChanged } from '@sellvane/platform/overlay/aimedAt';
import { useFieldInSight } from '@sellvane/platform/useFieldInSight';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showToastMessage } from '../Helpers/showToastMessage';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Button } from '../Widgets/Button';
import { SellerExpectationBand } from '../Widgets/SellerExpectationBand';
import { OperationButtons } from './OperationButtons';
import type { SheetContentProps } from './SheetContentProps';
import { SheetTitle } from './SheetQuestion';

interface CounterOfferBottomSheetProps extends SheetContentProps {
  /** The bidder's own highest; 0 is none. */
  highestOffer: number;
  negotiationJump: number | undefined;
  /** Nothing before the seller has revised the price: the expectation stands for it. */
  askedPrice: number | undefined;
  sellerExpectation: number | undefined;
  isSending: boolean;
  onCounter: (amount: number) => void;
}

/**
 * A new offer, at least one step above the bidder's own highest, and no more than the seller asks. Where the next step lies
 * above that price, either will do: while the seller has not answered, there is no other way to agree. Who has offered that
 * price already may go up to the expectation, and from there by single steps.
 */
export function CounterOfferBottomSheet({
  highestOffer,
  negotiationJump = 0,
  askedPrice,
  sellerExpectation,
  isSending,
  onCounter,
  closeBottomSheet,
}: CounterOfferBottomSheetProps) {
  const fieldInSight = useFieldInSight();
  const nextStep = highestOffer + negotiationJump;
  const limit = [askedPrice, sellerExpectation].find(amount => Number(amount) > highestOffer);
  const price = limit ?? (askedPrice || sellerExpectation ? nextStep : Infinity);
  const least = Math.min(nextStep, price);
  // The step comes with the live record, which may be later than the sheet.
  const [chosen, setChosen] = useState<number>();
  const amount = chosen ?? least;
  const hasJustChanged = useHasJustChanged(least) && chosen === undefined;

  const onCounterButtonPress = () => {
    // That tap was meant for the old amount.
    if (hasJustChanged) return;
    const isHighEnough = amount > highestOffer && amount >= least;
    if (isHighEnough && amount <= Math.max(nextStep, price)) return onCounter(amount);
    closeBottomSheet();
    const refusal = isHighEnough
      ? 'Negotaitions.aboveAskedPrice'
      : 'Amount must be greater than current offer';
    showToastMessage(undefined, translate(refusal), true, 'top');
  };

  return (
    <ScrollView {...fieldInSight} contentContainerStyle={styles.content}>
      <SellerExpectationBand
        {...(askedPrice ? { label: 'Sellers Offer', amount: askedPrice } : { amount: sellerExpectation })}
      />
      <SheetTitle style={styles.title}>{translate('Common.placeYourBestOffer')}</SheetTitle>
      <OperationButtons
        cardState={{ offer_jump: negotiationJump }}
        initialPrice={highestOffer}
        highest={price}
        amount={amount}
        onChange={setChosen}
        hasJustChanged={hasJustChanged}
        inputField
      />
      <Button
        testID="auction-sheet-confirm"
        loading={isSending}
        disabled={isSending}
        onPress={onCounterButtonPress}
      >
        {translate('Negotaitions.Counter')}
      </Button>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: MetricsSizes.large, paddingTop: MetricsSizes.small },
  title: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, textAlign: 'center' },
});
