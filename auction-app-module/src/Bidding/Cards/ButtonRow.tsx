import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/MetricsSizes';

/** Buttons of equal width; one alone has it all. */
export function ButtonRow({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      {Children.map(children, button => (button ? <View style={styles.share}>{button}</View> : null))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: MetricsSizes.xxregular },
  // A light button lets its ground shine through, and that may be green.
  share: { flex: 1, borderRadius: 5, backgroundColor: Colors.white },
});
