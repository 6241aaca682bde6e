import type { FormatMessage, TextKey } from '#/core/texts';

// The back end names a product by its slug or by what it makes of a listing.
const names: Readonly<Record<string, TextKey | undefined>> = {
  premium: 'premium',
  Premium: 'premium',
  feature: 'featured',
  Featured: 'featured',
  refresh: 'refresh',
  Refreshed: 'refresh',
};

export function getProductName(product: string, formatMessage: FormatMessage) {
  const name = names[product];
  return name ? formatMessage(name) : '';
}
