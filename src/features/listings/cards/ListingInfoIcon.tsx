import { Icon, type IconName, type IconProps } from '#/components/Icon';
import { type ColorValue, HStack, Text } from '#/components/kit';
import { AutoRenewIcon } from '#/features/products/AutoRenewIcon';

interface ListingInfoIconProps {
  text: string;
  testID: string;
  /** The mark of what renews itself takes the place of the glyph. */
  isAutoNew?: boolean;
  icon?: IconName;
  iconColor?: IconProps['color'];
  fontColor?: ColorValue;
}

/** One line of a card that begins with a glyph. */
export function ListingInfoIcon({
  text,
  testID,
  isAutoNew,
  icon,
  iconColor,
  fontColor = '$grey800',
}: ListingInfoIconProps) {
  return (
    <HStack alignItems="center" space="xs" mt="$1">
      {isAutoNew ? <AutoRenewIcon /> : icon ? <Icon name={icon} size="sm" color={iconColor} /> : null}
      <Text testID={testID} fontFamily="$body" variant="note" color={fontColor}>
        {text}
      </Text>
    </HStack>
  );
}
