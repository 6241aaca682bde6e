/*
 * Fills the place of preference cards with blank shapes while there is nothing to show yet. Each
 * card has a title line with a small round shape at its end, and a row of three chips beneath; the
 * module holds no state and asks for no data.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { Placeholder } from '../../Widgets/Placeholder';

/**
 * A count of 0 leaves an empty list. The chip widths 70, 90 and 110 serve as React keys too, so
 * they must stay distinct.
 */
export function PreferenceShimmer({ count = 5 }: { count?: number }) {
  return (
    <View aria-busy style={styles.list}>
      {Array.from({ length: count }, (_, card) => (
        <View key={card} style={styles.card}>
          <View style={styles.titleLine}>
            <Placeholder width={140} height={16} />
            <Placeholder width={16} height={16} radius={8} />
          </View>
          <View style={styles.chips}>
            {[70, 90, 110].map(width => (
              <Placeholder key={width} width={width} height={26} radius={13} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 1 },
  card: { gap: MetricsSizes.xxregular, padding: MetricsSizes.large, backgroundColor: Colors.white },
  titleLine: { height: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chips: { flexDirection: 'row', gap: MetricsSizes.medium },
});
