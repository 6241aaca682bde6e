import { StyleSheet, View } from 'react-native';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from './CustomFontTextView';

interface TomatoToastProps {
  message: string;
  isError: boolean;
  placement: 'top' | 'bottom';
}

export function TomatoToast({ message, isError, placement }: TomatoToastProps) {
  return (
    <View
      testID={isError ? 'auction-toast-error' : 'auction-toast'}
      style={[styles.box, isError && styles.error, placement === 'bottom' && styles.low]}
    >
      <CustomFontTextView style={styles.message}>{message}</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    maxWidth: 560,
    marginHorizontal: MetricsSizes.large,
    padding: MetricsSizes.large,
    borderRadius: 6,
    backgroundColor: Colors.black,
    // It may lie over something that is needed next.
    pointerEvents: 'none',
  },
  // Clear of the price in the bid bar.
  low: { marginBottom: 60 },
  error: { backgroundColor: '#D94A4A' },
  message: { color: Colors.white, textAlign: 'center' },
});
