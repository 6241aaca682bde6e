import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_CONTENT_WIDTH } from '../Helpers/window';
import { useTryAgainOnReturn } from '../Requests/useTryAgain';
import { Colors } from '../Theme/Colors';
import { ConnectingNote } from './ConnectingNote';

interface ScreenFrameProps {
  background?: string;
  /** The edges of the phone that it keeps clear of. The headers see to the top, and the tab bar to the bottom. */
  edges?: ('top' | 'bottom')[];
  /** For what follows the auctions: says when their line is down. */
  isLive?: boolean;
  testID?: string;
  children: ReactNode;
}

/** Around every screen: all of a phone, and a column in the middle of a wide window. */
export function ScreenFrame({
  background = Colors.white,
  edges = ['bottom'],
  isLive,
  testID,
  children,
}: ScreenFrameProps) {
  const insets = useSafeAreaInsets();
  useTryAgainOnReturn();
  const clear = {
    paddingTop: edges.includes('top') ? insets.top : 0,
    paddingBottom: edges.includes('bottom') ? insets.bottom : 0,
  };
  return (
    <View testID={testID} style={[styles.window, { paddingHorizontal: Math.max(insets.left, insets.right) }]}>
      <View style={[styles.column, clear, { backgroundColor: background }]}>
        {children}
        {isLive && <ConnectingNote />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: Colors.lightBorderColor },
  column: { flex: 1, width: '100%', maxWidth: MAX_CONTENT_WIDTH, overflow: 'hidden' },
});
