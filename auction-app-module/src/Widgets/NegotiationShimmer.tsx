import { StyleSheet, View } from 'react-native';
import { MetricsSizes } from '../Theme/sizes';
import { Placeholder } from './Placeholder';
import { ShimmerCards } from './ShimmerCards';
import { common_styles } from './styles';

interface NegotiationShimmerProps {
  count?: number;
  /** As the head of the thread: raised, with a band below. */
  shadow?: boolean;
}

/** Stands for `NegotiationCard`s, in their measures. */
export function NegotiationShimmer({ count, shadow }: NegotiationShimmerProps) {
  const spec = (
    <View style={styles.spec}>
      <Placeholder width={14} height={14} radius={7} />
      <Placeholder width={50} height={10} />
    </View>
  );
  const specs = (
    <View style={styles.row}>
      {spec}
      {spec}
    </View>
  );
  return (
    <ShimmerCards testID="negotiation-shimmer" count={count} cardStyle={shadow && common_styles.shadowStyle}>
      <View style={styles.row}>
        <Placeholder width={shadow ? 84 : 120} height={shadow ? 84 : 115} radius={6} />
        <View style={styles.details}>
          <Placeholder width={180} height={12} />
          {specs}
          {specs}
        </View>
      </View>
      {shadow ? <Placeholder width="100%" height={40} radius={6} /> : null}
    </ShimmerCards>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: MetricsSizes.regular },
  details: { flex: 1, gap: 14, paddingTop: MetricsSizes.small },
  spec: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.small },
});
