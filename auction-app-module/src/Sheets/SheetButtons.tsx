import { StyleSheet, View } from 'react-native';
import { MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Button } from '../Widgets/Button';

interface SheetButtonsProps {
  confirmText: string;
  onConfirm: () => void;
  onCancel: () => void;
  isBusy?: boolean;
  canConfirm?: boolean;
}

/** "Cancel" and the answer to a sheet's question, side by side. */
export function SheetButtons({
  confirmText,
  onConfirm,
  onCancel,
  isBusy,
  canConfirm = true,
}: SheetButtonsProps) {
  return (
    <View style={styles.row}>
      <Button testID="auction-sheet-cancel" style={styles.half} isLight disabled={isBusy} onPress={onCancel}>
        {translate('Common.cancel')}
      </Button>
      <Button
        testID="auction-sheet-confirm"
        style={styles.half}
        loading={isBusy}
        disabled={isBusy || !canConfirm}
        onPress={onConfirm}
      >
        {confirmText}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: MetricsSizes.regular, marginTop: MetricsSizes.extraLarge },
  half: { flex: 1 },
});
