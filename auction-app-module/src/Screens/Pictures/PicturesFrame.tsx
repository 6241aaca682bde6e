import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { setStatusBarStyle } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BidSheets } from '../../Bidding/BidSheets';
import { CurrentOfferStateView } from '../../Bidding/CurrentOfferStateView';
import { useLiveAuction } from '../../Bidding/useLiveAuction';
import { goBack } from '../../Navigation/navigateUsingHook';
import type { Auction } from '../../Records/Auction';
import { Colors } from '../../Theme/Colors';
import { BackButtonOnImages } from '../../Widgets/BackButtonOnImages';
import { ScreenFrame } from '../../Widgets/ScreenFrame';

interface PicturesFrameProps {
  /** With it, the bidding goes on under the pictures. */
  auction: Auction | undefined;
  /** The part of the app that analytics counts a bid for. */
  area: string;
  testID: string;
  children: ReactNode;
}

/** What the pictures keep free for the bid bar. */
export const BID_BAR_HEIGHT = 140;

function lightenStatusBar() {
  setStatusBarStyle('light');
  return () => setStatusBarStyle('auto');
}

/** Pictures on black, with the way back. */
export function PicturesFrame({ auction, area, testID, children }: PicturesFrameProps) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  useFocusEffect(lightenStatusBar);
  const { live } = useLiveAuction(auction?.id, {
    answered: auction,
    isPreferred: auction?.isPreferred,
    area,
  });
  return (
    <ScreenFrame isLive testID={testID} background={Colors.black} ground={Colors.black} edges={['top']}>
      <View style={styles.pictures}>
        {children}
        <BackButtonOnImages onPress={() => navigation.isFocused() && goBack(navigation)} />
        {live && (
          <View style={styles.bidBar}>
            <CurrentOfferStateView live={live} stickyView />
            <BidSheets live={live} />
          </View>
        )}
      </View>
      {/* The bid bar reaches down to the phone's edge. */}
      <View style={{ height: bottom, backgroundColor: live ? Colors.white : Colors.black }} />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  pictures: { flex: 1 },
  bidBar: { position: 'absolute', bottom: 0, width: '100%' },
});
