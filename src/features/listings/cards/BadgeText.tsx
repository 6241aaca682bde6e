/*
 * White heading text in badge size; the caller's props override these defaults.
 */
import { Text, type TextProps } from '#/components/kit';

export function BadgeText(props: TextProps) {
  return (
    <Text fontSize={10} lineHeight={12} fontFamily="$heading" color="$white" borderRadius={4} {...props} />
  );
}
