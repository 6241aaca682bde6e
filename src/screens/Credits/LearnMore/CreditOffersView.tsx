/*
 * Draws one tinted card for each offer in a fixed table, in the table's order. Every card pairs a
 * glyph on a gradient square with a translated title and description. The cards come back as a
 * bare list without a wrapper, so the parent's gap spaces them.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { BetterPlanningIcon } from '#/components/icons/BetterPlanningIcon';
import { FlexibilityIcon } from '#/components/icons/FlexibilityIcon';
import { TransparencyIcon } from '#/components/icons/TransparencyIcon';
import { useDrawingId } from '#/components/icons/useDrawingId';
import { Box, type ColorValue, Heading, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';

interface Offer {
  /**
   * Middle part of the text keys: 'flexibility' leads to
   * learn_more_credits_screen.flexibility.title and .desc. It is the React key too, so no two
   * offers may share it.
   */
  texts: 'flexibility' | 'transparency' | 'better_planning';
  IconComponent: ComponentType;
  bgColor: ColorValue;
  /** Where the gradient behind the glyph begins and ends. */
  iconBgColor: [string, string];
  titleColor: ColorValue;
}

const CREDITS_OFFER_DATA: Offer[] = [
  {
    texts: 'flexibility',
    IconComponent: FlexibilityIcon,
    bgColor: 'rgba(72, 224, 207, 0.08)',
    iconBgColor: ['rgb(36, 168, 168)', 'rgb(84, 201, 201)'],
    titleColor: '#3EA9A9',
  },
  {
    texts: 'transparency',
    IconComponent: TransparencyIcon,
    bgColor: 'rgba(240, 237, 254, 0.65)',
    iconBgColor: ['rgb(78, 36, 168)', 'rgb(135, 84, 201)'],
    titleColor: '#6661A0',
  },
  {
    texts: 'better_planning',
    IconComponent: BetterPlanningIcon,
    bgColor: 'rgba(255, 210, 133, 0.08)',
    iconBgColor: ['rgb(168, 131, 36)', 'rgb(201, 147, 84)'],
    titleColor: '#AB6F08',
  },
];

/**
 * Glyph and text stand side by side on a large layout and one above the other on a small one.
 */
export function CreditOffersView() {
  const isLarge = useIsLargeLayout();
  // What is left in icon is just IconComponent and iconBgColor, the two props that IconBox takes.
  return CREDITS_OFFER_DATA.map(({ texts, bgColor, titleColor, ...icon }) => (
    <Box
      key={texts}
      flexDirection={isLarge ? 'row' : 'column'}
      gap="$4"
      p="$4"
      borderRadius="$xl"
      bg={bgColor}
    >
      <IconBox {...icon} />
      <VStack flexShrink={1} gap="$1">
        <Heading as="h3" fontWeight="$bold" color={titleColor}>
          {translate(`learn_more_credits_screen.${texts}.title`)}
        </Heading>
        <Text variant="paragraph" color="$grey600">
          {translate(`learn_more_credits_screen.${texts}.desc`)}
        </Text>
      </VStack>
    </Box>
  ));
}

/**
 * The gradient runs from the top left corner to the bottom right. Its canvas is laid out
 * absolutely and so takes no room, which lets the glyph be placed over it.
 */
function IconBox({ IconComponent, iconBgColor: [from, to] }: Pick<Offer, 'IconComponent' | 'iconBgColor'>) {
  // Joins the gradient to the rectangle's fill. Several of these boxes share a page, and on the
  // web an id counts for the whole document, so a fixed one could give a box another's colours.
  const id = useDrawingId();
  return (
    <Box w={56} h={56} aria-hidden>
      <Svg width={56} height={56} style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={id} x1={0} y1={0} x2={1} y2={1}>
            {/* Phones take a stop's opacity from here alone, never from its colour. */}
            <Stop offset={0} stopColor={from} stopOpacity={0.85} />
            <Stop offset={1} stopColor={to} stopOpacity={0.272} />
          </LinearGradient>
        </Defs>
        <Rect width={56} height={56} rx={8} fill={`url(#${id})`} />
      </Svg>
      <Box mt={10} alignItems="center">
        <IconComponent />
      </Box>
    </Box>
  );
}
