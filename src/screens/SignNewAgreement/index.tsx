import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { Box, Heading, Text } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { useRoutes } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';
import { DocumentType } from '#/features/auctionAccount';

/** Tells a bidder that the agreement has changed and must be signed first. */
export function SignNewAgreementScreen() {
  const formatMessage = useFormatMessage();
  const routes = useRoutes();
  return (
    <Screen safeArea pb="$0">
      <Form
        buttonTitle={formatMessage('common.continue')}
        buttonProps={{ testID: 'sign-new-agreement-btn' }}
        onSubmit={() => routes.resetTo('SignNewAgreementScreen', 'AuctionAgreementScreen')}
      >
        <Heading fontSize={24} textAlign="left">
          {formatMessage('sign_new_agreement_screen.title')}
        </Heading>
        <Text my="$4" textAlign="left">
          {formatMessage('sign_new_agreement_screen.description')}
        </Text>
        <Box p="$4" borderRadius="$md" bg="$trueGray100">
          <DocumentType
            image={images.document_upload.auction_agreement}
            title={formatMessage('sign_new_agreement_screen.auction_agreement.title')}
            description={formatMessage('sign_new_agreement_screen.auction_agreement.description')}
          />
        </Box>
      </Form>
    </Screen>
  );
}
