import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

/** Lies above everything and takes neither the pointer nor the focus. */
export function HintLayer({ children }: { children: ReactNode }) {
  return createPortal(
    <View pointerEvents="none" style={styles.cover}>
      {children}
    </View>,
    document.body,
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, position: 'fixed' as 'absolute', zIndex: 10000 },
});
