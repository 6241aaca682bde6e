/*
 * Shows the car as one small card: a single picture, the name, the city and a line of facts. The
 * inventory may be missing altogether, so each value is read with that in mind, and a placeholder
 * stands in for the picture.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import { IC_NO_THUMBNAIL_PLACEHOLDER } from '../../Assets/Images';
import { getNameOfCar } from '../../Helpers/carNames';
import { getImagesFromAlgoliaObj } from '../../Helpers/pictures';
import type { Inventory } from '../../Records/Inventory';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { RemotePicture } from '../../Widgets/ListingImageView';
import { Section } from './Section';
import { shared } from './styles';

/** The car that is being booked, at the top of every step. */
export function ImageCarousel({ inventory }: { inventory: Inventory | undefined }) {
  const car = inventory?.inventoriable;
  // Only the first picture is used. With an empty list url is undefined, and the source falls back
  // to the placeholder.
  const [url] = getImagesFromAlgoliaObj(inventory?.pictures);
  // Gaps are filtered out before the join, so no bar is left hanging: the year 2020 with 15000 and
  // no engine gives "2020 | 15000 KM". The mileage is compared with undefined because a plain
  // truth test would lose a car with 0 KM.
  const facts = [car?.model_year, car?.mileage !== undefined && `${car.mileage} KM`, car?.engine];
  return (
    <Section title={translate('BookCar.vehicle')}>
      <View style={[shared.card, shared.row, styles.card]}>
        <View style={styles.picture}>
          <RemotePicture url={url} source={url ?? IC_NO_THUMBNAIL_PLACEHOLDER} contentFit="cover" />
        </View>
        <View style={styles.texts}>
          <CustomFontTextView numberOfLines={2} style={shared.strong}>
            {inOnePiece(getNameOfCar(car))}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={2} style={shared.note}>
            {inventory?.city?.name}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={2} style={shared.note}>
            {inOnePiece(facts.filter(Boolean).join(' | '))}
          </CustomFontTextView>
        </View>
      </View>
    </Section>
  );
}

/**
 * The picture has a fixed width and the texts take the rest, so a long name wraps inside the card.
 * Hiding the overflow cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { padding: MetricsSizes.regular, boxShadow: `0 1px 3px ${Colors.shadowColor}` },
  picture: {
    width: 72,
    height: 72,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.lightishGrey,
  },
  texts: { flex: 1, gap: MetricsSizes.tiny },
});
