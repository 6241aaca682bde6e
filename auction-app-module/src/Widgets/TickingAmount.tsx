import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { MetricsSizes } from '../Theme/sizes';
import type { PriceTicker } from './usePriceTicker';

/** A row that moves with the price ticker, when there is one, and is cut off at its own edges. */
export function TickingAmount({
  opacity,
  translateY,
  children,
}: Partial<PriceTicker> & { children: ReactNode }) {
  const movement = useAnimatedStyle(() => ({
    opacity: opacity?.get() ?? 1,
    transform: [{ translateY: translateY?.get() ?? 0 }],
  }));
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, movement]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { maxWidth: '100%', overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.small },
});
