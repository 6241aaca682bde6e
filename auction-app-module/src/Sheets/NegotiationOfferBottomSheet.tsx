import { StyleSheet } from 'react-native';
import { IC_CAR_WITH_BACKGROUND } from '../Assets/Images';
import { MetricsSizes } from '../Theme/sizes';
import { Button } from '../Widgets/Button';
import { Icon } from '../Widgets/Icon';
import { BottomSheetHeaderText } from './BottomSheetHeaderText';
import type { SheetContentProps } from './SheetContentProps';
import { SheetQuestion } from './SheetQuestion';

interface NegotiationOfferBottomSheetProps extends SheetContentProps {
  /** Also the button's label. */
  mainHeading: string;
  description: string;
  isSending: boolean;
  onConfirm: () => void;
}

/** Asks before a negotiation is settled. */
export function NegotiationOfferBottomSheet({
  mainHeading,
  description,
  isSending,
  onConfirm,
  closeBottomSheet,
}: NegotiationOfferBottomSheetProps) {
  return (
    <>
      <BottomSheetHeaderText closeBottomSheet={closeBottomSheet} />
      <Icon img={IC_CAR_WITH_BACKGROUND} style={styles.picture} />
      <SheetQuestion title={mainHeading} message={description} />
      <Button testID="auction-sheet-confirm" style={styles.button} loading={isSending} onPress={onConfirm}>
        {mainHeading}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 172, height: 97, alignSelf: 'center' },
  button: { marginTop: MetricsSizes.extraLarge },
});
