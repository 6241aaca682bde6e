import { Spinner, VStack, type VStackProps } from '#/components/kit';

interface LoaderProps extends VStackProps {
  /** Hides what lies below behind white. */
  isPage?: boolean;
}

export function Loader({ isPage, minH = 'auto', top = 0, opacity = 1, ...style }: LoaderProps) {
  return (
    <VStack
      position="absolute"
      top={top}
      bottom={0}
      left={0}
      right={0}
      minH={minH}
      bg={isPage ? '$white' : undefined}
      alignItems="center"
      justifyContent="center"
      opacity={opacity}
      {...style}
    >
      <Spinner />
    </VStack>
  );
}
