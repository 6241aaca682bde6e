import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IC_CAR_WITH_BACKGROUND } from '../Assets/Images';
import { getFormattedAmount } from '../Helpers/amounts';
import { useCurrencyCode } from '../State/hooks';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { Button } from '../Widgets/Button';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';
import { BottomSheetHeaderText } from './BottomSheetHeaderText';
import type { SheetContentProps } from './SheetContentProps';
import { SheetQuestion } from './SheetQuestion';

interface NegotiationOfferBottomSheetProps extends SheetContentProps {
  /** Also the button's label. */
  mainHeading: string;
  description: string;
  /** What is agreed to. */
  price: number | undefined;
  /** False while the price may be an old one. */
  canConfirm: boolean;
  isSending: boolean;
  onConfirm: () => void;
}

/** Asks before a negotiation is settled. */
export function NegotiationOfferBottomSheet({
  mainHeading,
  description,
  price,
  canConfirm,
  isSending,
  onConfirm,
  closeBottomSheet,
}: NegotiationOfferBottomSheetProps) {
  const currencyCode = useCurrencyCode();
  // A new price closes the sheet, and must not show in it while it slides out.
  const [openedFor] = useState(price);
  return (
    <>
      <BottomSheetHeaderText closeBottomSheet={closeBottomSheet} />
      <Icon img={IC_CAR_WITH_BACKGROUND} style={styles.picture} />
      <SheetQuestion title={mainHeading} message={description} />
      <CustomFontTextView testID="price-to-accept" style={styles.price}>
        {getFormattedAmount(openedFor, currencyCode)}
      </CustomFontTextView>
      <Button
        testID="auction-sheet-confirm"
        style={styles.button}
        loading={isSending}
        disabled={!canConfirm}
        onPress={onConfirm}
      >
        {mainHeading}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 172, height: 97, alignSelf: 'center' },
  price: {
    marginTop: MetricsSizes.regular,
    textAlign: 'center',
    fontFamily: FontFamily.bold,
    fontSize: FontSize.extraLargexx,
    lineHeight: 34,
  },
  button: { marginTop: MetricsSizes.large },
});
