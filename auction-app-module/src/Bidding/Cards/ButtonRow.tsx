import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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
  share: { flex: 1 },
});
