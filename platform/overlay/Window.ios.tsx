import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useIsScreenFocused } from '../navigation/useIsScreenFocused';
import type { WindowProps } from './Window';

/**
 * A screen of iOS presents one modal at a time: a dialog that opens over a sheet, or while it leaves, would never show.
 *
 * This one would stay over the next screen, and a screen that is left no longer hears "Close". So it turns transparent
 * meanwhile, and takes no touches then; it keeps all that was typed in it.
 */
export function Window({ onRequestClose, children }: WindowProps) {
  const isInSight = useIsScreenFocused();
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isInSight}>
      <View
        // Without a view of its own it would neither turn transparent in one piece nor hear VoiceOver's "escape".
        collapsable={false}
        aria-hidden={!isInSight}
        style={[StyleSheet.absoluteFill, { opacity: isInSight ? 1 : 0 }]}
        onAccessibilityEscape={onRequestClose}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}
