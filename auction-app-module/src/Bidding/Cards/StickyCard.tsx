import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/MetricsSizes';

interface StickyCardProps {
  price: ReactNode;
  time: ReactNode;
  buttons?: ReactNode;
  ground?: string;
}

/** The bar at the foot of a screen: price and time side by side, over the buttons. */
export function StickyCard({ price, time, buttons, ground = Colors.white }: StickyCardProps) {
  return (
    <View style={[styles.bar, { backgroundColor: ground }]}>
      <View style={styles.line}>
        {price}
        {time}
      </View>
      {buttons}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: MetricsSizes.small,
    paddingTop: MetricsSizes.small,
    paddingBottom: MetricsSizes.large,
    paddingHorizontal: MetricsSizes.extraLarge,
    borderTopWidth: 1,
    borderColor: Colors.dividerColor,
    boxShadow: `0 -2px 8px ${Colors.shadowColor}`,
  },
  // High enough for the third line: the buttons stay where they are when the bidder is outbid.
  line: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MetricsSizes.regular,
  },
});
