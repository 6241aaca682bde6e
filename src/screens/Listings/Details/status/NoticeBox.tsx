/*
 * A full-width blue box; props are spread last, so a caller can override its defaults.
 */
import { VStack, type VStackProps } from '#/components/kit';

export const NoticeBox = (props: VStackProps) => (
  <VStack
    w="$full"
    p="$4"
    space="sm"
    bg="$blue50"
    borderWidth="$1"
    borderColor="$blue100"
    borderRadius="$md"
    {...props}
  />
);
