import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

interface AnimatedCrossViewProps {
  isTyping: boolean;
  calendar: ReactNode;
  fields: ReactNode;
}

/** The picker's two faces, one fading into the other. Both keep their state; only the one in front can be used. */
export function AnimatedCrossView({ isTyping, calendar, fields }: AnimatedCrossViewProps) {
  const shown = useDerivedValue(() => withTiming(isTyping ? 0 : 1, { duration: 250 }));
  const calendarStyle = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scaleY: 0.85 + 0.15 * shown.get() }, { scaleX: 0.95 + 0.05 * shown.get() }],
  }));
  const fieldsStyle = useAnimatedStyle(() => ({
    opacity: 1 - shown.get(),
    transform: [{ scale: 1 - 0.05 * shown.get() }],
  }));

  return (
    <View style={styles.fill}>
      <Face isInFront={!isTyping}>
        <Animated.View style={[styles.fill, calendarStyle]}>{calendar}</Animated.View>
      </Face>
      <Face isInFront={isTyping}>
        <Animated.View style={fieldsStyle}>{fields}</Animated.View>
      </Face>
    </View>
  );
}

function Face({ isInFront, children }: { isInFront: boolean; children: ReactNode }) {
  return (
    <View
      style={[StyleSheet.absoluteFill, !isInFront && styles.behind]}
      aria-hidden={!isInFront}
      {...{ inert: !isInFront }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, behind: { pointerEvents: 'none' } });
