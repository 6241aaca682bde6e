import { ExceptionContexts } from '#/core/reporting';
import { SUPPORT_PHONE } from '#/core/settings';
import { openOutside } from './openOutside';

/** Opens the dialer on the support number. */
export const contactSellvane = () =>
  openOutside(
    `tel://${SUPPORT_PHONE.replace(/[^\d+]/g, '')}`,
    ExceptionContexts.CONTACT_SELLVANE_URL_EXCEPTION,
  );
