import type { ReactNode } from 'react';
import { Badge, BadgeText, Heading, HStack, Image, type ImageProps, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';

interface DocumentTypeProps {
  image: ImageProps['source'];
  title: string;
  description: string;
  isUploaded?: boolean;
  extraContent?: ReactNode;
}

/** A document that an account needs, and whether it has arrived. */
export function DocumentType({ image, title, description, isUploaded, extraContent }: DocumentTypeProps) {
  return (
    <HStack gap="$3">
      <Image source={image} alt={title} w={32} h={32} contentFit="contain" />
      <VStack flex={1} gap="$1">
        <HStack gap="$2" alignItems="center" flexWrap="wrap">
          <Heading variant="large" color="$grey1000" textAlign="left">
            {title}
          </Heading>
          {isUploaded ? (
            <Badge bg="$success100" borderRadius="$sm">
              <BadgeText fontFamily="$medium" color="$success800" textTransform="none">
                {translate('document_upload_screen.uploaded')}
              </BadgeText>
            </Badge>
          ) : null}
        </HStack>
        <Text color="$grey600" textAlign="left">
          {description}
        </Text>
        {extraContent}
      </VStack>
    </HStack>
  );
}
