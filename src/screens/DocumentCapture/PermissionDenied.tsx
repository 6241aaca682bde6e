/*
 * Tells the user that access was denied and offers a button to the system's settings for the app.
 * Both exported screens are one component and differ only in the picture's alternative text. The
 * form supplies the button and the notice fills the space above it.
 */
import { Linking } from 'react-native';
import { Form } from '#/components/Form';
import { Icon } from '#/components/Icon';
import { images } from '#/components/images';
import { Notice } from '#/components/Notice';
import { exceptionHandler, ExceptionContexts } from '#/core/reporting';
import { useFormatMessage, useIsRTL } from '#/core/texts';

export const CameraPermissionDenied = () => <PermissionDenied alt="Camera Permission Denied" />;
export const GalleryPermissionDenied = () => <PermissionDenied alt="Gallery Permission Denied" />;

function PermissionDenied({ alt }: { alt: string }) {
  const formatMessage = useFormatMessage();
  // The chevron is chosen by hand so that it points onward in either reading direction.
  const isRTL = useIsRTL();

  // A failure to open the settings is caught and reported, so the form's submit handler does not
  // reject. The user then stays on this screen and can press again.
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
      scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      onSubmit={openSettings}
    >
      <Notice
        picture={{ source: images.document_upload.camera_permission_denied, w: 172, h: 154, alt }}
        title={formatMessage('document_upload_screen.camera_permission_denied.title')}
        text={formatMessage('document_upload_screen.camera_permission_denied.description')}
      />
    </Form>
  );
}
