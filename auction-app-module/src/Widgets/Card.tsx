import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';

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

/** The background of a list shows through between its cards. */
export const SPACE_BETWEEN_CARDS = 3;
export const CardSeparator = () => <View style={{ height: SPACE_BETWEEN_CARDS }} />;
