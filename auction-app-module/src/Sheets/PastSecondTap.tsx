import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The two taps of a double tap lie closer together than this. */
const DOUBLE_TAP_TIME = 400;

/**
 * Around a sheet's button that binds the bidder. It slides in under the finger that opened the sheet, and must not
 * take the second tap of a double one.
 */
export function PastSecondTap({ children }: { children: ReactNode }) {
  const [isPast, setPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setPast(true), DOUBLE_TAP_TIME);
    return () => clearTimeout(timer);
  }, []);
  return <View style={!isPast && styles.deaf}>{children}</View>;
}

const styles = StyleSheet.create({
  deaf: { pointerEvents: 'none' },
});
