/*
 * Lays out the app's icons and pictures as a gallery for checking them by eye. Icons come from the
 * modules' exports and pictures from their records, so new entries there show up by themselves.
 * Each one passes through Exhibit, which repeats it on two grounds, plain and through Twice. Sizes
 * are not known beforehand: Picture learns its own on load and Twice on layout.
 */
import { isRTL } from '@sellvane/platform/mirror';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import * as icons from '#/components/icons';
import { LeftArrowIcon } from '#/components/icons/LeftArrowIcon';
import { NoBookingSlotsIcon } from '#/components/icons/NoBookingSlotsIcon';
import { RightArrowIcon } from '#/components/icons/RightArrowIcon';
import { images } from '#/components/images';
import { Box, HStack, Image, Text, VStack } from '#/components/kit';
import { IMAGES } from '#/core/images';

/**
 * Taken out of the rest because it needs a rating, while the loop renders every icon without
 * props.
 */
const { PerformanceArrowIcon, ...vectors } = icons;

/**
 * IMAGES has no groups of its own, so it becomes one here and its entries are labelled like
 * other.COIN_ICON.
 */
const pictures = { ...images, other: IMAGES };

/** Picture files hold three pixels for each of the picture's own. */
const DENSITY = 3;

/** Every drawing and picture of the app, at its own size and twice as large, on white and on dark. */
export function Drawings() {
  return (
    <VStack gap="$4">
      {Object.entries({ ...vectors, LeftArrowIcon, RightArrowIcon, NoBookingSlotsIcon }).map(
        ([name, Drawing]) => (
          <Exhibit key={name} name={name}>
            <Drawing />
          </Exhibit>
        ),
      )}
      <Exhibit name="PerformanceArrowIcon">
        <PerformanceArrowIcon rating="High Performing" />
      </Exhibit>
      {Object.entries(pictures).flatMap(([group, entries]) =>
        Object.entries(entries).map(([name, picture]) => (
          <Exhibit key={`${group}.${name}`} name={`${group}.${name}`}>
            <Picture source={picture} />
          </Exhibit>
        )),
      )}
    </VStack>
  );
}

function Picture({ source }: { source: number }) {
  // Begins at 3 by 3, which draws as 1 by 1. Once loaded, a file of 168 by 168 pixels is drawn at
  // 56 by 56.
  const [{ width, height }, setSize] = useState({ width: DENSITY, height: DENSITY });
  return (
    <Image
      source={source}
      alt=""
      w={width / DENSITY}
      h={height / DENSITY}
      onLoad={({ source: { width, height } }) => setSize({ width, height })}
    />
  );
}

/** Doubles its content by a transform: not every drawing grows with its canvas. */
function Twice({ children }: { children: ReactNode }) {
  // A transform takes no room in the layout, so the outer view reserves it: content of 24 by 24
  // gets 48 by 48. The layout event reports the size before scaling, so the doubling does not feed
  // on itself. The inner view must not stretch, or it would take the outer width, which starts at
  // 0. It grows from the corner where the row begins, to fill just the reserved space.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={{ width: 2 * width, height: 2 * height }}>
      <View
        style={{
          alignSelf: 'flex-start',
          transform: [{ scale: 2 }],
          transformOrigin: isRTL ? 'top right' : 'top left',
        }}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      >
        {children}
      </View>
    </View>
  );
}

/**
 * The children are mounted four times, at two sizes on two grounds, so each copy keeps its own
 * state and measures itself.
 */
function Exhibit({ name, children }: { name: string; children: ReactNode }) {
  return (
    <VStack gap="$1">
      <Text size="xs" color="$grey500">
        {name}
      </Text>
      <HStack flexWrap="wrap">
        {(['$white', '$grey900'] as const).map(ground => (
          <HStack key={ground} bg={ground} p="$3" gap="$3" alignItems="flex-start">
            <Box>{children}</Box>
            <Twice>{children}</Twice>
          </HStack>
        ))}
      </HStack>
    </VStack>
  );
}
