import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The two taps of a double tap lie closer together than this. */
const DOUBLE_TAP_TIME = 400;

/**
 * Around a button of a sheet or a dialog that costs money. It appears under the finger that opened them, and must not
 * take the second tap of a double one.
 */
export function PastSecondTap({ children }: { children: ReactNode }) {
  const [isPast, setPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setPast(true), DOUBLE_TAP_TIME);
    return () => clearTimeout(timer);
  }, []);
  return <View style={[styles.row, !isPast && styles.deaf]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch' },
  deaf: { pointerEvents: 'none' },
});
