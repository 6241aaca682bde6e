import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { dividerStyle } from '../styles';

/** Holds the buttons under a form or a list. */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

const styles = StyleSheet.create({
  bar: {
    ...dividerStyle,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.xxregular,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 6px rgba(0, 0, 0, 0.04)',
  },
});
