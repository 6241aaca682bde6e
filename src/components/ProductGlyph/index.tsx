import {
  type CommunityIconName,
  Icon,
  type IconName,
  type IconSize,
  MaterialCommunityIcons,
} from '#/components/Icon';
import { Center, type ColorValue } from '#/components/kit';
import type { ProductIcon } from '#/core/vocabulary';

interface ProductGlyphProps {
  look: ProductIcon;
  size?: IconSize;
}

/** A product's glyph in its colour, from whichever set has it. */
export function ProductGlyph({ look: { icon, color, isCommunityIconType }, size = 'md' }: ProductGlyphProps) {
  const drawing = { size, color: color as ColorValue };
  return isCommunityIconType ? (
    <Icon as={MaterialCommunityIcons} name={icon as CommunityIconName} {...drawing} />
  ) : (
    <Icon name={icon as IconName} {...drawing} />
  );
}

interface ProductBadgeProps extends ProductGlyphProps {
  across: number;
  hasBorder?: boolean;
}

/** The glyph on the product's circle. */
export function ProductBadge({ look, size, across, hasBorder }: ProductBadgeProps) {
  return (
    <Center
      w={across}
      h={across}
      borderRadius="$full"
      bg={look.bgColor as ColorValue}
      borderWidth={hasBorder ? '$1' : '$0'}
      borderColor={look.borderColor as ColorValue}
    >
      <ProductGlyph look={look} size={size} />
    </Center>
  );
}
