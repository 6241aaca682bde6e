import { currencyFormat, dateShort } from '#/core/format';
import { translate } from '#/core/texts';
import {
  creditActions,
  OP_VAS_HISTORY_PRODUCTS as PRODUCTS,
  OpVasCreditConsumptionIconMapping,
} from '#/core/vocabulary';
import type { CreditConsumptionEntry } from './historyApi';

const isRenewal = (slug = '') => slug === PRODUCTS.RENEW || slug === PRODUCTS.RENTAL_RENEW;

/** The name of the text that tells of an entry. */
function wordingOf({ product_slug: slug, action, metadata }: CreditConsumptionEntry) {
  const isRefund = action === creditActions.REFUNDED;
  if (slug === PRODUCTS.SPIN_PHOTOGRAPHY || slug === PRODUCTS.VIEW360_PHOTOGRAPHY) {
    const kind = slug === PRODUCTS.SPIN_PHOTOGRAPHY ? 'static_photography' : 'spin_photography';
    if (isRefund) return `${kind}_refund` as const;
    return metadata?.count ? kind : (`${kind}_no_cars` as const);
  }
  if (isRenewal(slug)) {
    if (isRefund) return 'listing_ad_on_refund';
    return action === creditActions.PLACED ? 'listing_ad_on' : 'listing_auto_renew_on';
  }
  if (slug === PRODUCTS.LISTING_DETAILS_UPDATE) {
    return isRefund ? 'listing_details_update_refund' : 'listing_details_update_on';
  }
  if (slug === PRODUCTS.PRICE_INCREASE) {
    if (isRefund) return 'price_increase_refund';
    return metadata?.price_from && metadata.price_to ? 'price_increase_on' : 'product_on';
  }
  if (isRefund) return 'product_refund';
  // The dealer has booked the day, even though the back end starts it by itself.
  const isAutomatic = action === creditActions.AUTO_PLACED && slug !== PRODUCTS.COTD;
  return isAutomatic ? 'product_auto_applied_on' : 'product_applied_on';
}

/** How an entry of the history looks and reads. In `desc`, two asterisks stand around what is bold. */
export function getProductSlugObject(item: CreditConsumptionEntry) {
  const { product_slug = 'other', metadata, created } = item;
  const look = OpVasCreditConsumptionIconMapping[product_slug] ?? OpVasCreditConsumptionIconMapping.other;
  const wording = wordingOf(item);
  return {
    ...look,
    ...(wording === 'listing_auto_renew_on' && { icon: 'refresh' as const, color: '$green600' }),
    desc: translate(`credit_consumption_history.${wording}`, {
      product: translate(look.productStr),
      carsVal: metadata?.count ?? 0,
      price_from: currencyFormat(Number(metadata?.price_from)),
      price_to: currencyFormat(Number(metadata?.price_to)),
    }),
    date: created ? dateShort(created) : '',
  };
}
