import { isDrawnByAndroid } from '@sellvane/platform/device';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { RemotePicture } from '../../Widgets/ListingImageView';
import { keepInFrame, WHOLE, type Zoom, zoomAround } from './zoom';

interface ZoomablePictureProps {
  url: string;
  /** While it is, a finger moves the picture about. */
  isZoomed: boolean;
  /** A gesture has ended. */
  onMoved: (isZoomed: boolean) => void;
  onSwipeDown: () => void;
}

/**
 * Zooming needs more than what fills the screen. Android ends an app that draws a picture of more than 100 MB, so there it
 * comes in a size that is always safe, in place of its own.
 */
const inDetail = (url: string) =>
  isDrawnByAndroid ? { source: { uri: url, width: 3072, height: 3072 } } : { allowDownscaling: false };

const DOUBLE_TAP_SCALE = 2.5;
/** A swipe this far down, or this fast, closes. */
const FAR = 120;
const FAST = 800;

export function ZoomablePicture({ url, isZoomed, onMoved, onSwipeDown }: ZoomablePictureProps) {
  const frame = useSharedValue({ width: 1, height: 1 });
  const shape = useSharedValue(1);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const now = (): Zoom => {
    'worklet';
    return { scale: scale.get(), x: x.get(), y: y.get() };
  };
  const show = (wanted: Zoom, isSmooth: boolean) => {
    'worklet';
    const next = keepInFrame(wanted, frame.get(), shape.get());
    scale.set(isSmooth ? withTiming(next.scale) : next.scale);
    x.set(isSmooth ? withTiming(next.x) : next.x);
    y.set(isSmooth ? withTiming(next.y) : next.y);
  };

  const pinch = Gesture.Pinch()
    .onChange(({ scaleChange, focalX, focalY }) =>
      show(zoomAround(now(), scaleChange, focalX, focalY, frame.get()), false),
    )
    .onEnd(() => scheduleOnRN(onMoved, scale.get() > 1));

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(12)
    .onEnd((tap, isRecognised) => {
      if (!isRecognised) return;
      show(isZoomed ? WHOLE : zoomAround(WHOLE, DOUBLE_TAP_SCALE, tap.x, tap.y, frame.get()), true);
      scheduleOnRN(onMoved, !isZoomed);
    });

  const move = Gesture.Pan()
    .enabled(isZoomed)
    .averageTouches(true)
    .onChange(({ changeX, changeY }) =>
      show({ scale: scale.get(), x: x.get() + changeX, y: y.get() + changeY }, false),
    )
    .onEnd(() => scheduleOnRN(onMoved, scale.get() > 1));

  const swipeDown = Gesture.Pan()
    .enabled(!isZoomed)
    .maxPointers(1)
    .activeOffsetY(16)
    .failOffsetX([-8, 8])
    .onUpdate(({ translationY }) => y.set(Math.max(0, translationY)))
    .onEnd(({ translationY, velocityY }, isRecognised) => {
      if (isRecognised && (translationY > FAR || velocityY > FAST)) scheduleOnRN(onSwipeDown);
      else y.set(withTiming(0));
    });

  const transform = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, doubleTap, move, swipeDown)}>
      <View style={styles.frame} onLayout={({ nativeEvent }) => frame.set(nativeEvent.layout)}>
        <Animated.View style={[StyleSheet.absoluteFill, transform]}>
          <RemotePicture
            url={url}
            {...inDetail(url)}
            onLoad={({ source }) => shape.set(source.height / source.width || 1)}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
