import { createContext, use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRise } from './useRise';

const RiseContext = createContext<ReturnType<typeof useRise> | null>(null);

/** A sheet that rises from the lower edge, as high as its content up to this share of the window. */
export function rising(maxHeight: `${number}%`) {
  return function Rising({ style, ...props }: ViewProps) {
    const rise = useRise();
    const { bottom } = useSafeAreaInsets();
    return (
      <RiseContext value={rise}>
        <Animated.View
          accessibilityViewIsModal
          onLayout={rise.onLayout}
          style={[styles.sheet, { maxHeight }, rise.slide]}
        >
          <View {...props} style={[styles.content, { paddingBottom: Math.max(bottom, 8) }, style]} />
        </Animated.View>
      </RiseContext>
    );
  };
}

/** What a finger can drag the sheet away by. */
export function Handle(props: ViewProps) {
  const rise = use(RiseContext);
  const handle = <View {...props} />;
  return rise ? <GestureDetector gesture={rise.drag}>{handle}</GestureDetector> : handle;
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', bottom: 0, alignSelf: 'center', width: '100%', maxWidth: 640 },
  content: { flexShrink: 1 },
});
