import type { ReactNode } from 'react';
import { Heading, Image, type ImageProps, Text, VStack } from '#/components/kit';
import { useIsLowWindow } from '#/core/windowSize';

interface NoticeProps {
  picture: { source: ImageProps['source']; w: number; h: number; alt: string };
  title: string;
  text: string;
  children?: ReactNode;
}

/** A page that only tells something, in the middle of its room. A low window has the words beside the picture. */
export function Notice({ picture, title, text, children }: NoticeProps) {
  const isLow = useIsLowWindow();
  return (
    <VStack
      flexGrow={1}
      flexDirection={isLow ? 'row' : 'column'}
      gap="$4"
      alignItems="center"
      justifyContent="center"
      py={isLow ? '$0' : '$4'}
      $lg-pt="$16"
    >
      <Image contentFit="contain" {...picture} />
      <VStack w={isLow ? undefined : '$full'} flexShrink={1} gap="$4" alignItems="center">
        <Heading as="h1" color="$grey1000" textAlign="center">
          {title}
        </Heading>
        <Text variant="large" color="$grey600" textAlign="center">
          {text}
        </Text>
        {children}
      </VStack>
    </VStack>
  );
}
