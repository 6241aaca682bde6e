import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDrawnByBrowser } from '../device';

/** In browsers the Tab key passes over it later on, and so does Android's screen reader. */
const takesFocus: ComponentProps<typeof View> = isDrawnByBrowser
  ? { tabIndex: -1 }
  : { focusable: true, importantForAccessibility: 'no' };

/**
 * The first thing in a layer that has opened while somebody was typing. Browsers, and Android with a real keyboard, put
 * the focus there, and the keys that were meant for the field press nothing. Tab leads on to the buttons.
 */
export const KeyGuard = () => <View {...takesFocus} style={styles.guard} />;

const styles = StyleSheet.create({
  // Android passes over what has no size.
  guard: { position: 'absolute', width: 1, height: 1, outlineWidth: 0 },
});
