/*
 * Draws the outline of the car, places a mark on it for each damage that `getMarkers` returns, and
 * lists the meaning of the marks below. The order matters: the picture must load first, its
 * proportions then set the height of the area, and only from that size are the marks' positions
 * worked out. A mark with a picture address opens that picture when pressed. The legend depends on
 * the damages alone and remains if the outline fails to load.
 */
import { directed, inReadingOrder } from '@sellvane/platform/mirror/directed';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useContentWidth } from '../../../Helpers/window';
import type { DamageMarker } from '../../../Records/InspectionReport';
import { Colors } from '../../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../../Theme/sizes';
import { translate } from '../../../Translations/translate';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { RemotePicture } from '../../../Widgets/ListingImageView';
import { MainHeading } from '../../../Widgets/MainHeader';
import { getLegend, getMarkers } from './damages';
import { reportFrame } from './ShowMoreLink';
import { useOpenPictures } from './useOpenPictures';

/**
 * Height and least width of a mark. Half of it is subtracted from each position to centre the mark
 * on the point: with x at 100 it starts at 85 and ends at 115.
 */
const MARKER = 30;
const WIDEST = 420;
/** The outline is not mirrored in Arabic, where "left" and "right" are. */
const FROM_THE_LEFT = directed('left', 'right');

/** The car's outline with its damages, and what their marks mean. */
export function CarSkeleton({ outline, damages }: { outline: string; damages: DamageMarker[] }) {
  const openPictures = useOpenPictures();
  // Undefined while the picture loads, then its height divided by its width, or 'failed'. A height
  // of 0 gives 0 or NaN, both falsy, and so counts as failed too.
  const [shape, setShape] = useState<number | 'failed'>();
  // Leaves 60 units of the content width free, up to the cap: 360 gives 300, and from 480 on it
  // stays at 420.
  const skeletonWidth = Math.min(useContentWidth() - 60, WIDEST);
  // Until the proportions are known the area is a square, which gives the picture room to load in.
  // At 300 wide, a source of 1200 by 600 has the shape 0.5 and makes the area 150 high.
  const skeletonHeight = skeletonWidth * (typeof shape === 'number' ? shape : 1);
  // Empty until the shape is known: positions reckoned from the square would put the marks in the
  // wrong places, and they would jump once the picture came.
  const markers = typeof shape === 'number' ? getMarkers(damages, skeletonWidth, skeletonHeight) : [];
  const legend = getLegend(damages);

  return (
    <>
      <MainHeading headingTitle="OfferDetail.exteriorCondition" />
      <View style={[reportFrame, styles.frame]}>
        {shape !== 'failed' && (
          <View
            testID="car-outline"
            style={[styles.outline, { width: skeletonWidth, height: skeletonHeight }]}
          >
            <RemotePicture
              url={outline}
              onLoad={({ source }) => setShape(source.height / source.width || 'failed')}
              onError={() => setShape('failed')}
            />
            {markers.map(({ label, x, y, url }, place) => (
              <Pressable
                key={place}
                role="button"
                testID="damage-marker"
                disabled={!url}
                hitSlop={MetricsSizes.small}
                style={[
                  styles.marker,
                  { top: y - MARKER / 2, [FROM_THE_LEFT]: x - MARKER / 2 },
                  url ? styles.opens : null,
                ]}
                onPress={() => url && openPictures([{ url }])}
              >
                <CustomFontTextView
                  numberOfLines={1}
                  style={[styles.label, url ? styles.openingLabel : null]}
                >
                  {label}
                </CustomFontTextView>
              </Pressable>
            ))}
          </View>
        )}
        {legend.length > 0 && (
          <View style={styles.legend}>
            <CustomFontTextView style={styles.legendTitle}>
              {translate('OfferDetail.legend')}
            </CustomFontTextView>
            {legend.map((line, place) => (
              <CustomFontTextView key={place} style={styles.legendLine}>
                {inReadingOrder(line)}
              </CustomFontTextView>
            ))}
          </View>
        )}
      </View>
    </>
  );
}

/**
 * The legend's title takes the full width and thereby a row of its own; its lines take half each
 * and so stand in two columns. A mark has only a least width, so a longer label can widen it.
 */
const styles = StyleSheet.create({
  frame: { marginBottom: MetricsSizes.regular },
  outline: { alignSelf: 'center', marginVertical: MetricsSizes.extraLarge },
  marker: {
    position: 'absolute',
    minWidth: MARKER,
    height: MARKER,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: MARKER / 2,
    borderColor: Colors.borderGray,
    backgroundColor: Colors.white,
  },
  opens: { borderColor: Colors.primary },
  label: { fontFamily: FontFamily.semiBold, fontSize: FontSize.small },
  openingLabel: { color: Colors.primary },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: MetricsSizes.medium,
    padding: MetricsSizes.large,
  },
  legendTitle: { width: '100%', fontFamily: FontFamily.semiBold, fontSize: FontSize.large },
  legendLine: {
    width: '50%',
    paddingEnd: MetricsSizes.small,
    fontSize: FontSize.small,
    color: Colors.lightdarkGrey,
  },
});
