import { VStack } from '#/components/kit';
import { IMAGES } from '#/core/images';
import { translate } from '#/core/texts';
import { checkForCalltrackingsPermissions } from '#/features/callTracking/access';
import { useTokenRenewal } from '#/features/callTracking/useTokenRenewal';
import { useAllPermissions, usePackageInfo } from '#/features/session';
import { LEADS_PAGE, usePageView } from '../usePageView';
import { CallList } from './CallList';
import { EmptyCallTrackingScreen } from './EmptyCallTrackingScreen';

/** The calls that buyers have made to the dealer's tracked number, with their recordings. */
export function CallTrackings() {
  const permissions = useAllPermissions();
  const hasAccess = checkForCalltrackingsPermissions(permissions, usePackageInfo().has_call_tracking_access);
  useTokenRenewal();
  usePageView(LEADS_PAGE);

  return (
    <VStack flex={1} bg={hasAccess ? '$grey50' : '$white'} justifyContent="center">
      {hasAccess ? (
        <CallList />
      ) : (
        <EmptyCallTrackingScreen
          imgSrc={IMAGES.CALLTRACKING_INACTIVE}
          title={translate('call_tracking_empty_state.inactive_title')}
          desc={translate('call_tracking_empty_state.inactive_desc')}
        />
      )}
    </VStack>
  );
}
