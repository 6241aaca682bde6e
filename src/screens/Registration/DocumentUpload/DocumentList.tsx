import { useIsFocused } from '@react-navigation/native';
import { images } from '#/components/images';
import { Box } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { DocumentType } from '#/components/SetupSteps';
import { translate } from '#/core/texts';
import { useUploadedDocumentsStatus, useUserInfoLoading } from '#/features/session';

interface DocumentListProps {
  isPrivateSeller: boolean;
  /** Nobody knows what is missing. */
  isUnknown: boolean;
  onRetry: () => void;
}

/** The documents that the application needs. */
export function DocumentList({ isPrivateSeller, isUnknown, onRetry }: DocumentListProps) {
  const isFocused = useIsFocused();
  const isLoading = useUserInfoLoading();
  const { isEmiratesIdFrontUploaded, isEmiratesIdBackUploaded, isTradeLicenseUploaded } =
    useUploadedDocumentsStatus();

  if (!isFocused || isLoading) {
    return (
      <Box minH={142}>
        <Loader />
      </Box>
    );
  }
  if (isUnknown) return <LoadFailure minH={142} justifyContent="center" onRetry={onRetry} />;

  return (
    <>
      <DocumentType
        image={images.document_upload.emirates_id}
        title={translate('document_upload_screen.emirates_id.title')}
        description={translate('document_upload_screen.emirates_id.description')}
        isUploaded={isEmiratesIdFrontUploaded && isEmiratesIdBackUploaded}
      />
      {isPrivateSeller ? null : (
        <DocumentType
          image={images.document_upload.trade_license}
          title={translate('document_upload_screen.trade_license.title')}
          description={translate('document_upload_screen.trade_license.description')}
          isUploaded={isTradeLicenseUploaded}
        />
      )}
    </>
  );
}
