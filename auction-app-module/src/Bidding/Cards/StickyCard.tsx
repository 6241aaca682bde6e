import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';

interface StickyCardProps {
  price: ReactNode;
  time: ReactNode;
  buttons?: ReactNode;
  /** Behind price and time. */
  ground?: string;
}

/** The bar at the foot of a screen: price and time side by side, over the buttons. */
export function StickyCard({ price, time, buttons, ground }: StickyCardProps) {
  return (
    <View style={styles.bar}>
      <View style={[styles.line, { backgroundColor: ground }]}>
        {price}
        {time}
      </View>
      {buttons ? <View style={styles.buttons}>{buttons}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: Colors.white,
    borderTopWidth: 1,
    borderColor: Colors.dividerColor,
    boxShadow: `0 -2px 8px ${Colors.shadowColor}`,
  },
  // High enough for the third line: the buttons stay where they are when the bidder is outbid.
  line: {
    minHeight: 74,
    paddingVertical: MetricsSizes.small,
    paddingHorizontal: MetricsSizes.extraLarge,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MetricsSizes.regular,
  },
  buttons: { paddingVertical: MetricsSizes.regular, paddingHorizontal: MetricsSizes.extraLarge },
});
