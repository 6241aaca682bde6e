/*
 * Fills the place of the alerts list with eight grey rows while it loads, in the measures of a
 * real row: a circle of 40 for the icon, and the same gap and padding.
 */
import { StyleSheet, View } from 'react-native';
import { MetricsSizes } from '../../Theme/sizes';
import { Placeholder } from '../../Widgets/Placeholder';

export function NotificationShimmer() {
  return (
    <View aria-busy style={styles.list}>
      {Array.from({ length: 8 }, (_, row) => (
        <View key={row} style={styles.row}>
          <Placeholder width={40} height={40} radius={20} />
          <View style={styles.lines}>
            {[250, 200, 250, 100].map((width, line) => (
              <Placeholder key={line} width={width} height={12} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Rows that do not fit are cut off at the bottom.
 */
const styles = StyleSheet.create({
  list: { flexShrink: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: MetricsSizes.xxregular, padding: MetricsSizes.large },
  lines: { flex: 1, gap: MetricsSizes.regular },
});
