/*
 * Lays out one slide as a centred column of picture, title and description; the picture is fitted
 * whole into its 220 by 200 box and has the title as its alternative text.
 */
import { Heading, Image, Text, VStack } from '#/components/kit';
import type { Slide } from './slides';

export function CarouselItem({ item }: { item: Slide }) {
  return (
    <VStack flex={1} alignItems="center" px="$6" pt="$10" pb="$5">
      <Image source={item.image} alt={item.title} w={220} h={200} contentFit="contain" />
      <Heading mt="$6" fontSize={20} textAlign="center">
        {item.title}
      </Heading>
      <Text mt="$2" maxWidth={340} fontFamily="$body" fontSize={16} textAlign="center">
        {item.description}
      </Text>
    </VStack>
  );
}
