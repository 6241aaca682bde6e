import { useNavigation } from '@react-navigation/native';
import { SwipePages } from '@sellvane/platform/swipe/SwipePages';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QJA_VIEW_FULL_IMG, QJA_ZOOM_IMG } from '../../Analytics/events';
import { triggerDetailEvent } from '../../Analytics/triggerDetailEvent';
import type { GALLERY } from '../../Constants/RouteNames';
import { goBack } from '../../Navigation/navigateUsingHook';
import { useParams } from '../../Navigation/params';
import { useAuctionUser } from '../../State/hooks';
import { useColumn } from '../../Widgets/column';
import { usePicturePages } from '../../Widgets/usePicturePages';
import { BID_BAR_HEIGHT, PicturesFrame } from './PicturesFrame';
import { ZoomablePicture } from './ZoomablePicture';

/** One picture at a time, to zoom into. A swipe sideways turns to the next, a swipe down closes. */
export function GalleryComp() {
  const navigation = useNavigation();
  const user = useAuctionUser();
  const { images = [], index = 0, auction } = useParams<typeof GALLERY>();
  const { progress, current, isNear } = usePicturePages(index);
  const { reach } = useColumn();
  const [isZoomed, setZoomed] = useState(false);

  const close = () => {
    if (navigation.isFocused()) goBack(navigation);
  };
  // It counts the gallery, whichever car it shows.
  const countView = useEffectEvent(() => triggerDetailEvent(user, undefined, QJA_VIEW_FULL_IMG));
  useEffect(() => countView(), []);

  const onMoved = (isEnlarged: boolean) => {
    setZoomed(isEnlarged);
    triggerDetailEvent(user, auction, QJA_ZOOM_IMG);
  };

  return (
    <PicturesFrame testID="auction-gallery" area="Gallery" auction={auction}>
      <SwipePages
        isSlideshow
        onEscape={close}
        progress={progress}
        page={current}
        isSwipeable={!isZoomed}
        style={[styles.fill, reach, auction && styles.overBidBar]}
      >
        {images.map(({ url }, page) => (
          <View key={page} testID={`gallery-page-${page}`} style={styles.fill}>
            {isNear(page) && (
              <ZoomablePicture url={url} isZoomed={isZoomed} onMoved={onMoved} onSwipeDown={close} />
            )}
          </View>
        ))}
      </SwipePages>
    </PicturesFrame>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overBidBar: { marginBottom: BID_BAR_HEIGHT },
});
