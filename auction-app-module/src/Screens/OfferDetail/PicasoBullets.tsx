/*
 * Draws the row of page marks over the pictures; `getBullets` decides which pages get a mark and
 * how large.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { getBullets } from './bullets';

/**
 * Widths only; the height is 5 for all sizes.
 */
const WIDTHS = { large: 22, medium: 9, small: 5 };

export function PicasoBullets({ bullets, selectedInterval }: { bullets: number; selectedInterval: number }) {
  return (
    <View aria-hidden style={styles.row}>
      {getBullets(bullets, selectedInterval).map(({ page, size }) => (
        <View
          key={page}
          style={[styles.bullet, { width: WIDTHS[size] }, page === selectedInterval && styles.current]}
        />
      ))}
    </View>
  );
}

/**
 * With `pointerEvents` off, taps and swipes on the row reach the pictures below it. The row is
 * also hidden from screen readers, as the pictures carry numbered labels.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: MetricsSizes.large,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: MetricsSizes.small,
    pointerEvents: 'none',
  },
  bullet: { height: 5, borderRadius: 3, backgroundColor: Colors.brightGray },
  current: { backgroundColor: Colors.primary },
});
