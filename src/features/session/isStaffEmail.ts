import { NO_TRACKING_EMAILS } from '#/core/settings';

/** Whether the e-mail belongs to the marketplace's own staff. Without a setting it belongs to nobody. */
export const isStaffEmail = (email = '') => NO_TRACKING_EMAILS.includes(email.split('@')[1] ?? '');
