import { StyleSheet, View } from 'react-native';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/MetricsSizes';
import { CustomFontTextView } from './CustomFontTextView';

export function TomatoToast({ message, isError }: { message: string; isError: boolean }) {
  return (
    <View
      role="alert"
      testID={isError ? 'auction-toast-error' : 'auction-toast'}
      style={[styles.box, isError && styles.error]}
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
    // Clear of the price in the bid bar.
    marginBottom: 60,
    padding: MetricsSizes.large,
    borderRadius: 6,
    backgroundColor: Colors.black,
    // It may lie over the button that the bidder needs next.
    pointerEvents: 'none',
  },
  error: { backgroundColor: '#D94A4A' },
  message: { color: Colors.white, textAlign: 'center' },
});
