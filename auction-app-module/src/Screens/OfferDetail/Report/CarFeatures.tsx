/*
 * Lists the car's features in a framed block, one row each, with a written answer or a round mark
 * at the end. The rows go to `FirstSix` as children, which takes care of how many are seen.
 */
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { StyleSheet, View } from 'react-native';
import { IC_CROSS, IC_WHITE_TICK_MARK } from '../../../Assets/Images';
import { FEATURE_AVAILABLE } from '../../../Helpers/report';
import { Colors } from '../../../Theme/Colors';
import { FontFamily, MetricsSizes } from '../../../Theme/sizes';
import { translate } from '../../../Translations/translate';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { Icon } from '../../../Widgets/Icon';
import { MainHeading } from '../../../Widgets/MainHeader';
import { FirstSix, reportFrame } from './ShowMoreLink';

/**
 * The type of `value` picks the form of the answer. A string is printed as it is, while a number
 * is compared with `FEATURE_AVAILABLE`, and any other number, 0 included, gives the cross.
 */
export function CarFeatures({ items }: { items: { title: string; value: number | string }[] }) {
  return (
    <>
      <MainHeading headingTitle="OfferDetail.carFeatures" />
      <View style={reportFrame}>
        <FirstSix style={styles.list}>
          {items.map(({ title, value }, place) => (
            <View key={place} style={styles.row}>
              <View style={styles.bullet} />
              <CustomFontTextView style={styles.title}>{capitalizeWords(title)}</CustomFontTextView>
              {typeof value === 'string' ? (
                <CustomFontTextView style={styles.answer}>{value}</CustomFontTextView>
              ) : (
                <Mark isAvailable={value === FEATURE_AVAILABLE} />
              )}
            </View>
          ))}
        </FirstSix>
      </View>
    </>
  );
}

/**
 * Tells yes from no by colour and icon. Neither can be read aloud, so the view is made a single
 * accessible image with a translated label.
 */
function Mark({ isAvailable }: { isAvailable: boolean }) {
  return (
    <View
      accessible
      role="img"
      aria-label={translate(isAvailable ? 'Controls.available' : 'Controls.missing')}
      style={[styles.mark, { backgroundColor: isAvailable ? Colors.greenColor : Colors.appRed }]}
    >
      {isAvailable ? (
        <Icon img={IC_WHITE_TICK_MARK} size={15} />
      ) : (
        <Icon img={IC_CROSS} size={10} tintColor={Colors.white} />
      )}
    </View>
  );
}

/**
 * The title takes the space left over and the answer at most half of the row, so a long answer
 * cannot push the title out. `minHeight` instead of a fixed height lets a row grow when its text
 * wraps. Bullet and mark are circles because their radius is half their side: 4 of 8, and 10 of
 * 20.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: MetricsSizes.medium, paddingHorizontal: MetricsSizes.large },
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  bullet: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.scoreRatingBackgroundColor },
  title: { flex: 1 },
  answer: { maxWidth: '50%', fontFamily: FontFamily.semiBold, textAlign: 'right' },
  mark: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
});
