import { useBlockLeaving } from '@sellvane/platform/navigation/useBlockLeaving';
import { deletePick } from '@sellvane/platform/pickers/pickedFiles';
import { useEffect, useState } from 'react';
import { Form } from '#/components/Form';
import { Icon } from '#/components/Icon';
import { Box, Center, HStack, Image, Text, VStack } from '#/components/kit';
import { PdfView } from '#/components/PdfView';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { exceptionHandler } from '#/core/reporting';
import { useParams, useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { type DocumentCode, DOCUMENTS_SCREEN_MAP, IMAGE_MIME_TYPES } from '#/core/vocabulary';
import { documentFile, verifyStep } from '#/features/documents';
import { useRemainingDocuments } from '#/features/session';
import { DocumentFrame } from './DocumentFrame';
import type { DocumentSegment } from './documents';
import { Header } from './Header';
import { UploadError } from './UploadError';
import { useDocumentUpload } from './useDocumentUpload';

interface VerifyDocumentProps {
  document: DocumentSegment;
  documentType: DocumentCode;
}

/** Shows what was picked, and sends it once the applicant is content. */
export function VerifyDocument({ document, documentType }: VerifyDocumentProps) {
  const routes = useRoutes();
  const showToast = useShowToast();
  const remaining = useRemainingDocuments();
  // The screens for the other documents are opened with the same.
  const { image } = useParams<'VerifyEmiratesIDFrontScreen'>();
  const { submit, apply, isBusy, failed } = useDocumentUpload(documentType, image);
  useBlockLeaving(isBusy);
  useEffect(() => () => void deletePick(image.uri).catch(exceptionHandler), [image.uri]);

  const changeUpload = () =>
    routes.answerOpener(DOCUMENTS_SCREEN_MAP[documentType], { fromVerifyDocument: true });
  const isPdf = documentFile(documentType, image).type === IMAGE_MIME_TYPES.pdf;
  const title = translate(`document_upload_screen.${document}.title`);
  // Most browsers cannot draw the photos of iPhones: the file's name has to do.
  const [isDrawn, setDrawn] = useState(true);

  return (
    <>
      <Header title={title} step={verifyStep(remaining, documentType)} isDisableBackBtn={isBusy} />
      {failed ? (
        // A document that has arrived need not be handed in again: only the application is repeated.
        <UploadError onRetry={failed === 'application' ? () => void apply() : changeUpload} />
      ) : (
        <Form
          buttonTitle={translate('common.continue')}
          buttonProps={{ testID: 'document-continue' }}
          isLoading={isBusy}
          withBottomSpacing={false}
          onSubmit={submit}
        >
          <VStack gap="$4">
            <Text color="$grey600" textAlign="left">
              {translate('document_upload_screen.verify_document_description')}
            </Text>
            <DocumentFrame>
              <Box flex={1} w="80%" mt="$4">
                {isPdf ? (
                  <PdfView source={image.uri} onError={() => showToast('error', 'generic_error')} />
                ) : isDrawn ? (
                  <Image
                    source={image.uri}
                    alt={title}
                    w="$full"
                    h="$full"
                    contentFit="contain"
                    // No copy of a paper stays on the phone.
                    cachePolicy="none"
                    onError={() => setDrawn(false)}
                  />
                ) : (
                  <Center flex={1}>
                    <Text variant="large">{image.name}</Text>
                  </Center>
                )}
              </Box>
              <PressableWithEffect
                testID="document-change"
                minH={44}
                px="$3"
                justifyContent="center"
                borderRadius="$sm"
                isDisabled={isBusy}
                $disabled-opacity={0.4}
                onPress={changeUpload}
              >
                <HStack gap="$2" alignItems="center">
                  <Icon name="edit" size="md" color="$blue500" />
                  <Text color="$blue500">{translate('document_upload_screen.change_upload')}</Text>
                </HStack>
              </PressableWithEffect>
            </DocumentFrame>
          </VStack>
        </Form>
      )}
    </>
  );
}
