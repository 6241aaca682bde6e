import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';
import { Placeholder } from './Placeholder';

interface ShimmerCardsProps {
  count?: number;
  testID?: string;
  cardStyle?: StyleProp<ViewStyle>;
  /** The placeholders of one card. */
  children: ReactNode;
}

/** Stands for a list that is loading: the same white card several times, cut off at the lower edge. */
export function ShimmerCards({ count = 8, testID, cardStyle, children }: ShimmerCardsProps) {
  return (
    <View aria-busy testID={testID} style={styles.list}>
      {Array.from({ length: count }, (_, card) => (
        <View key={card} style={[styles.card, cardStyle]}>
          {children}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, gap: 3, overflow: 'hidden' },
  card: {
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.xxregular,
    backgroundColor: Colors.white,
  },
});

export function MakeListShimmer() {
  return (
    <ShimmerCards count={20} cardStyle={{ paddingVertical: MetricsSizes.large }}>
      <Placeholder width={150} height={15} radius={3} />
    </ShimmerCards>
  );
}
