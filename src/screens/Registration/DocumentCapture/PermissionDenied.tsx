import { isAndroid, isDrawnByBrowser } from '@sellvane/platform/device';
import { directed } from '@sellvane/platform/mirror/directed';
import { Linking } from 'react-native';
import { Form } from '#/components/Form';
import { Icon } from '#/components/Icon';
import { images } from '#/components/images';
import { Notice } from '#/components/Notice';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { translate } from '#/core/texts';
import { useReturnToApp } from '#/features/notifications/useReturnToApp';

interface Props {
  /** Lets the user pick again. */
  onRetry: () => void;
}

export const CameraPermissionDenied = (props: Props) => (
  <PermissionDenied alt="Camera Permission Denied" {...props} />
);
export const GalleryPermissionDenied = (props: Props) => (
  <PermissionDenied alt="Gallery Permission Denied" {...props} />
);

function PermissionDenied({ alt, onRetry }: Props & { alt: string }) {
  const openSettings = () =>
    Linking.openSettings().catch(reportAs(ExceptionContexts.OPEN_SETTINGS_EXCEPTION));
  // An iPhone starts the app anew once its user has changed the settings.
  useReturnToApp(() => isAndroid && onRetry());

  return (
    <Form
      // No page may open a browser's settings: its user allows the camera beside the address, and tries again.
      buttonTitle={translate(
        isDrawnByBrowser ? 'try_again' : 'document_upload_screen.camera_permission_denied.enable_in_settings',
      )}
      endIcon={<Icon name={directed('chevron-right', 'chevron-left')} size="md" color="$white" />}
      withBottomSpacing={false}
      isCentered
      scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      onSubmit={isDrawnByBrowser ? onRetry : openSettings}
    >
      <Notice
        picture={{ source: images.document_upload.camera_permission_denied, w: 172, h: 154, alt }}
        title={translate('document_upload_screen.camera_permission_denied.title')}
        text={translate('document_upload_screen.camera_permission_denied.description')}
      />
    </Form>
  );
}
