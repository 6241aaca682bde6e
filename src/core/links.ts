import { newStarts } from '@sellvane/platform/navigation/newStarts';
import { openAddress } from '@sellvane/platform/openAddress';
import { type ExceptionContext, ExceptionContexts, reportAs } from '#/core/reporting';
import { SUPPORT_PHONE } from '#/core/settings';

const SAFE_SCHEMES = /^(https?|mailto|tel):/i;

/** Hands the system a link that came with a document, a page or a message. What is no page, mail or number stays shut. */
export async function openOutside(address: string, context: ExceptionContext) {
  if (!SAFE_SCHEMES.test(address)) return;
  // Not asked beforehand whether it can be opened: Android answers that only for schemes named in its manifest.
  await openAddress(address).catch(reportAs(context));
}

/** Opens a form of the site beside the app. What is changed there shows once the user comes back. */
export async function openSiteForm(address: string, context: ExceptionContext) {
  newStarts.expectWorkElsewhere();
  await openOutside(address, context);
}

/** iOS 16 takes no address with blanks in it. Back ends send some numbers as numbers. */
const toDial = (number: string | number) => String(number).replace(/[^\d+]/g, '');

/** Opens the dialer. */
export const callNumber = (number: string | number, context: ExceptionContext) =>
  openOutside(`tel:${toDial(number)}`, context);

/** Opens the dialer on the support number. */
export const contactSellvane = () =>
  openOutside(`tel://${toDial(SUPPORT_PHONE)}`, ExceptionContexts.CONTACT_SELLVANE_URL_EXCEPTION);
