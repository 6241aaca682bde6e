import { useBlockLeaving } from '@sellvane/platform/navigation/useBlockLeaving';
import { EVENTS, trackEvent } from '#/core/analytics';
import { formFile } from '#/core/client';
import { ExceptionContexts, exceptionHandler, reportAs } from '#/core/reporting';
import { SCREENS, useParams, useRoutes } from '#/core/routes';
import { AUCTION_ACCOUNT_STATUS } from '#/core/vocabulary';
import {
  type AgreementSignature,
  type LatestAgreement,
  signPDF,
  stampWidth,
  useSignAuctionAgreementMutation,
} from '#/features/auctionAccount';
import { useAuctionSignIn, useUserInfo } from '#/features/session';

interface Signing {
  signature: AgreementSignature;
  pictureOfName: () => Promise<string>;
}

/** Puts the signature on the agreement, sends it and goes on to the step that the account has reached. */
export function useSigning(agreement: LatestAgreement | undefined) {
  const fromScreen = useParams<'AuctionAgreementScreen'>()?.fromScreen;
  const isActiveDealer = useUserInfo()?.info.accounts.is_active_auto_agent;
  const signInToAuctions = useAuctionSignIn();
  const routes = useRoutes();

  const goOn = async (status: string | undefined) => {
    if (!routes.isInFront()) return;
    if (status === AUCTION_ACCOUNT_STATUS.PAYMENT_PENDING) {
      // Whoever goes back from the deposits must not find what was just signed, to sign it again.
      if (fromScreen === SCREENS.Overview)
        routes.returnTo(
          { screen: 'Overview' },
          { screen: 'FuelYourAccountStep1Screen', params: { fromScreen } },
        );
      else routes.resetTo('SelectAccountScreen', 'FuelYourAccountStep1Screen');
    }
    if (status === AUCTION_ACCOUNT_STATUS.ACTIVE) {
      const isOpen = await signInToAuctions();
      if (isActiveDealer) routes.resetTo('AccountSelection');
      else if (isOpen) routes.resetTo('SelectAccountScreen', 'AuctionTabs');
      else routes.resetTo('SelectAccountScreen');
    }
  };

  const prepare = async ({ signature, pictureOfName }: Signing) => {
    const picture = signature.type === 'draw' ? signature.data : await pictureOfName();
    return signedForm(agreement, picture, stampWidth(signature));
  };

  const [signAuctionAgreement, { isLoading }] = useSignAuctionAgreementMutation(prepare, {
    onSuccess: answer => {
      trackEvent('EVENT_NAME_AUCTION_AGREEMENT', {
        pagetype: EVENTS.PAGE_TYPE_SETUP_ACCOUNT,
        pagegroup: EVENTS.PAGE_GROUP_AUCTION_ACCOUNT_SETUP,
      });
      return goOn(answer.auction_profile_status).catch(
        reportAs(ExceptionContexts.GET_USER_DETAILS_AUCTION_AGREEMENT),
      );
    },
    // The signature stays: another press tries everything again.
    onFailure: failure => exceptionHandler(failure),
  });

  useBlockLeaving(isLoading);

  return {
    sign: (signature: AgreementSignature, pictureOfName: () => Promise<string>) =>
      signAuctionAgreement({ signature, pictureOfName }),
    isSigning: isLoading,
  };
}

async function signedForm(agreement: LatestAgreement | undefined, picture: string, width: number) {
  if (!agreement) throw new Error('There is no agreement to sign yet');
  const { agreement_id: id, document_url: address } = agreement;
  const signed = await signPDF(address, picture, width);
  const form = new FormData();
  form.append('agreement_id', `${id}`);
  form.append('signed_agreement', await formFile(signed, `${id}.pdf`, 'application/pdf'));
  return form;
}
