import type { ReactNode } from 'react';
import { Heading, Image, type ImageProps, Text, VStack } from '#/components/kit';

interface NoticeProps {
  picture: { source: ImageProps['source']; w: number; h: number; alt: string };
  title: string;
  text: string;
  children?: ReactNode;
}

/** A page that only tells something, in the middle of its room. */
export function Notice({ picture, title, text, children }: NoticeProps) {
  return (
    <VStack flexGrow={1} gap="$4" alignItems="center" justifyContent="center" py="$4" $lg-pt="$16">
      <Image contentFit="contain" {...picture} />
      <Heading as="h1" color="$grey1000" textAlign="center">
        {title}
      </Heading>
      <Text variant="large" color="$grey600" textAlign="center">
        {text}
      </Text>
      {children}
    </VStack>
  );
}
