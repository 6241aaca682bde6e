import { StyleSheet, View } from 'react-native';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/MetricsSizes';

export function MakeListShimmer() {
  return (
    <View aria-busy style={styles.list}>
      {Array.from({ length: 20 }, (_, row) => (
        <View key={row} style={styles.row}>
          <View style={styles.bar} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 3, overflow: 'hidden' },
  row: { padding: MetricsSizes.large, backgroundColor: Colors.white },
  bar: { width: 150, height: 15, borderRadius: 3, backgroundColor: Colors.lightOrangeColor },
});
