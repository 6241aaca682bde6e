import { useHeaderBack } from '#/components/BackButton/useHeaderBack';
import { HibernatedUserIcon } from '#/components/icons/HibernatedUserIcon';
import { LogoIcon } from '#/components/icons/LogoIcon';
import { Button, ButtonText, Divider, Heading, ScrollView, VStack } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { trackEvent } from '#/core/analytics';
import { callNumber } from '#/core/links';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useParams, useRoutes } from '#/core/routes';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { AUCTION_ACCOUNT_STATUS } from '#/core/vocabulary';
import { useIsWideWindow } from '#/core/windowSize';
import { useAuctionSignIn, useMayBid, useTrackedLogout, useUserInfoAuctionProfile } from '#/features/session';
import { Reasons } from './Reasons';

/** Tells a dealer that the account sleeps, whom to call about it, and what can be used meanwhile. */
export function HibernatedUser() {
  const isWide = useIsWideWindow();
  const routes = useRoutes();
  const { number = '' } = useParams<'HibernatedUserScreen'>() ?? {};
  const mayBid = useMayBid();
  const hasAuctions = useUserInfoAuctionProfile()?.status === AUCTION_ACCOUNT_STATUS.ACTIVE;
  const signInToAuctions = useAuctionSignIn();
  const logout = useTrackedLogout();
  useHeaderBack('SelectAccountScreen');

  const switchToAuctions = () => {
    signInToAuctions({ onlyIfMissing: true })
      .then(isOpen => isOpen && routes.isInFront() && routes.open('AuctionTabs'))
      .catch(reportAs(ExceptionContexts.GET_USER_DETAILS_AUCTION_FLOW));
  };

  const callManager = () => {
    trackEvent('EVENT_NAME_CALL_MANAGER');
    void callNumber(number, ExceptionContexts.ON_CALL_NOW_EXCEPTION);
  };

  return (
    <Screen safeArea bg="$white" pt="$0">
      <VStack flex={1}>
        <ScrollView flexGrow={isWide ? 0 : 1} showsVerticalScrollIndicator={false}>
          <VStack style={column(560)} alignItems="center" gap="$4" pb="$4">
            <LogoIcon />
            <Divider bg="$grey100" />
            <HibernatedUserIcon />
            <Heading size="md" color="$grey500" textAlign="center">
              {translate('hibernated_title')}
            </Heading>
            <Reasons />
            {hasAuctions && mayBid ? (
              <Button variant="link" testID="auction-switch-btn" onPress={switchToAuctions}>
                <ButtonText color="$blue600">
                  {translate('hibernated_user_screen_text.switch_to_auction')}
                </ButtonText>
              </Button>
            ) : null}
          </VStack>
        </ScrollView>
        <VStack style={column(560)} gap="$3" pt="$3">
          {number ? (
            <Button size="xl" testID="call-manager-btn" onPress={callManager}>
              <ButtonText variant="large">{translate('call_acc_manager')}</ButtonText>
            </Button>
          ) : null}
          <Button size="xl" variant="outline" testID="logout-btn" onPress={logout}>
            <ButtonText variant="large">{translate('logout')}</ButtonText>
          </Button>
        </VStack>
      </VStack>
    </Screen>
  );
}
