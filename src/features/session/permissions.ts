import { NO_TRACKING_EMAILS } from '#/core/settings';
import type { AgentAccount } from '#/core/storage';
import { checkPermission } from '#/core/utilities';

/** The codenames of the dealer back office's permission groups. A list that holds "*" grants them all. */
export const PermissionCodename = {
  VIEW_LISTINGS: 'dealer-view-listings-and-leads',
  ALERTS: 'dealer-receive-alerts-and-notifications',
  DELETE_LISTINGS: 'dealer-delete-listings',
  APPLY_VAS: 'dealer-apply-vas-on-listings',
  /** Opens the way to the auctions too: they have no codename of their own. */
  PAUSE_UNPAUSE_LISTINGS: 'dealer-activateinactivate-listings',
  LEADS: 'dealer-connect-with-leads',
  CALL_TRACKING: 'dealer-view-call-tracking',
  /** The hyphen at the end belongs to the codename. */
  CALL_TRACKING_LIMITED: 'dealer-view-call-tracking-limited-',
} as const;

/** What an agency lets this employee do. */
export const rightsOf = ({ permission_group_id: groups }: Partial<AgentAccount>) =>
  (groups ?? []).map(({ codename }) => codename);

/** Whether whoever acts for this account may enter its auctions. Who acts for no agency has an auction account of their own. */
export const mayBidFor = (account: Partial<AgentAccount>) =>
  !account.agent_user_id || checkPermission(rightsOf(account), PermissionCodename.PAUSE_UNPAUSE_LISTINGS);

/** Whether the e-mail belongs to the marketplace's own staff. Without a setting it belongs to nobody. */
export const isStaffEmail = (email = '') => NO_TRACKING_EMAILS.includes(email.split('@')[1] ?? '');
