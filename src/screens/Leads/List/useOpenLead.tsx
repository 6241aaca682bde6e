import { ContactUnavailable } from '#/components/icons/ContactUnavailable';
import { Text, VStack } from '#/components/kit';
import { EVENTS, trackEvent } from '#/core/analytics';
import { useRoutes } from '#/core/routes';
import { useActionDialog } from '#/core/state/dialogState';
import { useShowToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { checkPermission } from '#/core/utilities';
import type { Lead } from '#/features/leads/lead';
import { PermissionCodename, useAllPermissions } from '#/features/session';

/** What a tap on a lead does. */
export function useOpenLead(markRead: (id: Lead['lead_id']) => void) {
  const dialog = useActionDialog();
  const showToast = useShowToast();
  const { open } = useRoutes();
  const mayConnect = checkPermission(useAllPermissions(), PermissionCodename.LEADS);

  const sayUnavailable = () =>
    dialog.show(
      translate('contact_unavailable'),
      <VStack alignItems="center" gap="$3">
        <ContactUnavailable />
        <Text color="$grey600" textAlign="center">
          {translate('contact_unavailble_msg')}
        </Text>
      </VStack>,
      [{ label: translate('okay'), testID: 'close', buttonType: 'solid', callback: dialog.close }],
    );

  return (lead: Lead, position: number) => {
    if (!mayConnect) {
      showToast('warning', 'leads_no_permission');
      return;
    }
    trackEvent('EVENT_NAME_LEADS_VIEW', {
      pagetype: EVENTS.PAGE_TYPE_LEADS_PAGE,
      listing_id: lead.listing_id,
      listing_position: `${position}`,
    });
    markRead(lead.lead_id);
    if (lead.user_email === 'Unknown') sayUnavailable();
    else open('LeadsDPVScreen', { lead });
  };
}
