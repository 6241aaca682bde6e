import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { Placeholder } from '../../Widgets/Placeholder';

// Plain blocks in the shape of what is still to come.

const Pair = ({ children }: { children: ReactNode }) => (
  <View style={styles.pair}>
    {children}
    {children}
  </View>
);

export const OfferDetailShimmer = () => <View aria-busy style={styles.pictures} />;

const SpecRow = () => (
  <Pair>
    <View style={styles.cell}>
      <Placeholder width={20} height={20} />
      <Placeholder width={40} height={15} />
    </View>
  </Pair>
);

export const CarNameAndLocationShimmer = () => (
  <View aria-busy style={[styles.block, styles.first]}>
    <Placeholder width={200} height={20} />
    <Placeholder width={100} height={20} />
    <SpecRow />
    <SpecRow />
  </View>
);

export const OfferCardShimmer = () => (
  <View aria-busy testID="offer-card-placeholder" style={styles.block}>
    <Placeholder width={200} height={20} />
    <View style={styles.card}>
      <Pair>
        <Placeholder width="48%" height={70} />
      </Pair>
      <Placeholder width="70%" height={20} />
      <Placeholder width="50%" height={40} />
      <Pair>
        <Placeholder width="48%" height={45} />
      </Pair>
      <Placeholder width="70%" height={20} />
    </View>
  </View>
);

export const ReportShimmer = () => (
  <View aria-busy style={styles.block}>
    <Placeholder width={200} height={20} />
    {Array.from({ length: 5 }, (_, row) => (
      <View key={row} style={styles.rows}>
        <Pair>
          <Placeholder width="40%" height={15} />
        </Pair>
        <Pair>
          <Placeholder width="30%" height={10} />
        </Pair>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  pair: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  pictures: { flex: 1, backgroundColor: Colors.dividerColor },
  block: { gap: MetricsSizes.regular, marginTop: 24 },
  first: { marginTop: MetricsSizes.large },
  cell: { width: '45%', flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.medium },
  rows: { gap: MetricsSizes.medium, marginTop: MetricsSizes.small },
  card: {
    alignItems: 'center',
    gap: MetricsSizes.xxregular,
    padding: MetricsSizes.xxregular,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.dividerColor,
  },
});
