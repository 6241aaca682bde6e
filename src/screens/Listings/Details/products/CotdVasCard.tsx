/*
 * Shows the COTD card while is_cotd_active is set, otherwise nothing; it has neither a press
 * handler nor a period.
 */
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { CardItemWrapper } from './CardItemWrapper';

export function CotdVasCard({ listing }: { listing: Listing }) {
  return listing.is_cotd_active ? <CardItemWrapper product={OP_VAS_HISTORY_PRODUCTS.COTD} /> : null;
}
