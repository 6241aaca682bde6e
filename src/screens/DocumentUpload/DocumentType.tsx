/*
 * Shows a document's picture, title and description in a row, with a badge once it is uploaded.
 * The caller supplies title and description ready to show; only the badge's text is translated
 * here.
 */
import type { ImageProps } from 'expo-image';
import { Badge, BadgeText, Heading, HStack, Image, Text, VStack } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';

interface DocumentTypeProps {
  image: ImageProps['source'];
  title: string;
  description: string;
  isUploaded: boolean;
}

/** A document that the application needs, and whether it has arrived. */
export function DocumentType({ image, title, description, isUploaded }: DocumentTypeProps) {
  const formatMessage = useFormatMessage();
  // The picture has an empty alternative text because the title beside it already names the
  // document. Title and badge may wrap, so a long title moves the badge to the next line instead
  // of squeezing it.
  return (
    <HStack space="md" alignItems="flex-start">
      <Image source={image} alt="" w={32} h={32} contentFit="contain" />
      <VStack flex={1} space="xs">
        <HStack space="sm" alignItems="center" flexWrap="wrap">
          <Heading fontSize={16} color="$grey1000" textAlign="left">
            {title}
          </Heading>
          {isUploaded ? (
            <Badge bg="$success100" borderRadius="$sm">
              <BadgeText fontSize={12} fontFamily="$medium" color="$success800" textTransform="none">
                {formatMessage('document_upload_screen.uploaded')}
              </BadgeText>
            </Badge>
          ) : null}
        </HStack>
        <Text fontSize={14} color="$grey600" textAlign="left">
          {description}
        </Text>
      </VStack>
    </HStack>
  );
}
