/*
 * Lays out the explanation from top to bottom in one scrolling page: introduction, offers, then
 * the cards for getting started. In a modal it adds a title row with the coin, which scrolls along
 * with the rest. The column is held to a width of 640 and centred, so lines stay readable on wide
 * windows.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading, HStack, Image, ScrollView, Text, VStack } from '#/components/kit';
import { IMAGES } from '#/core/images';
import { translate } from '#/core/texts';
import { CreditOffersView } from './CreditOffersView';
import { GettingStartedCards } from './GettingStartedCards';

/** Explains the one package's credits. */
export function CreditsCurrencyView({ isModalView }: { isModalView?: boolean }) {
  // The bottom inset is added to the column's own 24, so the last card can scroll clear of the
  // system's bar: an inset of 34 gives a padding of 58.
  const insets = useSafeAreaInsets();
  return (
    <ScrollView testID="learn-more-credits" flex={1} bg="$white">
      {isModalView ? (
        <HStack px="$4" pb="$4" gap={10} alignItems="center" borderBottomWidth="$4" borderColor="$grey50">
          <Image source={IMAGES.COIN_ICON} w={20} h={20} />
          <Heading as="h1" variant="title">
            {translate('learn_more_credits_screen.title')}
          </Heading>
        </HStack>
      ) : null}
      <VStack w="$full" maxWidth={640} alignSelf="center" p="$4" pb={insets.bottom + 24} gap="$4">
        <Heading as="h2" fontSize={24} lineHeight={32} fontWeight="$extrabold" color="$grey1000">
          {translate('learn_more_credits_screen.subTitle')}
        </Heading>
        <Text variant="paragraph">{translate('learn_more_credits_screen.desc')}</Text>
        <Text variant="paragraph">{translate('learn_more_credits_screen.desc2')}</Text>
        <Heading as="h2" mt="$2" color="$grey1000">
          {translate('learn_more_credits_screen.credits_offers')}
        </Heading>
        <CreditOffersView />
        <Text mt="$2" variant="paragraph" color="$grey500">
          {translate('learn_more_credits_screen.getting_started')}
        </Text>
        <GettingStartedCards />
      </VStack>
    </ScrollView>
  );
}
