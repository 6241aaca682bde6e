import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import { IC_CHASSIS, IC_ENGINE, IC_GEAR, IC_GREY_MILEAGE } from '../Assets/Images';
import { getFormattedMileage } from '../Helpers/amounts';
import { capitalizeFirstChar } from '../Helpers/texts';
import type { Car } from '../Records/Inventory';
import { MetricsSizes } from '../Theme/sizes';
import { IconWithTitle } from './IconWithTitle';

export interface SpecData {
  mileage?: number | string;
  assembly?: string;
  transmission?: string;
  engineCC?: number | string;
}

export const specDataOf = (car: Car | undefined): SpecData => ({
  mileage: car?.mileage,
  assembly: car?.assembly?.name,
  transmission: car?.transmission,
  engineCC: car?.engine_capacity,
});

interface CarSpecCardProps {
  data: SpecData;
  /** The larger form of the detail screen. */
  offerDetail?: boolean;
  /** The form of a list card, which has no room to spare. */
  auction?: boolean;
}

/** Four facts of a car in two rows. One that is not known leaves its place to the next in its row. */
export function CarSpecCard({ data, offerDetail, auction }: CarSpecCardProps) {
  const { mileage, assembly, transmission, engineCC } = data;
  return (
    <View style={[styles.grid, auction ? styles.wide : styles.narrow]}>
      <View style={styles.row}>
        {mileage ? (
          <IconWithTitle
            icon={IC_GREY_MILEAGE}
            text={inOnePiece(getFormattedMileage(mileage))}
            offerDetail={offerDetail}
          />
        ) : null}
        {assembly ? (
          <IconWithTitle
            icon={IC_CHASSIS}
            text={assembly}
            imgStyle={styles.chassis}
            offerDetail={offerDetail}
          />
        ) : null}
      </View>
      <View style={styles.row}>
        {transmission ? (
          <IconWithTitle icon={IC_GEAR} text={capitalizeFirstChar(transmission)} offerDetail={offerDetail} />
        ) : null}
        {engineCC ? (
          <IconWithTitle icon={IC_ENGINE} text={inOnePiece(`${engineCC} CC`)} offerDetail={offerDetail} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: MetricsSizes.medium },
  // A long text may reach into the card's own padding.
  wide: { marginEnd: -10 },
  narrow: { maxWidth: '88%' },
  row: { flexDirection: 'row', gap: MetricsSizes.tiny },
  chassis: { width: 16, height: 16, marginHorizontal: 2 },
});
