import { AR, loadBannerAnimation, TranslationManager } from 'auction-app-module';
import { type ComponentType, lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Center, Image, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { translate } from '#/core/texts';
import { useAuctionSignIn } from '#/features/session';
import { useAuctionEntry } from './useAuctionEntry';

/** The animation and its player are as large as several screens: whoever has just started the app is served first. */
const REST = 3000;

const BannerAnimation = lazy<ComponentType>(() =>
  loadBannerAnimation().catch((error: unknown) => {
    exceptionHandler(error);
    return { default: () => null };
  }),
);

/** The strip on the home screen that leads to the auctions. */
export function AuctionBanner() {
  const { isActive, isReady, trackPress, onAuctionAccountFlow } = useAuctionEntry();
  const signInToAuctions = useAuctionSignIn();

  const signIn = useEffectEvent(() => {
    signInToAuctions({ isAhead: true }).catch(reportAs(ExceptionContexts.GET_USER_DETAILS_AUCTION_BANNER));
  });
  // The details may arrive after the banner has: then it learns of the auction account late.
  useEffect(() => {
    if (isActive) signIn();
  }, [isActive]);

  const [isMoving, setMoving] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setMoving(true), REST);
    return () => clearTimeout(timer);
  }, []);

  const goToScreen = () => {
    trackPress(true);
    onAuctionAccountFlow();
  };

  return (
    <Center w="$full" h={60} overflow="hidden">
      <Text aria-hidden>{translate('unale_load_image')}</Text>
      <PressableWithEffect
        testID="auction-banner"
        accessibilityLabel={translate('auction_account')}
        position="absolute"
        top={0}
        bottom={0}
        left={0}
        right={0}
        // The ring of the focus lies inside, as its place would cut it off, and over the pictures.
        style={{ outlineOffset: -2 }}
        isDisabled={!isActive && !isReady}
        onPress={goToScreen}
      >
        <View style={styles.pictures}>
          {/* It stays beneath: a player takes a moment for its first picture. */}
          <BannerStill />
          <View style={StyleSheet.absoluteFill}>
            <Suspense>{isMoving ? <BannerAnimation /> : null}</Suspense>
          </View>
        </View>
      </PressableWithEffect>
    </Center>
  );
}

/** How the banner's animation begins. */
function BannerStill() {
  const picture =
    TranslationManager.getInstance().language === AR
      ? require('../../../assets/images/auction-banner/ar.png')
      : require('../../../assets/images/auction-banner/en.png');
  return (
    <Center flex={1} bg="$grey900" overflow="hidden">
      <Image source={picture} alt="" w={480} h={60} />
    </Center>
  );
}

const styles = StyleSheet.create({ pictures: { flex: 1, zIndex: -1 } });
