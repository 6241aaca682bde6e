import { VStack, type VStackProps } from '#/components/kit';

/** The white card that groups a screen's content; on phones it runs from edge to edge. */
export function Section({ borderRadius, shadow, ...props }: VStackProps) {
  return (
    <VStack
      p="$4"
      mt="$3"
      bg="$white"
      $base-borderRadius={borderRadius ?? '$none'}
      $base-shadow={shadow ?? '0'}
      $md-borderRadius={borderRadius ?? '$md'}
      $md-shadow={shadow ?? '2'}
      {...props}
    />
  );
}
