import { images } from '#/components/images';
import { Center, Heading, Image, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';

export function UploadError({ onRetry }: { onRetry: () => void }) {
  return (
    <Center flex={1}>
      <Image
        source={images.document_upload.upload_error}
        alt="Upload Error"
        w={190}
        h={120}
        contentFit="contain"
      />
      <Text mt="$6" color="$grey500" textAlign="center">
        {translate('document_upload_screen.upload_not_successful')}
      </Text>
      <PressableWithEffect
        testID="document-upload-again"
        minH={44}
        px="$4"
        justifyContent="center"
        borderRadius="$sm"
        onPress={onRetry}
      >
        <Heading variant="large" color="$primary600">
          {translate('document_upload_screen.try_again')}
        </Heading>
      </PressableWithEffect>
    </Center>
  );
}
