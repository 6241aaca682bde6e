import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/MetricsSizes';

// Plain blocks in the shape of what is still to come.

const Bar = ({ width, height = 20 }: { width: DimensionValue; height?: number }) => (
  <View style={[styles.bar, { width, height }]} />
);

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
      <Bar width={20} />
      <Bar width={40} height={15} />
    </View>
  </Pair>
);

export const CarNameAndLocationShimmer = () => (
  <View aria-busy style={[styles.block, styles.first]}>
    <Bar width={200} />
    <Bar width={100} />
    <SpecRow />
    <SpecRow />
  </View>
);

export const OfferCardShimmer = () => (
  <View aria-busy testID="offer-card-placeholder" style={styles.block}>
    <Bar width={200} />
    <View style={styles.card}>
      <Pair>
        <Bar width="48%" height={70} />
      </Pair>
      <Bar width="70%" />
      <Bar width="50%" height={40} />
      <Pair>
        <Bar width="48%" height={45} />
      </Pair>
      <Bar width="70%" />
    </View>
  </View>
);

export const ReportShimmer = () => (
  <View aria-busy style={styles.block}>
    <Bar width={200} />
    {Array.from({ length: 5 }, (_, row) => (
      <View key={row} style={styles.rows}>
        <Pair>
          <Bar width="40%" height={15} />
        </Pair>
        <Pair>
          <Bar width="30%" height={10} />
        </Pair>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { borderRadius: 4, backgroundColor: Colors.dividerColor },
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
