import { isIOS } from '@sellvane/platform/device';
import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import { WHATSAPP_ORIGIN } from '#/core/settings';

/**
 * The number in what a stranger has typed: its digits and a leading plus, up to the first sign that belongs to no
 * number. Nothing else may reach a link. Empty when there is no number.
 */
export function dialableNumber(typed: string | undefined) {
  const [number = ''] = /\+?[\s(]*\d[\d\s().-]*/.exec(toLatinDigits(String(typed ?? ''))) ?? [];
  return number.replace(/[^\d+]/g, '');
}

/** In English, whatever the dealer's own language. */
const greeting = (title = 'our ad') =>
  encodeURIComponent(
    `Hi, Thank you for showing your interest in ${title}. Are you interested in viewing this vehicle?`,
  );

/** Each takes a `dialableNumber`, and the title of the listing that the message is about. */
export const contactLinks = {
  call: (number: string) => `tel:${number}`,
  sms: (number: string, title?: string) => `sms:${number}${isIOS ? '&' : '?'}body=${greeting(title)}`,
  whatsapp: (number: string, title?: string) =>
    `${WHATSAPP_ORIGIN}/send?text=${greeting(title)}&phone=${encodeURIComponent(number)}`,
};
