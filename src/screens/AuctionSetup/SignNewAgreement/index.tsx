import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { Screen } from '#/components/Screen';
import { DocumentType, SetupSteps } from '#/components/SetupSteps';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';

/** Tells a bidder that the agreement has changed and must be signed first. */
export function SignNewAgreementScreen() {
  const routes = useRoutes();
  return (
    <Screen safeArea>
      <Form
        buttonTitle={translate('common.continue')}
        buttonProps={{ testID: 'sign-new-agreement-btn' }}
        onSubmit={() => routes.resetTo('SignNewAgreementScreen', 'AuctionAgreementScreen')}
        withBottomSpacing={false}
        isCentered
      >
        <SetupSteps
          title={translate('sign_new_agreement_screen.title')}
          description={translate('sign_new_agreement_screen.description')}
        >
          <DocumentType
            image={images.document_upload.auction_agreement}
            title={translate('sign_new_agreement_screen.auction_agreement.title')}
            description={translate('sign_new_agreement_screen.auction_agreement.description')}
          />
        </SetupSteps>
      </Form>
    </Screen>
  );
}
