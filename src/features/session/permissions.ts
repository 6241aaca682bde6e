import { NO_TRACKING_EMAILS } from '#/core/settings';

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

/** Whether the e-mail belongs to the marketplace's own staff. Without a setting it belongs to nobody. */
export const isStaffEmail = (email = '') => NO_TRACKING_EMAILS.includes(email.split('@')[1] ?? '');
