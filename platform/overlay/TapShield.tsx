import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * Lies over what has just come or changed by itself, and takes the taps that were meant for what was there before. It fills
 * its parent unless `style` says where it lies. Within a list, it leaves scrolling alone.
 */
export const TapShield = ({ style = StyleSheet.absoluteFill }: { style?: StyleProp<ViewStyle> }) => (
  <View testID="finger-guard" style={[styles.shield, style]} onStartShouldSetResponder={() => true} />
);

const styles = StyleSheet.create({
  // A browser would mark the nearest word with the second click.
  shield: { position: 'absolute', zIndex: 1001, userSelect: 'none' },
});
