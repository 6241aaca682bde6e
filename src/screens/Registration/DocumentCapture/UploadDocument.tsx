import { useOnceClosed } from '@sellvane/platform/overlay/useOnceClosed';
import { FilePickerErrors, type PickedFile } from '@sellvane/platform/pickers';
import type { ReactNode } from 'react';
import { Form } from '#/components/Form';
import { ImagePicker } from '#/components/ImagePicker';
import { Text, VStack } from '#/components/kit';
import { type ScreenKey, useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import type { DocumentCode } from '#/core/vocabulary';
import { captureStep } from '#/features/documents';
import { useRemainingDocuments } from '#/features/session';
import { DocumentFrame } from './DocumentFrame';
import type { DocumentSegment } from './documents';
import { Header } from './Header';
import { CameraPermissionDenied, GalleryPermissionDenied } from './PermissionDenied';
import { usePicker } from './usePicker';

interface UploadDocumentProps {
  document: DocumentSegment;
  documentType: DocumentCode;
  nextScreen: ScreenKey;
  image: ReactNode;
}

/** Asks for a document: as a photo, a picture or a file. */
export function UploadDocument({ document, documentType, nextScreen, image }: UploadDocumentProps) {
  const routes = useRoutes();
  const remaining = useRemainingDocuments();
  const onceClosed = useOnceClosed();
  const { isOpen, open, close, refusal, retry, onError } = usePicker();

  const onSuccess = (file: PickedFile) => {
    close();
    onceClosed(() => {
      // The file may have been long in coming, and the applicant may have left.
      if (routes.isInFront()) routes.open(nextScreen, { image: file });
    });
  };

  return (
    <>
      <Header
        title={translate(`document_upload_screen.${document}.title`)}
        step={captureStep(remaining, documentType)}
      />
      {refusal === FilePickerErrors.CAMERA ? <CameraPermissionDenied onRetry={retry} /> : null}
      {refusal === FilePickerErrors.MEDIA_LIBRARY ? <GalleryPermissionDenied onRetry={retry} /> : null}
      {refusal ? null : (
        <Form
          buttonTitle={translate('document_upload_screen.take_photo_or_select_file')}
          buttonProps={{ testID: 'document-pick' }}
          withBottomSpacing={false}
          onSubmit={open}
        >
          <VStack gap="$4">
            <Text color="$grey600" textAlign="left">
              {translate(`document_upload_screen.${document}.provide_description`)}
            </Text>
            <DocumentFrame>
              {image}
              <Text variant="large" color="$grey1000" textAlign="center" px="$4">
                {translate(`document_upload_screen.${document}.upload`)}
              </Text>
            </DocumentFrame>
          </VStack>
          <ImagePicker
            open={isOpen}
            onClose={close}
            takePhotoTitle={translate('document_upload_screen.take_photo')}
            uploadImageTitle={translate('document_upload_screen.upload_photo')}
            uploadDocumentTitle={translate('document_upload_screen.upload_document')}
            onSuccess={onSuccess}
            onError={onError}
          />
        </Form>
      )}
    </>
  );
}
