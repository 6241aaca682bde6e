import { HStack, Text, type TextProps } from '#/components/kit';

/** The mark is a text of its own: before a Latin date it would change sides in Arabic. */
export function BulletLine(props: TextProps) {
  return (
    <HStack gap="$2">
      <Text {...props}>•</Text>
      <Text flex={1} {...props} />
    </HStack>
  );
}
