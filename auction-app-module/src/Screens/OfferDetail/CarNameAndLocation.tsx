/*
 * Shows the car's name, a line with reference and city, and the specification card, built from two
 * sources that may arrive at different times. What the opener passed along wins for name and city,
 * while the loaded record wins for the other details.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import { getNameOfCar } from '../../Helpers/carNames';
import type { Inventory } from '../../Records/Inventory';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { CarSpecCard, specDataOf } from '../../Widgets/CarSpecCard';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { CarNameAndLocationShimmer } from './placeholders';

interface CarNameAndLocationProps {
  /** What the opener has shown. Its name and city stay, so that they do not change before the eyes. */
  fromRoute: Inventory | undefined;
  fromRecord: Inventory | undefined;
}

export function CarNameAndLocation({ fromRoute, fromRecord }: CarNameAndLocationProps) {
  const shown = fromRoute?.inventoriable;
  const current = fromRecord?.inventoriable;
  // `||` rather than `??`, so that an empty title also falls through to the next source.
  const name = fromRoute?.full_title || getNameOfCar(shown) || getNameOfCar(current);
  // The shimmer stands only while there is neither a name nor a record. A record without a name
  // still draws the block, since waiting longer would bring nothing.
  if (!name && !fromRecord) return <CarNameAndLocationShimmer />;

  // The later spread wins, so the record's fields replace those from the route. Spreading
  // undefined adds nothing, which lets either side be missing.
  const car = { ...shown, ...current };
  const reference = car.reference_number && inOnePiece(`Ref# ${car.reference_number}`);
  // The opposite order to the merge above: the city already on screen is kept. If reference or
  // city is missing, the filter below drops it and no lone dot remains.
  const city = shown?.registration_city?.name || current?.registration_city?.name;
  return (
    <View style={styles.block}>
      <CustomFontTextView role="heading" testID="auction-car-name" numberOfLines={2} style={styles.name}>
        {inOnePiece(name)}
      </CustomFontTextView>
      <CustomFontTextView numberOfLines={1} style={styles.reference}>
        {[reference, city].filter(Boolean).join(' • ')}
      </CustomFontTextView>
      <CarSpecCard offerDetail data={specDataOf(car)} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: MetricsSizes.large },
  name: { fontFamily: FontFamily.bold, fontSize: FontSize.extraLarge, lineHeight: 28 },
  reference: {
    marginTop: MetricsSizes.tiny,
    marginBottom: MetricsSizes.xxregular,
    fontSize: FontSize.small,
    lineHeight: 18,
    color: Colors.subtitleColor,
  },
});
