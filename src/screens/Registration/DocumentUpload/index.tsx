import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Form } from '#/components/Form';
import { Screen } from '#/components/Screen';
import { SetupSteps } from '#/components/SetupSteps';
import { TermsConsent } from '#/components/TermsConsent';
import { mayLackRight } from '#/core/client';
import { useApiErrorHandler } from '#/core/requests';
import { useParams, useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { ACCOUNT_TYPES, AGENT_TYPES } from '#/core/vocabulary';
import { nextCaptureScreen, useStartAutoAgentWorkflowMutation } from '#/features/documents';
import {
  fetchDealerDetails,
  useCurrentAccountType,
  useRemainingDocuments,
  useUserInfo,
  useUserInfoLoading,
} from '#/features/session';
import { DocumentList } from './DocumentList';

/** Where an applicant sees which documents are there and hands in the others. */
export function DocumentUploadScreen() {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const params = useParams<'DocumentUploadScreen'>();
  const dealer = useUserInfo()?.info.accounts.auto_agent;
  const remaining = useRemainingDocuments();
  const isDealerAccount = useCurrentAccountType() === ACCOUNT_TYPES.DEALER_ACCOUNT;
  const [startAutoAgentWorkflow, { isLoading }] = useStartAutoAgentWorkflowMutation({
    onSuccess: () => routes.isInFront() && routes.resetTo('SetupAccountCompleteScreen'),
  });

  const { handleError } = useApiErrorHandler();
  const [hasFailed, setFailed] = useState(false);
  const refresh = () =>
    void dispatch(fetchDealerDetails())
      .unwrap()
      .then(() => setFailed(false))
      .catch(mayLackRight)
      .catch((failure: unknown) => {
        setFailed(true);
        handleError(failure);
      });
  // A browser freezes a hidden screen before it learns that it has lost the focus. The navigator's word reaches it.
  const [visits, setVisits] = useState(0);
  useFocusEffect(useCallback(() => setVisits(count => count + 1), []));
  const refreshAtVisit = useEffectEvent(refresh);
  useEffect(() => {
    if (visits) refreshAtVisit();
  }, [visits]);

  // What was known before the visit may lack the document that was just sent.
  const isUnknown = !dealer || hasFailed;
  const isLoadingDetails = useUserInfoLoading();

  const goOn = () => {
    const captureScreen = nextCaptureScreen(remaining);
    if (captureScreen) return routes.open(captureScreen);
    if (!isDealerAccount) return routes.open('GetApprovedAuctionScreen');
    return startAutoAgentWorkflow();
  };

  return (
    <Screen pb="$0">
      <Form
        buttonTitle={translate(
          remaining.length ? 'document_upload_screen.upload_documents' : 'common.continue',
        )}
        buttonProps={{ testID: 'documents-continue', isDisabled: isUnknown }}
        isLoading={isLoading || isLoadingDetails}
        onSubmit={goOn}
      >
        <SetupSteps
          title={translate('document_upload_screen.title')}
          description={translate(
            isDealerAccount
              ? 'document_upload_screen.dealer_account.description'
              : 'document_upload_screen.auction_account.description',
          )}
        >
          <DocumentList
            isPrivateSeller={[dealer?.agent_type, params?.agent_type].includes(AGENT_TYPES.PRIVATE_SELLER)}
            isUnknown={isUnknown}
            onRetry={refresh}
          />
        </SetupSteps>
        <TermsConsent texts="document_upload_screen" />
      </Form>
    </Screen>
  );
}
