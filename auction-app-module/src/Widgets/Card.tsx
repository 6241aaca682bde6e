import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/MetricsSizes';

export function Card({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: MetricsSizes.medium,
    borderRadius: 7,
    backgroundColor: Colors.white,
    boxShadow: `2px 2px 3px ${Colors.grayColor}`,
  },
});
