import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTryAgainOnReturn } from '../Requests/useTryAgain';
import { Colors } from '../Theme/Colors';
import { CardsContext, useBesideColumn } from './column';
import { ConnectingNote } from './ConnectingNote';

interface ScreenFrameProps {
  background?: string;
  /** Beside the column. */
  ground?: string;
  /** In a large window the column takes two cards in a row, which its `CardList`s then have. */
  isWide?: boolean;
  /** The edges of the phone that it keeps clear of. The headers see to the top, and the tab bar to the bottom. */
  edges?: ('top' | 'bottom')[];
  /** For what follows the auctions: says when their line is down. */
  isLive?: boolean;
  testID?: string;
  children: ReactNode;
}

/** Around every screen: all of a phone, and a column in the middle of a wide window. What scrolls takes `useColumn`. */
export function ScreenFrame({
  background = Colors.white,
  ground = Colors.lightBorderColor,
  isWide = false,
  edges = ['bottom'],
  isLive,
  testID,
  children,
}: ScreenFrameProps) {
  const insets = useSafeAreaInsets();
  const beside = useBesideColumn(isWide);
  useTryAgainOnReturn();
  const clear = {
    paddingTop: edges.includes('top') ? insets.top : 0,
    paddingBottom: edges.includes('bottom') ? insets.bottom : 0,
  };
  return (
    <View testID={testID} style={[styles.window, { backgroundColor: ground }]}>
      {/* Under the column, not on it: Android would not scroll what reaches beyond a coloured one by its margins. */}
      <View style={[styles.ground, { left: beside, right: beside, backgroundColor: background }]} />
      <View style={[styles.column, clear, { marginHorizontal: beside }]}>
        <CardsContext value={isWide}>{children}</CardsContext>
        {isLive && <ConnectingNote />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, bottom: 0 },
  column: { flex: 1 },
});
