/*
 * Puts each child on a page of a swipeable slideshow and supplies the slides that fill it. The
 * caller owns the progress value and shares it with whatever else follows the movement, while an
 * animated reaction passes its changes on to a plain callback. slidesOf builds the data and
 * CarouselItem draws one entry of it.
 */
import { SwipePages } from '@sellvane/platform/swipe/SwipePages';
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { images } from '#/components/images';
import { Heading, Image, type ImageProps, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';

interface CarouselProps {
  /** One child a page. */
  children: ReactNode;
  height: number;
  /** The page in view, with fractions while it moves. */
  progress: SharedValue<number>;
  onProgressChange: (progress: number) => void;
}

/** The slides of the first screen. */
export function Carousel({ children, height, progress, onProgressChange }: CarouselProps) {
  // Watches the shared value on the UI thread, so following a swipe needs no React render.
  useAnimatedReaction(
    () => progress.get(),
    (now, before) => {
      // The first run has no earlier value, so mounting reports nothing. The callback is an
      // ordinary function of the JavaScript thread and has to be scheduled there from this
      // worklet.
      if (before !== null && now !== before) scheduleOnRN(onProgressChange, now);
    },
  );

  return (
    <SwipePages isSlideshow testID="onboarding-carousel" progress={progress} style={{ minHeight: height }}>
      {Children.map(children, slide => (
        // A picture must not be dragged in place of its page.
        <View style={{ flexGrow: 1, pointerEvents: 'none' }}>{slide}</View>
      ))}
    </SwipePages>
  );
}

export interface Slide {
  image: ImageProps['source'];
  title: string;
  description: string;
}

/**
 * A function and not a constant, so the texts are looked up at each call and not once when the
 * module loads.
 */
export const slidesOf = (): Slide[] =>
  (['slide1', 'slide2', 'slide3', 'slide4'] as const).map(slide => ({
    image: images.onboarding[slide],
    title: translate(`onboarding.${slide}.title`),
    description: translate(`onboarding.${slide}.description`),
  }));

export function CarouselItem({ item }: { item: Slide }) {
  return (
    <VStack flex={1} alignItems="center" px="$6" pt="$10" pb="$5">
      <Image source={item.image} alt={item.title} w={220} h={200} contentFit="contain" />
      <Heading mt="$6" textAlign="center">
        {item.title}
      </Heading>
      <Text mt="$2" maxWidth={340} fontFamily="$body" variant="large" textAlign="center">
        {item.description}
      </Text>
    </VStack>
  );
}
