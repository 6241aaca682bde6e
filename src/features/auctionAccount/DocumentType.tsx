import type { ReactNode } from 'react';
import { Heading, HStack, Image, type ImageProps, Text, VStack } from '#/components/kit';

interface DocumentTypeProps {
  image: ImageProps['source'];
  title: string;
  description: string;
  extraContent?: ReactNode;
}

/** One step on the way to an auction account. */
export function DocumentType({ image, title, description, extraContent }: DocumentTypeProps) {
  return (
    <HStack gap="$3">
      <Image source={image} alt={title} w={32} h={32} contentFit="contain" />
      <VStack flex={1} gap="$1">
        <Heading fontSize={16} textAlign="left">
          {title}
        </Heading>
        <Text fontSize={14} color="$grey700" textAlign="left">
          {description}
        </Text>
        {extraContent}
      </VStack>
    </HStack>
  );
}
