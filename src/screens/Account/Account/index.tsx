import { useFocusEffect } from '@react-navigation/native';
import { isWeb } from '@sellvane/platform/device';
import { VStack } from '#/components/kit';
import { Section } from '#/components/Section';
import { TabScreen } from '#/components/TabScreen';
import { trackAccountEvent } from '#/core/analytics';
import { mayLackRight } from '#/core/client';
import { getShowSpinPhotographyForm } from '#/core/remoteConfig';
import { useApiErrorHandler } from '#/core/requests';
import { useAppDispatch } from '#/core/state/hooks';
import { AGENT_TYPES } from '#/core/vocabulary';
import { CreditsInfo, OnePackageHelpCenter } from '#/features/credits';
import { SpinPhotographyContainer } from '#/features/photography';
import {
  fetchDealerDetails,
  useIsAutoAgent,
  useIsOnePackageUser,
  useIsSalesAgentType,
  useUserAgentType,
} from '#/features/session';
import { AccountManagerInfo } from './AccountManagerInfo';
import { AppInfo } from './AppInfo';
import { DealerInfo } from './DealerInfo';
import { LogOut } from './LogOut';
import { ManageUsers } from './ManageUsers';
import { NotificationPreferenceBanner } from './NotificationPreferenceBanner';
import { Preferences } from './preferences/Preferences';

const trackPageView = () => trackAccountEvent('EVENT_NAME_PAGE_VIEW');

/** The Account tab: the dealer's own page. */
export function Account() {
  const dispatch = useAppDispatch();
  const { handleError } = useApiErrorHandler();
  const isAutoAgent = useIsAutoAgent();
  const isSalesAgent = useIsSalesAgentType();
  const isOnePackage = useIsOnePackageUser();
  const agentType = useUserAgentType();
  useFocusEffect(trackPageView);

  const isBusiness = Boolean(agentType) && agentType !== AGENT_TYPES.PRIVATE_SELLER;
  const offersPhotography = getShowSpinPhotographyForm() && isOnePackage && isBusiness;

  return (
    <TabScreen
      safeArea
      isScrollView
      scrollViewProps={{ testID: 'account-screen', bg: '$grey50' }}
      onRefreshScreen={() =>
        void dispatch(fetchDealerDetails()).unwrap().catch(mayLackRight).catch(handleError)
      }
    >
      <VStack w="$full" maxWidth={1200} alignSelf="center" pb="$4" $md-px="$6" $md-pt="$3" $md-pb="$6">
        <DealerInfo />
        <CreditsInfo />
        {offersPhotography ? <SpinPhotographyContainer /> : null}
        {isAutoAgent && !isWeb ? <NotificationPreferenceBanner /> : null}
        <Preferences />
        {isWeb ? null : <AccountManagerInfo />}
        <ManageUsers />
        {isSalesAgent ? <OnePackageHelpCenter /> : null}
        <Section testID="account-info-logout-app-info" shadow="1" pt="$2" pb={isWeb ? '$2' : '$4'}>
          <LogOut />
          {isWeb ? null : <AppInfo />}
        </Section>
      </VStack>
    </TabScreen>
  );
}
