import { isIOS } from '@sellvane/platform/device';
import type { PushTap } from '#/core/services/push';

/** Reads down a path of something that came from outside, and may be anything. */
const at = (value: unknown, ...path: string[]) =>
  path.reduce<unknown>((parent, key) => (Object(parent) as Record<string, unknown>)[key], value);

/** The link of a tapped notification; empty when it has none. */
export function getDeepLink(tap: PushTap) {
  const link = at(tap.data?.payload, ...(isIOS ? ['app_extra', 'moe_deeplink'] : ['gcm_webUrl']));
  return typeof link === 'string' ? link : '';
}

/** What a notification says about an auction screen: an object, or JSON text. Nothing when it names none. */
export function getAuctionRecord(tap: PushTap) {
  const payload = tap.data?.payload;
  return at(payload, 'app_extra', 'screenData', 'gearloft_payload') || at(payload, 'gearloft_payload');
}

/** Ids end up in addresses and in paths of the realtime database. */
const isId = (id: unknown) =>
  (typeof id === 'string' || typeof id === 'number') && /^[\da-z-]+$/i.test(String(id));

/**
 * The auction screen that a record names, with the whole record as its parameters. Nothing for a screen that is not
 * known here; throws when the record is no JSON, or its ids are none.
 */
export function auctionScreenOf(record: unknown) {
  const params = Object(typeof record === 'string' ? JSON.parse(record) : record) as Record<string, unknown>;

  const checked = <Screen extends string>(screen: Screen, id: unknown) => {
    const { notificationId } = params;
    if (!isId(id) || (notificationId && !isId(notificationId))) throw new Error(`No usable id for ${screen}`);
    return { screen, params };
  };

  switch (params.screen_name) {
    case 'AuctionDetail':
      return checked('AuctionOfferDetails', params.item ? at(params.item, 'id') : params.auctionId);
    case 'NegotiationDetail':
      return checked('NEGOTIATIONS_DETATL_SCREEN', params.negotiationId || at(params.data, 'id'));
    default:
      return undefined;
  }
}
