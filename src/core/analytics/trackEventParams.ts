import { Platform } from 'react-native';
import { isRTL } from '#/core/mirror';
import type { DealerInfo } from '#/core/storage';

export type EventParams = Record<string, string | number | boolean | null | undefined>;

/** Adds what every event carries. What the caller gives takes the place of a common parameter of the same name. */
export function trackEventParams(dealer: DealerInfo | undefined, own: EventParams): EventParams {
  const { id, name } = dealer?.agent ?? {};
  return {
    platform_type: 'dealer_app',
    platform_version: String(Platform.Version),
    ...(id && name && { agency_id: String(id), agency_name: name }),
    language: isRTL ? 'ar' : 'en',
    ...own,
  };
}
