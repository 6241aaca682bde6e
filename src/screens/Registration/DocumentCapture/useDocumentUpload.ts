import type { PickedFile } from '@sellvane/platform/pickers';
import { useState } from 'react';
import { useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import { ACCOUNT_TYPES, type DocumentCode } from '#/core/vocabulary';
import {
  nextCaptureScreen,
  useStartAutoAgentWorkflowMutation,
  useTrackSetupStep,
  useUploadDocumentMutation,
} from '#/features/documents';
import { useCurrentAccountType, useRemainingDocuments } from '#/features/session';

/** Sends a picked document and goes on to the next one, or out of the documents after the last. */
export function useDocumentUpload(documentType: DocumentCode, file: PickedFile) {
  const routes = useRoutes();
  const showToast = useShowToast();
  const remaining = useRemainingDocuments();
  const accountType = useCurrentAccountType();
  const track = useTrackSetupStep();
  const [failed, setFailed] = useState<'upload' | 'application'>();

  const [startAutoAgentWorkflow, { isLoading: isApplying }] = useStartAutoAgentWorkflowMutation({
    onSuccess: () => routes.isInFront() && routes.resetTo('SetupAccountCompleteScreen'),
    onFailure: () => setFailed('application'),
  });
  const apply = () => {
    setFailed(undefined);
    return startAutoAgentWorkflow();
  };

  const [uploadDocument, { isLoading: isUploading }] = useUploadDocumentMutation({
    onSuccess: () => {
      track({ auction: 'EVENT_NAME_AUCTION_DOCUMENTS', dealer: 'EVENT_NAME_DEALER_DOCUMENTS' });
      if (!routes.isInFront()) return;
      const captureScreen = nextCaptureScreen(remaining, documentType);
      if (captureScreen) return routes.resetTo('SelectAccountScreen', 'DocumentUploadScreen', captureScreen);
      if (accountType === ACCOUNT_TYPES.DEALER_ACCOUNT) return apply();
      routes.resetTo('SelectAccountScreen', 'GetApprovedAuctionScreen');
    },
    onRefused: () => setFailed('upload'),
    // The picture stays, to be sent again: the line may be all that was wrong.
    onUnanswered: () => showToast('error', 'document_upload_screen.upload_not_successful'),
  });

  return {
    submit: () => uploadDocument({ documentType, file }),
    apply,
    isBusy: isUploading || isApplying,
    failed,
  };
}
