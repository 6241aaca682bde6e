import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TapShield } from './TapShield';
import { useHasJustChanged } from './useHasJustChanged';

interface ShieldedPlaceProps {
  /** What is there at the moment, if anything. */
  children: ReactNode;
  /** The side that stays where it is. */
  edge?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/** The place of something that comes up at an edge, and goes again. For a moment after either it takes no tap. */
export function ShieldedPlace({ children, edge = 'bottom', style }: ShieldedPlaceProps) {
  const [heights, setHeights] = useState({ before: 0, now: 0 });
  const hasJustChanged = useHasJustChanged(Boolean(children));
  return (
    <View
      pointerEvents="box-none"
      style={style}
      onLayout={({ nativeEvent: { layout } }) =>
        setHeights(({ now }) => ({ before: now, now: layout.height }))
      }
    >
      {children}
      {hasJustChanged ? (
        <TapShield style={[styles.shield, { [edge]: 0, height: Math.max(heights.before, heights.now) }]} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // What has just come was not measured yet.
  shield: { left: 0, right: 0, minHeight: '100%' },
});
