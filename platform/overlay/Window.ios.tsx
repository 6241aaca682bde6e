import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { WindowProps } from './Window';

/** A screen of iOS presents one modal at a time: a dialog that opens over a sheet, or while it leaves, would never show. */
export function Window({ onRequestClose, children }: WindowProps) {
  return (
    <FullWindowOverlay>
      <View style={StyleSheet.absoluteFill} onAccessibilityEscape={onRequestClose}>
        {children}
      </View>
    </FullWindowOverlay>
  );
}
