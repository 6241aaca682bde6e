/*
 * Lays out placeholders for a picture with four lines beside it, three columns and a button. The
 * sizes 110 and 6 and the column widths are copied from InvoiceCard by hand, so a change there has
 * to be made here as well.
 */
import { StyleSheet, View } from 'react-native';
import { MetricsSizes } from '../../Theme/sizes';
import { Placeholder } from '../../Widgets/Placeholder';
import { ShimmerCards } from '../../Widgets/ShimmerCards';

/** Stands for a list of `InvoiceCard`s, in their measures: nothing jumps when they come. */
export function InvoicesShimmer() {
  // The widths double as React keys, so they must differ within a list: a second bar of 120 would
  // clash with the first.
  return (
    <ShimmerCards testID="invoices-shimmer" cardStyle={styles.card}>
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
    </ShimmerCards>
  );
}

const styles = StyleSheet.create({
  card: { gap: MetricsSizes.extraLarge, paddingVertical: 14 },
  row: { flexDirection: 'row' },
  lines: { flex: 1, gap: MetricsSizes.large, padding: MetricsSizes.regular },
  block: { alignItems: 'center', gap: MetricsSizes.regular },
});
