import { Linking } from 'react-native';
import { Form } from '#/components/Form';
import { Icon } from '#/components/Icon';
import { images } from '#/components/images';
import { Heading, Image, Text, VStack } from '#/components/kit';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { useFormatMessage, useIsRTL } from '#/core/texts';

export const CameraPermissionDenied = () => <PermissionDenied label="Camera Permission Denied" />;
export const GalleryPermissionDenied = () => <PermissionDenied label="Gallery Permission Denied" />;

function PermissionDenied({ label }: { label: string }) {
  const formatMessage = useFormatMessage();
  const isRTL = useIsRTL();

  const openSettings = async () => {
    try {
      await Linking.openSettings();
    } catch (error) {
      exceptionHandler(ExceptionContexts.OPEN_SETTINGS_EXCEPTION, error);
    }
  };

  return (
    <Form
      buttonTitle={formatMessage('document_upload_screen.camera_permission_denied.enable_in_settings')}
      endIcon={<Icon name={isRTL ? 'chevron-left' : 'chevron-right'} size="md" color="$white" />}
      withBottomSpacing={false}
      scrollViewProps={{ contentContainerStyle: { flexGrow: 1, justifyContent: 'center' } }}
      onSubmit={() => void openSettings()}
    >
      <VStack space="lg" alignItems="center" py="$4">
        <Image
          source={images.document_upload.camera_permission_denied}
          accessibilityLabel={label}
          w={172}
          h={154}
        />
        <Heading fontSize={20} color="$grey1000" textAlign="center">
          {formatMessage('document_upload_screen.camera_permission_denied.title')}
        </Heading>
        <Text textAlign="center" color="$grey600">
          {formatMessage('document_upload_screen.camera_permission_denied.description')}
        </Text>
      </VStack>
    </Form>
  );
}
