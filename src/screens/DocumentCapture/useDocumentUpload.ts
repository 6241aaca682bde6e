/*
 * Uploads the picked file under its document code, records the step and then decides where the
 * user goes. Documents still missing come first; after the last one a dealer account goes on to
 * its application and other accounts to the auction approval. The caller gets the actions along
 * with a shared busy flag and the kind of failure.
 */
import { useState } from 'react';
import { EVENTS } from '#/core/analytics';
import { formFile, isFailedAnswer } from '#/core/client';
import { useRoutes } from '#/core/routes';
import { useErrorToast } from '#/core/state/useErrorToast';
import { ACCOUNT_TYPES, type DocumentCode } from '#/core/vocabulary';
import {
  documentFile,
  nextCaptureScreen,
  useStartAutoAgentWorkflowMutation,
  useTrackSetupStep,
  useUploadDocumentMutation,
} from '#/features/documents';
import { useCurrentAccountType, useRemainingDocuments } from '#/features/session';

/** Sends a picked document and goes on to the next one, or out of the documents after the last. */
export function useDocumentUpload(documentType: DocumentCode, address: string) {
  const routes = useRoutes();
  const showError = useErrorToast();
  const remaining = useRemainingDocuments();
  const accountType = useCurrentAccountType();
  const track = useTrackSetupStep();
  const [uploadDocument, { isLoading: isUploading }] = useUploadDocumentMutation();
  const [startAutoAgentWorkflow, { isLoading: isApplying }] = useStartAutoAgentWorkflowMutation();
  const [failed, setFailed] = useState<'upload' | 'application'>();

  const apply = async () => {
    setFailed(undefined);
    try {
      await startAutoAgentWorkflow();
      routes.resetTo('SetupAccountCompleteScreen');
    } catch {
      setFailed('application');
      showError();
    }
  };

  // The current document's code goes in with the remaining ones, so the next screen is worked out
  // in relation to it. A missing document wins over the account type.
  const goOn = () => {
    const captureScreen = nextCaptureScreen(remaining, documentType);
    if (captureScreen) return routes.resetTo('SelectAccountScreen', 'DocumentUploadScreen', captureScreen);
    if (accountType === ACCOUNT_TYPES.DEALER_ACCOUNT) return apply();
    routes.resetTo('SelectAccountScreen', 'GetApprovedAuctionScreen');
  };

  // True only if the answer is no failure and carries data. Reading the file can also throw, which
  // is left to submit to catch.
  const upload = async () => {
    const { name, type } = documentFile(documentType, address);
    const form = new FormData();
    form.append('document_type', documentType);
    form.append('document', await formFile(address, name, type));
    const answer = await uploadDocument(form);
    return !isFailedAnswer(answer) && Boolean(answer.data);
  };

  const submit = async () => {
    const hasArrived = await upload().catch(() => {
      showError();
      return false;
    });
    // Stops here so that a failed upload is neither tracked nor followed by the next screen.
    if (!hasArrived) return setFailed('upload');
    track({ auction: EVENTS.EVENT_NAME_AUCTION_DOCUMENTS, dealer: EVENTS.EVENT_NAME_DEALER_DOCUMENTS });
    await goOn();
  };

  // Busy covers both requests. With apply handed out too, the application can be run without
  // sending the document again.
  return { submit, apply, isBusy: isUploading || isApplying, failed };
}
