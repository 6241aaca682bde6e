import { isDrawnByBrowser } from '@sellvane/platform/device';
import { ThumbDrag } from '@sellvane/platform/slider/ThumbDrag';
import { type RangeGesture, useRangeGesture } from '@sellvane/platform/slider/useRangeGesture';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';

export function RangeTrack({ testID, ...gesture }: RangeGesture & { testID?: string }) {
  const { dragProps, frameProps, thumbProps, focusedEnd, filled } = useRangeGesture(gesture);
  return (
    <ThumbDrag {...dragProps}>
      <View {...frameProps} testID={testID} style={styles.frame}>
        <View style={styles.track}>
          <View style={[styles.filled, filled]} />
        </View>
        {([0, 1] as const).map(end => {
          const { style, ...thumb } = thumbProps(end);
          return (
            <View key={end} {...thumb} style={[style, styles.place]}>
              <View style={[styles.thumb, focusedEnd === end && styles.focused]}>
                <View style={styles.dot} />
              </View>
            </View>
          );
        })}
      </View>
    </ThumbDrag>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  frame: {
    // Higher than the thumbs, for the finger.
    height: 40,
    // On phones a drag that begins near the edge of the screen would leave the page.
    marginHorizontal: isDrawnByBrowser ? 0 : 16,
    justifyContent: 'center',
    userSelect: 'none',
  },
  track: {
    height: 4,
    marginHorizontal: 20,
    borderRadius: 2,
    backgroundColor: Colors.grayColor,
    pointerEvents: 'none',
  },
  filled: { height: '100%', backgroundColor: Colors.reportRatingBorderColor },
  place: { ...centred, outlineWidth: 0 },
  thumb: {
    ...centred,
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
  focused: { borderWidth: 2, borderColor: Colors.sliderDot },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.sliderDot },
});
