/*
 * Lays the pictures out as swipeable pages with bullets on top. `usePicturePages` supplies the
 * state that the parts share: `progress` is handed to the swiper and read on a tap, and `current`
 * sets the page and the marked bullet.
 */
import { SwipePages } from '@sellvane/platform/swipe/SwipePages';
import { Pressable, StyleSheet, View } from 'react-native';
import { useContentWidth } from '../../Helpers/window';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { RemotePicture } from '../../Widgets/ListingImageView';
import { usePicturePages } from '../../Widgets/usePicturePages';
import { PicasoBullets } from './PicasoBullets';

/**
 * Compared with "greater than": at 480 a picture still covers the frame, at 481 it is fitted in
 * whole.
 */
const WIDEST_PHONE = 480;

export function ImageCarousal({
  images,
  onItemPress,
}: {
  images: string[];
  /**
   * Receives the place counted from 0, while the label and test ID count from 1.
   */
  onItemPress: (index: number) => void;
}) {
  // `isNear` limits which pages mount their picture. The others remain as empty pressables, so the
  // number of pages and their indexes stay the same.
  const { progress, current, isNear } = usePicturePages(0);
  // Across a phone a picture fills the frame but for a strip; a wider frame would cut its wheels off.
  const isWide = useContentWidth() > WIDEST_PHONE;
  return (
    <View style={styles.area}>
      <SwipePages
        isSlideshow
        testID="auction-carousel"
        progress={progress}
        page={current}
        style={styles.fill}
      >
        {images.map((url, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={`${translate('Controls.picture')} ${index + 1}`}
            testID={`carousel-picture-${index + 1}`}
            style={styles.fill}
            // A mouse that lets go after a swipe clicks as well.
            onPress={() => Number.isInteger(progress.get()) && onItemPress(index)}
          >
            {isNear(index) && <RemotePicture url={url} contentFit={isWide ? 'contain' : 'cover'} />}
          </Pressable>
        ))}
      </SwipePages>
      <PicasoBullets bullets={images.length} selectedInterval={current} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: Colors.black },
  fill: { flex: 1 },
});
