/*
 * Draws one product tag: a label on a rounded ground, with an icon before it if one is given. The
 * height of 26 is a minimum, so larger text can stretch it.
 */
import { Icon, type IconName } from '#/components/Icon';
import { type ColorValue, HStack, Text } from '#/components/kit';

interface ListingTagProps {
  label: string;
  icon?: IconName;
  bgColor?: ColorValue;
  testId: string;
}

export function ListingTag({ label, icon, bgColor = '$blueGray200', testId }: ListingTagProps) {
  return (
    <HStack testID={testId} alignItems="center" space="xs" px="$2" minH={26} borderRadius={4} bg={bgColor}>
      {icon ? <Icon name={icon} size="md" color="$grey900" /> : null}
      <Text fontFamily="$mono" variant="caption" color="$grey900">
        {label}
      </Text>
    </HStack>
  );
}
