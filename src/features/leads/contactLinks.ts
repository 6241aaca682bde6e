import { deviceOS } from '@sellvane/platform/device';
import { WHATSAPP_ORIGIN } from '#/core/settings';

/** In English, whatever the dealer's own language. */
function greeting(title = 'our ad') {
  // A title that was cut to its length may end in half an emoji, which no link can hold.
  const car = title.replace(/\p{Surrogate}/gu, '');
  return encodeURIComponent(
    `Hi, Thank you for showing your interest in ${car}. Are you interested in viewing this vehicle?`,
  );
}

/** What stands before the text of a message. A browser may run on either system, and both read this. */
const BEFORE_TEXT = { android: '?', ios: '&', web: '?&' }[deviceOS];

/** Each takes what `phoneNumberIn` has found, and the title of the listing that the message is about. */
export const contactLinks = {
  call: (number: string) => `tel:${number}`,
  sms: (number: string, title?: string) => `sms:${number}${BEFORE_TEXT}body=${greeting(title)}`,
  whatsapp: (number: string, title?: string) =>
    `${WHATSAPP_ORIGIN}/send?text=${greeting(title)}&phone=${number.replace('+', '')}`,
};
