import { Icon, type IconSize, MaterialCommunityIcons } from '#/components/Icon';
import { Center } from '#/components/kit';

/** The picture of an insight. Only the two conversions have one. */
export function InsightIcon({ slug, size = 'sm' }: { slug: string; size?: IconSize }) {
  const isClicks = slug === 'click_conversion';
  if (!isClicks && slug !== 'lead_conversion') return null;
  return (
    <Center
      w="$12"
      h="$12"
      $md-w={55}
      $md-h={55}
      borderRadius="$full"
      borderWidth="$4"
      borderColor={isClicks ? '$blue100' : '$green100'}
    >
      {isClicks ? (
        <Icon as={MaterialCommunityIcons} name="cursor-default-click" size={size} color="$blue500" />
      ) : (
        <Icon name="phone-in-talk" size={size} color="$green500" />
      )}
    </Center>
  );
}
