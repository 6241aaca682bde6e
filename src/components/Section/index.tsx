import { VStack, type VStackProps } from '#/components/kit';

/** The white card that groups a screen's content; on phones it runs from edge to edge. */
export function Section(props: VStackProps) {
  return (
    <VStack
      p="$4"
      mt="$3"
      bg="$white"
      $base-borderRadius="$none"
      $base-shadow="0"
      $md-borderRadius="$md"
      $md-shadow="2"
      {...props}
    />
  );
}
