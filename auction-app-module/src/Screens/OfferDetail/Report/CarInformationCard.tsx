/*
 * Shows the car's facts as a grid of bordered boxes, two to a row, handed to `FirstSix` as its
 * children.
 */
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../../Theme/sizes';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { MainHeading } from '../../../Widgets/MainHeader';
import { FirstSix } from './ShowMoreLink';

/**
 * An item with an empty title gets a box with its value alone. Keys are places in the list, so two
 * items may share a title.
 */
export function CarInformationCard({ items }: { items: { title: string; value: string }[] }) {
  return (
    <>
      <MainHeading headingTitle="OfferDetail.carDetail" />
      <FirstSix style={styles.grid}>
        {items.map(({ title, value }, place) => (
          <View key={place} style={styles.box}>
            {title ? (
              <CustomFontTextView style={styles.title}>{capitalizeWords(title)}</CustomFontTextView>
            ) : null}
            <CustomFontTextView style={styles.value}>{value}</CustomFontTextView>
          </View>
        ))}
      </FirstSix>
    </>
  );
}

/**
 * Two boxes take 97% of the width and `space-between` leaves the remaining 3% as the gap. A third
 * box would not fit and wraps; a last box without a partner stands at the start of its row.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: MetricsSizes.regular,
  },
  box: {
    width: '48.5%',
    gap: MetricsSizes.tiny,
    padding: MetricsSizes.regular,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.lightBorderColor,
  },
  title: { fontSize: FontSize.small, color: Colors.subtitleColor },
  value: { fontFamily: FontFamily.semiBold },
});
