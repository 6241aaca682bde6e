import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAimedAt, useHasJustChanged } from './aimedAt';
import { TapShield } from './TapShield';

interface ShieldedPlaceProps {
  /** What is there at the moment, if anything. */
  children: ReactNode;
  /** False while it leaves taps to what lies below. */
  takesTaps?: boolean;
  /** The side that stays where it is. */
  edge?: 'top' | 'bottom';
  style?: StyleProp<ViewStyle>;
}

/** The place of something that comes up at an edge, and goes again. For a moment after either it takes no tap. */
export function ShieldedPlace({ children, takesTaps = true, edge = 'bottom', style }: ShieldedPlaceProps) {
  const [height, setHeight] = useState(0);
  const heightBefore = useAimedAt(height);
  const hasJustChanged = useHasJustChanged(takesTaps && Boolean(children));
  return (
    <View
      pointerEvents="box-none"
      style={style}
      onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}
    >
      {children}
      {hasJustChanged ? (
        <TapShield style={[styles.shield, { [edge]: 0, height: Math.max(height, heightBefore) }]} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // What has just come was not measured yet.
  shield: { left: 0, right: 0, minHeight: '100%' },
});
