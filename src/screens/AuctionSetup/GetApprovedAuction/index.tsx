import { useEffect } from 'react';
import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { Screen } from '#/components/Screen';
import { DocumentType, SetupSteps } from '#/components/SetupSteps';
import { TermsConsent } from '#/components/TermsConsent';
import { EVENTS, trackEvent } from '#/core/analytics';
import { useParams, useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { useCreateAuctionProfileMutation, useGetAuctionPackagesQuery } from '#/features/auctionAccount';
import { fetchDealerDetails, useUserInfoAuctionProfile, useUserInfoLoading } from '#/features/session';
import { Packages } from './Packages';

/** What a dealer has to do before the first bid: sign the agreement and pay a deposit. */
export function GetApprovedAuctionScreen() {
  const routes = useRoutes();
  const dispatch = useAppDispatch();
  const fromScreen = useParams<'GetApprovedAuctionScreen'>()?.fromScreen;
  const hasAuctionProfile = Boolean(useUserInfoAuctionProfile());
  // A profile that was created a moment ago is known only when the details are here again.
  const isLoadingDetails = useUserInfoLoading();
  const packages = useGetAuctionPackagesQuery();
  const openAgreement = () => routes.open('AuctionAgreementScreen', { fromScreen });
  const [createAuctionProfile, { isLoading }] = useCreateAuctionProfileMutation({
    onSuccess: () => {
      void dispatch(fetchDealerDetails());
      if (routes.isInFront()) openAgreement();
    },
  });

  useEffect(() => {
    trackEvent('EVENT_NAME_SETUP_AUCTION_ACCOUNT', {
      pagetype: EVENTS.PAGE_TYPE_SETUP_ACCOUNT,
      pagegroup: EVENTS.PAGE_GROUP_AUCTION_ACCOUNT_SETUP,
    });
  }, []);

  return (
    <Screen pb="$0">
      <Form
        buttonTitle={translate('common.continue')}
        buttonProps={{ testID: 'get-approved-btn' }}
        isLoading={isLoading || isLoadingDetails}
        onSubmit={hasAuctionProfile ? openAgreement : createAuctionProfile}
      >
        <SetupSteps
          title={translate('get_approved_auction_screen.title')}
          description={translate('get_approved_auction_screen.description')}
        >
          <DocumentType
            image={images.document_upload.auction_agreement}
            title={translate('get_approved_auction_screen.auction_agreement.title')}
            description={translate('get_approved_auction_screen.auction_agreement.description')}
          />
          <DocumentType
            image={images.document_upload.fuel_account}
            title={translate('get_approved_auction_screen.fuel_account.title')}
            description={translate('get_approved_auction_screen.fuel_account.description')}
            extraContent={<Packages packages={packages.data} isLoading={packages.isFetching} />}
          />
        </SetupSteps>
        <TermsConsent texts="get_approved_auction_screen" />
      </Form>
    </Screen>
  );
}
