import { Fab, FabLabel } from '#/components/kit';
import { EVENTS, trackEvent } from '#/core/analytics';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { mayOpenCallTracking } from '#/features/callTracking/access';
import { useAllPermissions } from '#/features/session';

export function CallTrackingButton() {
  const permissions = useAllPermissions();
  const { open } = useRoutes();

  const openCallTracking = () => {
    trackEvent('EVENT_NAME_CALL_TRACKING_CTA', {
      pagetype: EVENTS.PAGE_TYPE_LEADS_PAGE,
      page_section: EVENTS.PAGE_SECTION_CALL_TRACKING,
    });
    open('CallTracking');
  };
  return (
    <Fab
      testID="goto-call-tracking"
      px="$4"
      isDisabled={!mayOpenCallTracking(permissions)}
      onPress={openCallTracking}
    >
      <FabLabel fontFamily="$heading" lineHeight={24}>
        {translate('view_ct')}
      </FabLabel>
    </Fab>
  );
}
