import { useSheetSlide } from '@sellvane/platform/overlay/useSheetSlide';
import { createContext, use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const SlideContext = createContext<ReturnType<typeof useSheetSlide> | null>(null);

/** A sheet that rises from the lower edge, as high as its content up to this share of the window. */
export function slidingPart(maxHeight: `${number}%`) {
  return function SlidingPart({ style, ...props }: ViewProps) {
    const sheet = useSheetSlide();
    const { bottom } = useSafeAreaInsets();
    return (
      <SlideContext value={sheet}>
        <Animated.View
          accessibilityViewIsModal
          onLayout={sheet.onLayout}
          style={[styles.sheet, { maxHeight }, sheet.slide]}
        >
          <View {...props} style={[styles.content, { paddingBottom: Math.max(bottom, 8) }, style]} />
        </Animated.View>
      </SlideContext>
    );
  };
}

/** What a finger can drag the sheet away by. */
export function Handle(props: ViewProps) {
  const sheet = use(SlideContext);
  const handle = <View {...props} />;
  return sheet ? <GestureDetector gesture={sheet.drag}>{handle}</GestureDetector> : handle;
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', bottom: 0, alignSelf: 'center', width: '100%', maxWidth: 640 },
  content: { flexShrink: 1 },
});
