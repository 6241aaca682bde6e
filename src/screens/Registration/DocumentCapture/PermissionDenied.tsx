import { Linking } from 'react-native';
import { Form } from '#/components/Form';
import { Icon } from '#/components/Icon';
import { images } from '#/components/images';
import { Notice } from '#/components/Notice';
import { directed } from '@sellvane/platform/mirror/directed';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useFormatMessage } from '#/core/texts';

export const CameraPermissionDenied = () => <PermissionDenied alt="Camera Permission Denied" />;
export const GalleryPermissionDenied = () => <PermissionDenied alt="Gallery Permission Denied" />;

/** Browsers have none and throw. */
const openSettings = async () => Linking.openSettings();

function PermissionDenied({ alt }: { alt: string }) {
  const formatMessage = useFormatMessage();

  return (
    <Form
      buttonTitle={formatMessage('document_upload_screen.camera_permission_denied.enable_in_settings')}
      endIcon={<Icon name={directed('chevron-right', 'chevron-left')} size="md" color="$white" />}
      withBottomSpacing={false}
      scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      onSubmit={() => openSettings().catch(reportAs(ExceptionContexts.OPEN_SETTINGS_EXCEPTION))}
    >
      <Notice
        picture={{ source: images.document_upload.camera_permission_denied, w: 172, h: 154, alt }}
        title={formatMessage('document_upload_screen.camera_permission_denied.title')}
        text={formatMessage('document_upload_screen.camera_permission_denied.description')}
      />
    </Form>
  );
}
