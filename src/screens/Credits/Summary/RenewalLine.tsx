/*
 * Shows a clock beside the package's renewal text, whose title and description are joined by a
 * space. Icon and text take the one colour the caller gives.
 */
import { Icon, MaterialCommunityIcons } from '#/components/Icon';
import { type ColorValue, HStack, Text } from '#/components/kit';
import { usePackageRenewDateText } from '#/features/credits/usePackageRenewDateText';

export function RenewalLine({ color }: { color: ColorValue }) {
  const { title, desc } = usePackageRenewDateText();
  return (
    <HStack alignItems="center" gap="$2">
      <Icon as={MaterialCommunityIcons} name="clock-outline" color={color} />
      <Text fontSize={12} color={color}>{`${title} ${desc}`}</Text>
    </HStack>
  );
}
