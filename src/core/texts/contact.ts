import { MARKETPLACE_DOMAIN } from '../settings';

export const MARKETPLACE_SITE = `${MARKETPLACE_DOMAIN}.com`;

/** In the form that people read. A build that sets none shows a number that reaches nobody. */
export const SUPPORT_PHONE = process.env.EXPO_PUBLIC_SUPPORT_PHONE || '04 000 0000';
