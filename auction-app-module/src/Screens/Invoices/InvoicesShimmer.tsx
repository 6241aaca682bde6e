import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/MetricsSizes';
import { Placeholder } from '../../Widgets/Placeholder';

/** Stands for a list of `InvoiceCard`s, in their measures: nothing jumps when they come. */
export function InvoicesShimmer() {
  return (
    <View aria-busy testID="invoices-shimmer" style={styles.list}>
      {Array.from({ length: 8 }, (_, card) => (
        <View key={card} style={styles.card}>
          <View style={styles.row}>
            <Placeholder width={110} height={110} radius={6} />
            <View style={styles.lines}>
              {[180, 120, 90, 150].map(width => (
                <Placeholder key={width} width={width} height={10} />
              ))}
            </View>
          </View>
          <View style={styles.row}>
            {(['25%', '35%', '40%'] as const).map(width => (
              <View key={width} style={[styles.block, { width }]}>
                <Placeholder width={70} height={10} />
                <Placeholder width={50} height={10} />
              </View>
            ))}
          </View>
          <Placeholder width="100%" height={MetricsSizes.buttonHeight} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 3, overflow: 'hidden' },
  card: {
    gap: MetricsSizes.extraLarge,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: 14,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row' },
  lines: { flex: 1, gap: MetricsSizes.large, padding: MetricsSizes.regular },
  block: { alignItems: 'center', gap: MetricsSizes.regular },
});
